/*
 * Runs `checkForUpdate` on a simulated host with a spy on the client's own check, and looks at how
 * often the server is asked, with which key and what analytics hear. The update is loaded without
 * being waited for, so the tests call `settle` before they look. Every test starts without a noted
 * check, as a fresh note of the same script would keep it from asking.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import codePush from '@revopush/react-native-code-push';
import settings from '../../../settings.json';
import { host } from '../../../simulator/host/host';
import { startHost } from '../../../simulator/host/startHost';
import { config } from '../config';
import { ExpireStorage } from '../storage/ExpireStorage';
import { configurePersistentStore } from '../storage/persistentStore';
import type { UserData } from '../user/types';
import { useUserStore } from '../user/userStore';
import { checkForUpdate } from './checkForUpdate';

const { production, staging } = settings.environments;
const KEY = 'codepush-sync-limit';
const MINUTE = 60_000;
let check: jest.SpiedFunction<typeof codePush.checkForUpdate>;

/** Lets everything run that waits for a promise already kept. */
const settle = () => new Promise((resolve) => setImmediate(resolve));

const steps = () =>
  host.argsOf('Analytics.trackEvent').map(([json]) => JSON.parse(`${json}`).action);

beforeEach(async () => {
  startHost('android');
  config.setActiveEnv('production');
  config.setIsDebug(false);
  await ExpireStorage.removeItem(KEY);
  check = jest.spyOn(codePush, 'checkForUpdate');
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('a script asks again after three hours, and a new script at once', async () => {
  // `settle` rests on `setImmediate`, which has to stay real: a faked one would fire only when the
  // test moves the timers on.
  jest.useFakeTimers({ now: 0, doNotFake: ['setImmediate'] });
  const checksAfter = async (minutes: number) => {
    jest.setSystemTime(minutes * MINUTE);
    await checkForUpdate();
    await settle();
    return check.mock.calls.length;
  };
  expect(await checksAfter(0)).toBe(1);
  expect(await checksAfter(179)).toBe(1);
  expect(await checksAfter(181)).toBe(2);
  // Replaces the note made at minute 181, which would hold until 361. Its label is not that of the
  // running script, so minute 182 asks, and notes the right label for 183.
  await ExpireStorage.setItem(KEY, { cpLabel: 'older' }, 180);
  expect(await checksAfter(182)).toBe(3);
  expect(await checksAfter(183)).toBe(3);
});

test.each([
  ['android', false, production.androidCodePushDeploymentKey],
  ['ios', true, staging.iosCodePushDeploymentKey],
] as const)('on %s with debug %p it asks with the key %s', async (platform, isDebug, key) => {
  startHost(platform);
  config.setIsDebug(isDebug);
  await checkForUpdate();
  await settle();
  expect(check).toHaveBeenCalledWith(key, expect.anything());
});

test('while the disk does not answer the check is made, and its events wait for the user', async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  let answer = () => {};
  const read = new Promise<null>((resolve) => {
    answer = () => resolve(null);
  });
  jest.spyOn(AsyncStorage, 'getItem').mockReturnValue(read);
  // Keeps `storesReady` pending, as the read of this store hangs, too.
  configurePersistentStore({ persistorName: 'slowStore' })(() => ({}));

  checkForUpdate();
  // Fires the timer of `readLastCheck`, which then takes the silent disk for one without a note.
  jest.advanceTimersByTime(5000);
  await settle();
  expect(check).toHaveBeenCalledTimes(1);
  expect(steps()).toEqual([]);

  useUserStore.setState({ userData: { deviceId: 'd1', sessionId: 's1' } as UserData });
  answer();
  await settle();
  const [[json] = []] = host.argsOf('Analytics.trackEvent');
  expect(JSON.parse(`${json}`)).toMatchObject({ deviceId: 'd1', sessionId: 's1' });
});

test('analytics hear of each step, and a failure stops nobody', async () => {
  check.mockImplementation(async (_key, onMismatch) => {
    onMismatch?.({} as never);
    throw new Error('offline');
  });
  await checkForUpdate();
  await settle();
  expect(steps()).toEqual(['CHECKING_FOR_UPDATE', 'BINARY_MISMATCH', 'UNKNOWN_ERROR']);

  config.setIsDebug(true);
  // A failed check is noted as well, so without this the debug run would ask nobody and prove
  // nothing.
  await ExpireStorage.removeItem(KEY);
  await checkForUpdate();
  await settle();
  expect(steps()).toHaveLength(3);
});
