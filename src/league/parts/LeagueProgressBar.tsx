import type { Side } from '../sides';
import type { LeagueTournament } from '../types';

interface LeagueProgressBarProps {
  barData: LeagueTournament['progressBar'];
  side: Side;
}

/** The race of a running tournament: whoever leads stands at its far end. */
export function LeagueProgressBar(_props: LeagueProgressBarProps) {
  return null;
}
