/**
 * Maps screen names to dynamic imports, so that a screen's module loads only when its function is
 * called.
 */
export const screens = {
  UserLevels: () => import('./viewer/UserLevels'),
  CreatorLevelsLanding: () => import('./creator/CreatorLevelsLanding'),
  CreatorLevelsFaq: () => import('./faq/CreatorLevelsFaq'),
  Challenges: () => import('./challenges/Challenges'),
  ActiveItemsBottomSheet: () => import('./ActiveItemsBottomSheet'),
};
