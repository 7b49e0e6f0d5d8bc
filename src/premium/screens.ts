import type { FeatureScreens } from '../app/routes/RouteScreens';

export const screens: FeatureScreens<'premium'> = {
  ZubiPremium: () => import('./screen/ZubiPremium'),
  ZubiFAQ: () => import('./faq/ZubiFAQ'),
  ZubiPremiumTransactionHistory: () => import('./history/ZubiPremiumTransactionHistory'),
};
