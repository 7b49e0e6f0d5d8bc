import type { FeatureScreens } from '../app/routes/RouteScreens';

const kit = () => import('./kitSetup');

export const screens: FeatureScreens<'identity'> = {
  CashoutVerificationScreen: () => import('./phone/CashoutVerificationScreen'),
  CashoutVerificationStatus: () => import('./phone/CashoutVerificationStatus'),
  KYCVerification: kit,
  FaceVerification: kit,
  AadhaarWebView: kit,
  ESign: kit,
};
