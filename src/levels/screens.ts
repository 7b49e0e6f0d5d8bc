import type { FeatureScreens } from '../app/routes/RouteScreens';

export const screens: FeatureScreens = {
  ActiveItemsBottomSheet: () => import('./ActiveItemsBottomSheet'),
};
