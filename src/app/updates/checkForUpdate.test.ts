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
const sync = jest.mocked(codePush.sync);

/** Lets everything run that waits for a promise already kept. */
const settle = () => new Promise((resolve) => setImmediate(resolve));

const steps = () =>
  host.argsOf('Analytics.trackEvent').map(([json]) => JSON.parse(`${json}`).action);

beforeEach(async () => {
  startHost('android');
  config.setActiveEnv('production');
  config.setIsDebug(false);
  await ExpireStorage.removeItem(KEY);
  sync.mockClear();
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('a script asks again after three hours, and a new script at once', async () => {
  jest.useFakeTimers({ now: 0 });
  const checksAfter = async (minutes: number) => {
    jest.setSystemTime(minutes * MINUTE);
    await checkForUpdate();
    return sync.mock.calls.length;
  };
  expect(await checksAfter(0)).toBe(1);
  expect(await checksAfter(179)).toBe(1);
  expect(await checksAfter(181)).toBe(2);
  await ExpireStorage.setItem(KEY, { cpLabel: 'older' }, 180);
  expect(await checksAfter(182)).toBe(3);
  expect(await checksAfter(183)).toBe(3);
});

test.each([
  ['android', false, production.androidCodePushDeploymentKey, 4, 3],
  ['ios', true, staging.iosCodePushDeploymentKey, 0, 999],
] as const)(
  'on %s with debug %p it asks with the key %s',
  async (platform, isDebug, ...expected) => {
    startHost(platform);
    config.setIsDebug(isDebug);
    await checkForUpdate();
    const [deploymentKey, delayInHours, maxRetryAttempts] = expected;
    expect(sync.mock.calls[0]?.[0]).toEqual({
      deploymentKey,
      rollbackRetryOptions: { delayInHours, maxRetryAttempts },
      installMode: codePush.InstallMode.ON_NEXT_RESTART,
      mandatoryInstallMode: codePush.InstallMode.ON_NEXT_RESTART,
    });
  },
);

test('while the disk does not answer the check is made, and its events wait for the user', async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  let answer = () => {};
  const read = new Promise<null>((resolve) => {
    answer = () => resolve(null);
  });
  jest.spyOn(AsyncStorage, 'getItem').mockReturnValue(read);
  configurePersistentStore({ persistorName: 'slowStore' })(() => ({}));

  sync.mockImplementationOnce(async (_options, onStatus) => {
    onStatus?.(codePush.SyncStatus.UP_TO_DATE);
    return 0;
  });
  checkForUpdate();
  jest.advanceTimersByTime(5000);
  await settle();
  expect(sync).toHaveBeenCalledTimes(1);
  expect(steps()).toEqual([]);

  useUserStore.setState({ userData: { deviceId: 'd1', sessionId: 's1' } as UserData });
  answer();
  await settle();
  const [[json] = []] = host.argsOf('Analytics.trackEvent');
  expect(JSON.parse(`${json}`)).toMatchObject({ deviceId: 'd1', sessionId: 's1' });
});

test('analytics hear of each step, and a failure stops nobody', async () => {
  const { CHECKING_FOR_UPDATE, AWAITING_USER_ACTION, UNKNOWN_ERROR } = codePush.SyncStatus;
  sync.mockImplementation(async (_options, onStatus, _onProgress, onMismatch) => {
    for (const status of [CHECKING_FOR_UPDATE, AWAITING_USER_ACTION, UNKNOWN_ERROR])
      onStatus?.(status);
    onMismatch?.({} as never);
    throw new Error('offline');
  });
  await checkForUpdate();
  await settle();
  expect(steps()).toEqual(['CHECKING_FOR_UPDATE', 'UNKNOWN_ERROR', 'BINARY_MISMATCH']);

  config.setIsDebug(true);
  await ExpireStorage.removeItem(KEY);
  await checkForUpdate();
  await settle();
  expect(steps()).toHaveLength(3);
});
