import type { FeatureScreens } from '../app/routes/RouteScreens';

export const screens: FeatureScreens<'families'> = {
  ZubiFamilies: () => import('./page/ZubiFamilies'),
  FamilyLeaderboard: () => import('./leaderboard/FamilyLeaderboard'),
};
