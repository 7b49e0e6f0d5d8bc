import type { LeaderboardConfig, LeaderboardLook } from '../../../leaderboards/types';

export interface GreedyLeaderboardTabItem extends LeaderboardLook {
  /** Of the board. */
  key: string;
  title: string;
}

/** A tab for each board of the game. They all write their scores the same way. */
export function gameTabs({ leaderboardTabs }: LeaderboardConfig): GreedyLeaderboardTabItem[] {
  const { subCategories = [], suffix, prefix, icon, metricType } = leaderboardTabs?.[0] ?? {};
  return subCategories.map(({ leaderboardId, title }) => ({
    key: leaderboardId,
    title,
    suffix,
    prefix,
    icon,
    metricType,
  }));
}
