import type { LeaderboardLook, LeaderboardTabConfig } from '../../leaderboards/types';

/** One board of the family's members, as the tabs above the boards want it. */
export interface MemberBoard extends LeaderboardLook {
  /** Its id on the server. */
  key: string;
  title: string;
}

/** The boards of a tab. They all write their scores as the tab says. */
export const boardsOf = ({
  subCategories,
  icon,
  prefix,
  suffix,
  metricType,
}: LeaderboardTabConfig): MemberBoard[] =>
  subCategories?.map(({ leaderboardId, title }) => ({
    key: leaderboardId,
    title,
    icon,
    prefix,
    suffix,
    metricType,
  })) ?? [];
