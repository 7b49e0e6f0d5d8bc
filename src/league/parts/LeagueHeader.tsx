import type { LeaguePage } from '../constants';
import type { TournamentFacts } from '../useLeagueEvent';

interface LeagueHeaderProps {
  title?: string;
  page: LeaguePage;
  tournamentEventDetails?: TournamentFacts;
  /** Without it there is nothing to share. */
  onShare?: () => void;
}

export function LeagueHeader(_props: LeagueHeaderProps) {
  return null;
}
