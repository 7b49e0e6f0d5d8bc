/*
 * Runs bootstrap against a simulated host and simulated servers, and reads the outcome from the
 * user store, the error reports and the recorded calls and requests. Host and servers are started
 * before each test, while the spies belong to the whole file. Work that bootstrap leaves running
 * when it resolves is waited for with settle.
 */
import codePush from '@revopush/react-native-code-push';
import { startServers } from '../../../simulator/api/adapter';
import { traffic } from '../../../simulator/api/network';
import { host } from '../../../simulator/host/host';
import { startHost } from '../../../simulator/host/startHost';
import { ErrorHandler } from '../errors/ErrorHandler';
import { useUserStore } from '../user/userStore';
import { bootstrap } from './bootstrap';

const package_ = jest.spyOn(codePush, 'getUpdateMetadata');
const user = useUserStore.getState;
const report = jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation();
const setVersion = jest.spyOn(ErrorHandler, 'setVersion');

/**
 * Bootstrap doesn't await the last two configurations or the experiments, so its promise can
 * resolve before their answers have arrived.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 20));

beforeEach(() => {
  startHost('android');
  startServers();
  report.mockClear();
});

test('a new user gets in although the host fails with every configuration', async () => {
  host.modules.Config = { getConfig: () => Promise.reject(new Error('host is busy')) };
  package_.mockRejectedValueOnce(new Error('no package'));
  jest.spyOn(ErrorHandler, 'report').mockImplementationOnce(() => {});
  await bootstrap();
  await settle();

  expect(user().userData?.userId).toBe('1001');
  expect(user().codePushData).toEqual({ default: true, label: 'v1', remoteCPVersion: 'v1' });
  expect(user().vgConfigData.inFlowCurrency.currencyName).toBe('DORUZ');
  expect(host.argsOf('LiveStream.updateCodePushVersion')).toEqual([['v1']]);
  // Four keys are asked for together before the store is filled and two afterwards, which gives
  // this order. The last one passes its own text to readConfig, hence the other wording.
  expect(report.mock.calls.map(([message]) => message)).toEqual([
    'Error while getting config for virtualGiftingCurrencyMeta',
    'Error while getting config for zubi_vg_inflow_currency_enabled',
    'Error while getting config for zubi_vg_outflow_currency_enabled',
    'Error while getting config for language_leaderboard_config',
    'Error while getting config for livestream_schedule_access',
    'Error while getting live_streaks_configs',
  ]);
});

test.each(['android', 'ios'] as const)(
  'the configuration of the %s host reaches the store',
  async (platform) => {
    // Takes the place of the Android host that beforeEach has started.
    startHost(platform);
    await bootstrap();
    await settle();
    expect(user()).toMatchObject({
      vgConfigData: { inflow_enabled: true, outflow_enabled: true },
      platformLeaderboardConfig: { isEnabled: true },
      livestreamScheduleConfigData: { creator: { enabled: true } },
      liveSteakConfig: { timespent_enabled: true },
    });
    expect(report).not.toHaveBeenCalled();
  },
);

test('an answer about the user before a login comes too late', async () => {
  let endRead = (_: string) => {};
  const slowAnswer = new Promise<string>((resolve) => {
    endRead = resolve;
  });
  const { Config } = host.modules;
  host.user = null;
  host.modules.Config = { getConfig: () => slowAnswer };
  const first = bootstrap();
  // Bootstrap runs without a pause up to its Promise.all, so the first run has already asked the
  // module that hangs, and the second run gets the working one.
  host.modules.Config = Config;
  host.user = 'ravi';
  await bootstrap();
  // Now the first run gets past its Promise.all, finds that newestRun has moved on, and returns
  // before it writes. Without that check it would replace user 1002 with what it read before the
  // login.
  endRead('');
  await first;
  expect(user().userData?.userId).toBe('1002');
});

test('a fresh update tells that it runs', async () => {
  package_.mockResolvedValueOnce({ label: 'v9', isFirstRun: true } as never);
  await bootstrap();
  expect(user().codePushData).toEqual({ default: false, label: 'v1', remoteCPVersion: 'v9' });
  // The version starts with the label of the script itself, here 1, and not with the v9 of the
  // package. The middle part follows from default being false.
  expect(setVersion).toHaveBeenLastCalledWith(
    expect.stringMatching(/^1--codePushed--\d+\.\d+\.\d+$/),
  );
  const events = host.argsOf('Analytics.trackEvent').map(([json]) => JSON.parse(`${json}`));
  expect(events).toMatchObject([{ action: 'SUCCESSFUL_FIRST_RUN', newCodepushLabel: 'v9' }]);
});

test('each login fetches the experiments of its user', async () => {
  // Requests of earlier tests are in the same record and would be counted below.
  traffic.length = 0;
  for (const user of ['asha', 'ravi'] as const) {
    host.user = user;
    await bootstrap();
  }
  await settle();
  const asked = traffic.filter(({ path }) => path.endsWith('/fetchVariant'));
  expect(asked.map(({ sent }) => sent)).toMatchObject([
    [{ id: 'simulated-phone' }, { id: '1001' }],
    [{ id: 'simulated-phone' }, { id: '1002' }],
  ]);
});
