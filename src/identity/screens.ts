/**
 * Maps screen names to functions that import a module only when called; four share one.
 */
const kit = () => import('./kitSetup');

export const screens = {
  CashoutVerificationScreen: () => import('./phone/CashoutVerificationScreen'),
  CashoutVerificationStatus: () => import('./phone/CashoutVerificationStatus'),
  KYCVerification: kit,
  FaceVerification: kit,
  AadhaarWebView: kit,
  ESign: kit,
};
