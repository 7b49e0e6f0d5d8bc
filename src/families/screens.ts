/**
 * Loads the code of a family screen when its entry is called.
 */
export const screens = {
  ZubiFamilies: () => import('./page/ZubiFamilies'),
  FamilyLeaderboard: () => import('./leaderboard/FamilyLeaderboard'),
};
