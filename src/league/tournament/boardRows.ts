import type { LeaderboardRecord } from '../../leaderboards/types';

export interface BoardRow {
  record: LeaderboardRecord;
  /** From 1. */
  place: number;
  isCurrentUser: boolean;
}

export const ON_PODIUM = 3;

/** What stands below the podium: everybody else, or while that is folded the viewer alone. */
export function boardRows(
  users: readonly LeaderboardRecord[],
  userId: string | undefined,
  isExpanded: boolean,
): BoardRow[] {
  const own = users.findIndex(({ user_id }) => user_id === userId);
  return users
    .map((record, index) => ({ record, place: index + 1, isCurrentUser: index === own }))
    .slice(ON_PODIUM)
    .filter(({ isCurrentUser }) => isExpanded || isCurrentUser);
}
