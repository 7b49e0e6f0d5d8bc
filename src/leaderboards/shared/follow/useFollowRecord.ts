import { useState } from 'react';
import { useOneAtATime } from '../../../app/hooks/useOneAtATime';
import { useMemberCheck } from '../../../app/user/useMemberCheck';
import { useUserStore } from '../../../app/user/userStore';
import type { LeaderboardRecord } from '../../types';

interface FollowRecordOptions {
  referrer: string;
  currentScreen: string;
  onFollowed?: (user: LeaderboardRecord) => void;
}

/** For buttons that wait for the server, and for the number of followers that changes with them. */
export function useFollowRecord(user: LeaderboardRecord, options: FollowRecordOptions) {
  const { user_id = '', follower_counts, is_followed = false } = user;
  const isMember = useMemberCheck();
  const [loadingFollow, setLoadingFollow] = useState(false);
  const isFollowing = useUserStore((state) => state.followUserList[user_id] ?? is_followed);
  // The board has counted the viewer as it knew them.
  const followers = follower_counts && follower_counts + Number(isFollowing) - Number(is_followed);
  const isViewer = useUserStore((state) => state.userData?.userId === user_id);

  const follow = useOneAtATime(async () => {
    if (!isMember() || !user_id) return;
    const { followUser, followUserList, setFollowUserList } = useUserStore.getState();
    // The store turns its own mark round, which may not be there yet.
    setFollowUserList({ [user_id]: followUserList[user_id] ?? is_followed });
    setLoadingFollow(true);
    const answer = await followUser(user_id, '', options.currentScreen, options.referrer);
    setLoadingFollow(false);
    if (answer && follower_counts) options.onFollowed?.(user);
  });

  return { isFollowing, isViewer, followers, loadingFollow, follow };
}
