/*
 * Checks the version gates against a simulated host. `startAs` sets the two things that they read,
 * the platform and the user record in the store, so it has to run before each question. The tables
 * put versions just below and exactly on a threshold, because a version equal to it counts as new
 * enough.
 */
import { startHost } from '../../simulator/host/startHost';
import { isNativeV2Available, isVersionHasFeature } from './hostVersion';
import type { UserData } from './user/types';
import { useUserStore } from './user/userStore';

type Platform = 'android' | 'ios';

function startAs(platform: Platform, user: Partial<UserData> | null) {
  startHost(platform);
  useUserStore.setState({ userData: user as UserData | null });
}

// Only the sister tenant has the higher limits: 230100 is enough on Android without a tenant, but
// not for `fenwa`. Parsing stops at the dot, so 230010000.2 counts as 230010000. `beta` becomes
// NaN, and NaN >= limit is false.
test.each<[Platform, string | undefined, string, boolean]>([
  ['android', undefined, '230099', false],
  ['android', undefined, '230100', true],
  ['android', 'fenwa', '230100', false],
  ['android', 'vazove', '20230100', true],
  ['ios', 'zubi', '230009999', false],
  ['ios', 'zubi', '230010000.2', true],
  ['ios', 'fenwa', '230010000', false],
  ['ios', 'fenwa', '230020000', true],
  ['android', 'zubi', 'beta', false],
])(
  'on %s, tenant %s, version %s takes new store orders: %s',
  (platform, userTenant, version, is) => {
    startAs(platform, { userTenant, appVersion: version });
    expect(isNativeV2Available()).toBe(is);
  },
);

// Here `beta` passes, since the gate asks whether the version is below the threshold and NaN never
// is. Without a user the version counts as 0.
test.each<[Platform, Partial<UserData> | null, boolean]>([
  ['android', null, false],
  ['android', { appVersion: '590' }, false],
  ['android', { appVersion: '591' }, true],
  ['android', { appVersion: 'beta' }, true],
  ['ios', { appVersion: '999', buildNumber: '20221201113820' }, false],
  ['ios', { appVersion: '1', buildNumber: '20221201113821' }, true],
])('on %s a host of %j has the feature: %s', (platform, user, has) => {
  startAs(platform, user);
  expect(isVersionHasFeature(591, 20221201113821)).toBe(has);
});

test.each<[Platform, string, boolean]>([
  ['android', '700', false],
  ['android', '800', true],
  ['ios', '700', true],
])('on %s a sister app of version %s passes its own threshold: %s', (platform, version, has) => {
  startAs(platform, { userTenant: 'fenwa', appVersion: version, buildNumber: version });
  // The third argument is for iOS and the fourth for Android, the reverse of the first two. So 700
  // passes 600 on iOS and fails 800 on Android.
  expect(isVersionHasFeature(500, 500, 600, 800)).toBe(has);
});
