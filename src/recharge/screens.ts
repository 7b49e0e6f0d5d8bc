/**
 * Maps the names of the recharge screens to functions that import their modules, so a module is
 * requested only when its function is called.
 */
export const screens = {
  RechargeList: () => import('./surface/RechargeList'),
  RechargeScreen: () => import('./surface/RechargeScreen'),
  WelcomePack: () => import('./offers/WelcomePack'),
  WelcomeBack: () => import('./offers/WelcomeBack'),
  BlockedRecharge: () => import('./blocked/BlockedRecharge'),
  BlockedRechargeSheet: () => import('./blocked/BlockedRechargeSheet'),
  OfflineRechargeAgencies: () => import('./agencies/OfflineRechargeAgencies'),
};
