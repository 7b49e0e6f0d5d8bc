import type { Side } from './sides';
import type { LeagueConfig, LeagueTournament, TournamentDetails } from './types';

type Tournament = LeagueTournament | TournamentDetails;

// A tournament may have a look of its own, and takes that of its tier otherwise.

export const badgeOf = ({ badge, tier }: Tournament, { tierBadges }: LeagueConfig) =>
  badge || (tier && tierBadges[tier]);

export const colorOf = ({ backgroundColor, tier }: Tournament, { tierColors }: LeagueConfig) =>
  backgroundColor || (tier && tierColors[tier]);

/** What a side wins, in its own currency. */
export const rewardOf = ({ rewards, totalCashback }: Tournament, side: Side): number =>
  (totalCashback ? totalCashback[side] : rewards) ?? 0;
