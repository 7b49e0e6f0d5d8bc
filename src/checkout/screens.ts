import type { FeatureScreens } from '../app/routes/RouteScreens';

export const screens: FeatureScreens<'checkout'> = {
  PaymentScreen: () => import('./screen/PaymentScreen'),
};
