import { isAndroid } from '../../../app/constants';
import { Launcher, LaunchType } from '../../../app/host/Launcher';
import type { LeaderboardRecord } from '../../types';

/** Android plays the videos of a board from this one on. An iPhone tells who made it. */
export function OpenTopSupporterVideoFeed(
  record: LeaderboardRecord,
  leaderboardId: string,
  rank: number,
  showUserProfileModal: (record: LeaderboardRecord) => void,
) {
  if (!isAndroid) return showUserProfileModal(record);
  const { user_id, user_handle, post_meta } = record;
  if (!user_id || !user_handle || !post_meta?.id) return;
  Launcher.launch({
    action: 'open_activity',
    type: LaunchType.feedTopSupporters,
    postId: post_meta.id,
    referrer: 'for_you_lboard',
    leaderboardId,
    postRank: rank,
  });
}
