/*
 * Checks when an onboarding is due: the count must be below the server's limit, null counts as 0,
 * and an unknown count is a no whatever the limit.
 */
import { isOnboardingDue, type OnboardingCount } from './onboardingCount';

test.each<[string, OnboardingCount, number | undefined, boolean]>([
  ['the first opening on a device', null, 3, true],
  ['the last one that counts', 2, 3, true],
  ['after that', 3, 3, false],
  ['the server wants more of them', 3, 5, true],
  ['the server wants none', null, 0, false],
  ['the server says nothing', null, undefined, false],
  ['a device that cannot be read', undefined, 3, false],
])('%s', (_, count, maxCount, isDue) => {
  expect(isOnboardingDue(count, maxCount)).toBe(isDue);
});
