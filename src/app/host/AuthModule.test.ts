/*
 * Runs `AuthModule` against the simulated host: how its record becomes user data, what remains
 * when the host gives nothing usable, and which login call is made. Each test starts with a fresh
 * Android host and an empty `reports`, where both spies on `ErrorHandler` collect messages in the
 * order they come.
 */
import { host } from '../../../simulator/host/host';
import { startHost } from '../../../simulator/host/startHost';
import { ErrorHandler } from '../errors/ErrorHandler';
import { AuthModule } from './AuthModule';

const reports: string[] = [];

beforeEach(() => {
  startHost('android');
  // Emptied in place, because the spies push to this same array.
  reports.length = 0;
  jest.spyOn(ErrorHandler, 'report').mockImplementation((error) => {
    reports.push((error as Error).message);
  });
  jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation((message, error) => {
    reports.push(`${message}: ${(error as Error).message}`);
  });
});

describe('the user record', () => {
  test('is read from what the host says', async () => {
    // `toEqual` passes over fields that are undefined, so a field the host leaves out, such as
    // `buildNumber`, needn't be listed.
    expect(await AuthModule.getUserData()).toEqual({
      userId: '1001',
      isLoggedIn: true,
      secret: 'simulated-session-of-asha',
      accessToken: 'simulated-access-of-asha',
      deviceId: 'simulated-phone',
      sessionId: 'simulated-visit',
      appVersion: '230100',
      language: 'English',
      userLanguage: 'English',
      phoneNumber: '+919800000001',
      coverPic: expect.stringMatching(/woman\.png$/),
      userTenant: 'zubi',
      packageName: 'app.zubi',
    });
  });

  // The record names both tenants, so the result shows which one was read: `tenant` on Android,
  // `userTenant` on iOS. The empty `userId` becomes '-1' just like a missing one.
  test.each([
    ['android', 'vazove'],
    ['ios', 'fenwa'],
  ] as const)('has the tenant that counts on %s, and fallbacks', async (platform, userTenant) => {
    startHost(platform);
    const record = JSON.stringify({ tenant: 'vazove', userTenant: 'fenwa', userId: '' });
    // Replaces the whole module, so this has to come after `startHost`.
    host.modules.Auth = { getUserInfo: async () => record };
    expect(await AuthModule.getUserData()).toEqual({
      userId: '-1',
      userTenant,
      coverPic: '',
      userLanguage: '',
      accessToken: '',
      packageName: '',
    });
  });
});

const invalid = 'Invalid data from Auth module';

// Each row has the host's answer and the reports expected in order. The broken text gives two: one
// about the text itself, which must not contain the token, then the general one. A refusal is
// reported with the host's own error.
test.each([
  ['an empty text', async () => '', [invalid]],
  ['a text without a record', async () => '"asha"', [invalid]],
  [
    'a broken text, which no report may quote',
    async () => '{"sessionToken":"secret-token',
    [expect.not.stringContaining('secret'), invalid],
  ],
  ['a refusal', () => Promise.reject(new Error('host is busy')), ['host is busy']],
  ['nothing, for want of the method', undefined, [invalid]],
])('nobody is logged in after %s', async (_case, getUserInfo, expected) => {
  host.modules.Auth = { getUserInfo };
  // The same record comes out of every row, since `getUserData` catches whatever goes wrong and
  // doesn't reject.
  expect(await AuthModule.getUserData()).toMatchObject({
    userId: '-1',
    isLoggedIn: false,
    userTenant: 'zubi',
    secret: '',
  });
  expect(reports).toEqual(expected);
});

test('an older host opens its login page without being told why', () => {
  AuthModule.launchLogin('LOGIN_NUDGE_FOR_SEND_GIFT');
  expect(host.calls).toEqual([{ name: 'Auth.launchLoginV2', args: ['LOGIN_NUDGE_FOR_SEND_GIFT'] }]);
  // The older host lacks `launchLoginV2`, so the plain call is made and the referrer is lost.
  startHost('android', { older: true });
  AuthModule.launchLogin('LOGIN_NUDGE_FOR_SEND_GIFT');
  expect(host.calls).toEqual([{ name: 'Auth.launchLogin', args: [] }]);
});
