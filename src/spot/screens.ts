/**
 * Maps screen names to dynamic imports, so a screen's module is loaded when its function is
 * called.
 */
export const screens = {
  SpotInsights: () => import('./insights/SpotInsights'),
  SpotTransactionHistory: () => import('./history/SpotTransactionHistory'),
  LiveSpotTransactionHistory: () => import('./history/LiveSpotTransactionHistory'),
};
