import type { FeatureScreens } from '../app/routes/RouteScreens';

export const screens: FeatureScreens = {
  LiveExplorer: () => import('./page/LiveExplorer'),
};
