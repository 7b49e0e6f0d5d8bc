import { useState } from 'react';
import { useOneAtATime } from '../../../app/hooks/useOneAtATime';
import { useUserStore } from '../../../app/user/userStore';
import type { LeaderboardRecord } from '../../types';
import { useMemberCheck } from './useMemberCheck';

/** Hears of a user's new number of followers. */
export type SetFollowers = (userId: string, count: number) => void;

interface FollowRecordOptions {
  referrer: string;
  currentScreen: string;
  setFollowers?: SetFollowers;
  onFollowed?: (user: LeaderboardRecord) => void;
}

/** For buttons that wait for the server, and then count the user's followers anew. */
export function useFollowRecord(user: LeaderboardRecord, options: FollowRecordOptions) {
  const { user_id = '', follower_counts, is_followed = false } = user;
  const isMember = useMemberCheck();
  const [loadingFollow, setLoadingFollow] = useState(false);
  const isFollowing = useUserStore((state) => state.followUserList[user_id] ?? is_followed);
  const isViewer = useUserStore((state) => state.userData?.userId === user_id);

  const follow = useOneAtATime(async () => {
    if (!user_id || !isMember()) return;
    const { followUser, followUserList, setFollowUserList } = useUserStore.getState();
    // The store turns its own mark round, which may not be there yet.
    setFollowUserList({ [user_id]: followUserList[user_id] ?? is_followed });
    setLoadingFollow(true);
    const answer = await followUser(user_id, '', options.currentScreen, options.referrer);
    setLoadingFollow(false);
    if (!answer || !follower_counts) return;
    options.setFollowers?.(user_id, follower_counts + (answer.follow ? 1 : -1));
    options.onFollowed?.(user);
  });

  return { isFollowing, isViewer, loadingFollow, follow };
}
