import type { FeatureScreens } from '../app/routes/RouteScreens';

export const screens: FeatureScreens<'live_explore'> = {
  LiveExplorer: () => import('./page/LiveExplorer'),
};
