export const screens = {
  ZubiPremium: () => import('./screen/ZubiPremium'),
  ZubiFAQ: () => import('./faq/ZubiFAQ'),
  ZubiPremiumTransactionHistory: () => import('./history/ZubiPremiumTransactionHistory'),
};
