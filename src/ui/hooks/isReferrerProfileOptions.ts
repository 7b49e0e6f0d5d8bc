/** Whether the user came from the options of their own profile. */
export function isReferrerProfileOptions(referrer: string): boolean {
  return referrer === 'Profile options' || referrer === 'profile-section';
}
