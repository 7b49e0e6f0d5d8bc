/*
 * Joins the follow state of one supporter to the shared button, under this board's own name.
 */
import { useFollowGifter } from '../../../leaderboards/gifters/useFollowGifter';
import { ViewerCTA } from '../../../leaderboards/shared/follow/ViewerCTA';

export function FollowSupporter({ userId }: { userId: string }) {
  const { isFollowing, follow } = useFollowGifter({ userId, board: 'live_goals_top_supporters' });
  return <ViewerCTA isFollowing={isFollowing} onPress={follow} />;
}
