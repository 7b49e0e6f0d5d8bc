import { useMemberCheck } from '../../../app/user/useMemberCheck';
import { useUserStore } from '../../../app/user/userStore';

/** For buttons that follow with one tap and unfollow with the next, however fast. */
export function useFollowUser() {
  const isMember = useMemberCheck();
  const followUserList = useUserStore((state) => state.followUserList);

  return {
    follow(userId = '', liveStreamId = '', currentScreen = '', referrer = '') {
      if (!isMember() || !userId) return;
      const { followUser } = useUserStore.getState();
      followUser(userId, liveStreamId, currentScreen || 'unknown', referrer);
    },
    isFollowing: (userId = '') => followUserList[userId] ?? false,
  };
}
