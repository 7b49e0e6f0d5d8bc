/*
 * Keeps the fixed accounts and builds from them the record that describes the phone and its user.
 * The device half follows the platform and the age of the host, and is there even when nobody is
 * signed in. The personal half is added only for a named user.
 */
import settings from '../../settings.json';

export type Platform = 'android' | 'ios';

interface SimulatedUser {
  userId: string;
  sessionToken: string;
  phoneWithCountry: string;
  picture: string;
}

export const users = {
  asha: {
    userId: '1001',
    sessionToken: 'simulated-session-of-asha',
    phoneWithCountry: '+919800000001',
    picture: 'woman',
  },
  ravi: {
    userId: '1002',
    sessionToken: 'simulated-session-of-ravi',
    phoneWithCountry: '+919800000002',
    picture: 'man',
  },
} satisfies Record<string, SimulatedUser>;

export type UserName = keyof typeof users;

const TODAY = { android: '230100', ios: '230010000', build: '20221201113821' };
/** Of hosts that came before most of what the module can use. */
const LONG_AGO = { android: '590', ios: '590', build: '20220101000000' };

/** The user record as `Auth.getUserInfo` gives it, for a user or for nobody. */
export function hostUserRecord(name: UserName | null, platform: Platform, isOlder = false) {
  const version = isOlder ? LONG_AGO : TODAY;
  const device = {
    deviceId: 'simulated-phone',
    sessionId: 'simulated-visit',
    userLanguage: { englishName: 'English' },
    ...(platform === 'android'
      ? { tenant: 'zubi', currentAppVersion: version.android, packageName: 'app.zubi' }
      : {
          userTenant: 'zubi',
          currentAppVersion: version.ios,
          buildNumber: version.build,
          packageName: 'app.zubi.ios',
        }),
  };
  // Signed out is a record too, with '-1' as its id, so a userId alone doesn't tell that somebody
  // is there.
  if (!name) return { ...device, isLoggedIn: false, userId: '-1' };
  // The bare picture name stays out of the record. It comes back as a full address, the setting's
  // cdnUrl joined directly to 'woman.png' for asha.
  const { picture, ...user } = users[name];
  return {
    ...device,
    ...user,
    isLoggedIn: true,
    accessToken: `simulated-access-of-${name}`,
    publicInfo: { pu: `${settings.images.cdnUrl}${picture}.png` },
  };
}
