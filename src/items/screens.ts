import type { FeatureScreens } from '../app/routes/RouteScreens';

export const screens: FeatureScreens = {
  ZubiStore: () => import('./store/ZubiStore'),
  EntryEffect: () => import('./effects/EntryEffect'),
  EntryEffectCheckout: () => import('./effects/EntryEffectCheckout'),
  ExpressPass: () => import('./pass/ExpressPass'),
};
