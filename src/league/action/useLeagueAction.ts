import type { LeaguePage } from '../constants';
import type { LeagueUser } from '../sides';

interface LeagueAction {
  tournamentId: string;
  /** Whether creators may take part, or, on the page of a tournament, whether one wants to. */
  creatorAccess?: boolean;
  page: LeaguePage;
  /** Opens the page of the tournament, from a place that isn't it. */
  openDetails?: () => void;
  /** The side that the user looks at, where that counts. */
  selectedStatus?: LeagueUser;
}

/** Leads into a tournament, the way that is right for who presses and where they came from. */
export function useLeagueAction(_action: LeagueAction): () => void {
  return () => {};
}
