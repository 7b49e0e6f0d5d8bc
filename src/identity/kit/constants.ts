/** The checks that the server keeps a record of. */
export enum UserIdentityType {
  ZUBI_ONBOARDING = 'zubi_onboarding-esign',
  PAN_KYC = 'pan-kyc',
}

/** When a selfie is not that of the person on the PAN card. */
export const GuardianKycStatus = {
  titleColor: '#FC3361',
  title: 'Verification Failed ',
  subtitle: 'Image/ video doesn’t match with the provided document(PAN)',
};
