import type { FeatureScreens } from '../app/routes/RouteScreens';

export const screens: FeatureScreens<'spot'> = {
  SpotInsights: () => import('./insights/SpotInsights'),
  SpotTransactionHistory: () => import('./history/SpotTransactionHistory'),
  LiveSpotTransactionHistory: () => import('./history/LiveSpotTransactionHistory'),
};
