import type { FeatureScreens } from '../app/routes/RouteScreens';

export const screens: FeatureScreens<'levels'> = {
  UserLevels: () => import('./viewer/UserLevels'),
  CreatorLevelsLanding: () => import('./creator/CreatorLevelsLanding'),
  CreatorLevelsFaq: () => import('./faq/CreatorLevelsFaq'),
  Challenges: () => import('./challenges/Challenges'),
  ActiveItemsBottomSheet: () => import('./ActiveItemsBottomSheet'),
};
