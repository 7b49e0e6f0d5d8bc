import type { FeatureScreens } from '../app/routes/RouteScreens';

export const screens: FeatureScreens<'items'> = {
  ZubiStore: () => import('./store/ZubiStore'),
  EntryEffect: () => import('./effects/EntryEffect'),
  EntryEffectCheckout: () => import('./effects/EntryEffectCheckout'),
  ExpressPass: () => import('./pass/ExpressPass'),
};
