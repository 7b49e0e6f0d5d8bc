import type { LeaderboardPage, LeaderboardTabConfig } from '../../types';
import type { StickyFooterData } from '../values';

/** What the viewer sees of their own place, wherever the rows are scrolled to. */
export function footerOf(
  { viewer_info, leaderboard_records }: LeaderboardPage,
  leaderboardTab: LeaderboardTabConfig,
): StickyFooterData | null {
  const place = viewer_info?.rank ?? 0;
  const isOnPodium = place > 0 && place <= 3;
  if (!viewer_info || !leaderboard_records?.length || isOnPodium) return null;
  return { viewerInfo: viewer_info, leaderboardTab };
}
