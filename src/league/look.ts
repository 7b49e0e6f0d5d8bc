import { formatToDateTime } from '../app/format/dates';
import { ImageUrls } from '../ui/ImageUrls';
import type { Side } from './sides';
import type { LeagueConfig, LeagueTournament, TournamentDetails } from './types';

type Tournament = LeagueTournament | TournamentDetails;

// A tournament may have a look of its own, and takes that of its tier otherwise.

export const badgeOf = ({ badge, tier }: Tournament, { tierBadges }: LeagueConfig) =>
  badge || (tier && tierBadges[tier]);

export const colorOf = ({ backgroundColor, tier }: Tournament, { tierColors }: LeagueConfig) =>
  backgroundColor || (tier && tierColors[tier]);

const CARD_COLORS = ['#04AFD4', '#33D0D0', '#1ECAD4'];

/** How the list shows a tournament. There, one without a tier looks like those of the lowest. */
export function cardLook(tournament: LeagueTournament, config: LeagueConfig) {
  const ranked = { ...tournament, tier: tournament.tier ?? 'bottom' };
  return {
    colors: ranked.cardColors || config.tierCardColors[ranked.tier] || CARD_COLORS,
    badge: badgeOf(ranked, config) || ImageUrls.LEAGUE_BATCH,
    buttonColor: colorOf(ranked, config),
  };
}

/** What a side wins, in its own currency. */
export const rewardOf = ({ rewards, totalCashback }: Tournament, side: Side): number =>
  (totalCashback ? totalCashback[side] : rewards) ?? 0;

/** The first and the last day: 05 Mar - 12 Mar. */
export function datesOf({ startDate, endDate }: Tournament): string {
  if (!startDate || !endDate) return '';
  return [startDate, endDate].map((day) => formatToDateTime(day, 'DD MMM')).join(' - ');
}
