import { serverMessage } from '../../app/api/serverMessage';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { Toast } from '../../app/host/Toast';
import { followToggle } from '../../app/user/followToggle';
import { markSeeder } from '../../app/user/markSeeder';
import { userService } from '../../app/user/userService';
import { useUserStore } from '../../app/user/userStore';
import { VgService } from './service';
import type { Slice } from './slice';
import type { GifterLeaderboardRecord, LiveInvitation } from './types';

type Marks = Record<string, boolean | undefined>;

/** What the buttons on a gifter's row show. A mark changes with the tap, before the server answers. */
export interface MarkSlice {
  /** By user. */
  followUserList: Marks;
  /** By live stream, "_" and user. */
  inviteLiveStreamList: Marks;

  /** Makes what takes over whom the viewer follows from an answer's rows. Make it before you ask. */
  followSeeder: () => (pages: { records?: GifterLeaderboardRecord[] }[]) => void;
  /** Follows or unfollows, whichever changes the mark. */
  followUserLeaderBoard: (
    userId: string,
    currentScreen: string,
    referrer: string,
    livestreamId: string,
  ) => Promise<void>;
  /** Does nothing for a member who is invited already. */
  inviteLiveStreamLeaderBoard: (invitation: LiveInvitation) => Promise<void>;
}

export const markSlice: Slice<MarkSlice> = (set, get) => {
  const toggleIn = (list: 'followUserList' | 'inviteLiveStreamList') =>
    followToggle({
      read: (key) => get()[list][key],
      write: (key, isSet) => set((state) => ({ [list]: { ...state[list], [key]: isSet } })),
    });
  const toggleFollow = toggleIn('followUserList');
  const toggleInvitation = toggleIn('inviteLiveStreamList');

  return {
    followUserList: {},
    inviteLiveStreamList: {},

    followSeeder() {
      const seed = markSeeder(
        () => get().followUserList,
        (marks) => set((state) => ({ followUserList: { ...state.followUserList, ...marks } })),
      );
      return (pages) =>
        seed(
          pages
            .flatMap(({ records }) => records ?? [])
            // Some boards say nothing of it.
            .flatMap(({ userId, followStatus }) =>
              followStatus === undefined ? [] : [[userId, followStatus] as const],
            ),
        );
    },

    async followUserLeaderBoard(userId, currentScreen, referrer, livestreamId) {
      const { setFollowUserList } = useUserStore.getState();
      try {
        await toggleFollow(userId, (follow) =>
          userService.followUser(userId, follow, { currentScreen, referrer, livestreamId }),
        );
      } catch (error) {
        ErrorHandler.reportStringError('Error following the user', error);
      }
      // The platform's boards have marks of their own, and believe those more than their server.
      setFollowUserList({ [userId]: get().followUserList[userId] ?? false });
    },

    async inviteLiveStreamLeaderBoard(invitation) {
      const { urlParams, body } = invitation;
      const key = `${urlParams.livestreamId}_${body.memberId}`;
      if (get().inviteLiveStreamList[key]) return;
      try {
        await toggleInvitation(key, () => VgService.inviteLiveStreamUser(invitation));
      } catch (error) {
        const message = serverMessage(error);
        if (message) Toast.show(message, Toast.SHORT);
        ErrorHandler.reportStringError('Error inviting to livestream', error);
      }
    },
  };
};
