import { useBattleData } from '../../app/hooks/useBattleData';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { useVgData } from '../../app/hooks/useVgData';
import { useMemberCheck } from '../../app/user/useMemberCheck';
import { useVgStore } from '../../gifting/data/store';

export interface FollowGifterOptions {
  userId: string;
  currentScreen?: string;
  /** Names the board in the referrer; the battle's type when absent. */
  board?: string;
}

/** The mark changes with the tap, and goes back if the server refuses. */
export function useFollowGifter({ userId, currentScreen, board }: FollowGifterOptions) {
  const { isFeedVg, source, livestreamId } = useVgData();
  const { battleType } = useBattleData();
  const isMember = useMemberCheck();
  const isFollowing = useVgStore((state) => state.followUserList[userId] ?? false);

  // Nobody waits for the answer: whoever thinks better of it may tap again.
  const follow = useOneAtATime(() => {
    if (!isMember()) return;
    useVgStore
      .getState()
      .followUserLeaderBoard(
        userId,
        currentScreen || (isFeedVg ? source : 'livestream'),
        ['leaderboard_follow_button', board ?? battleType].filter(Boolean).join('_'),
        livestreamId,
      );
  });

  return { isFollowing, follow };
}
