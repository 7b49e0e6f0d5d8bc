/**
 * Maps screen names to dynamic imports, so each module loads on demand.
 */
export const screens = {
  ZubiStore: () => import('./store/ZubiStore'),
  EntryEffect: () => import('./effects/EntryEffect'),
  EntryEffectCheckout: () => import('./effects/EntryEffectCheckout'),
  ExpressPass: () => import('./pass/ExpressPass'),
};
