/*
 * Runs the store's balance actions against the simulated servers, and replaces the service's
 * answer where a test needs one that hangs, fails or is incomplete. Each test starts with Asha
 * signed in and an inflow balance of 7, so an amount that was left alone can be told from one
 * fetched from her purse. The tests share the store and the silenced error report, so both are set
 * back before each.
 */
import { startServers } from '../../../simulator/api/adapter';
import { purses } from '../../../simulator/api/gifting';
import { signIn } from '../../../simulator/host/signIn';
import { startHost } from '../../../simulator/host/startHost';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { storesReady } from '../../app/storage/persistentStore';
import { VgService } from './service';
import { useVgStore } from './store';

const store = useVgStore.getState;
const report = jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation();

beforeEach(async () => {
  startHost('android');
  startServers();
  report.mockClear();
  await storesReady();
  signIn('asha');
  // Comes last, since a change of user sets both balances back.
  useVgStore.setState({ inflowBalance: 7, outflowBalance: null });
});

test('both balances come from the wallet', async () => {
  expect(await store().getInflowBalance()).toEqual({ balance: purses.asha.DORUZ });
  expect(await store().getOutflowBalance()).toEqual({ balance: purses.asha.ZODA });
  expect(store()).toMatchObject({
    inflowBalance: purses.asha.DORUZ,
    outflowBalance: purses.asha.ZODA,
  });
});

test('a newer call takes the place of the running one', async () => {
  // These two end only when they are cancelled.
  const getBalance = jest
    .spyOn(VgService, 'getBalance')
    .mockImplementation((_, token) => new Promise((_, reject) => token?.promise.then(reject)));
  const first = store().getInflowBalance();
  const second = store().getInflowBalance();
  expect(await first).toEqual({ balance: 7 });

  getBalance.mockRestore();
  // Cancels the second request, which then yields the stored 7. That one no longer holds the
  // cancel token, so its end leaves the third one's token in place.
  const third = store().getInflowBalance();
  expect(await second).toEqual({ balance: 7 });
  expect(await third).toEqual({ balance: purses.asha.DORUZ });
  expect(store().inflowFetchCancelToken).toBeNull();
  expect(report).not.toHaveBeenCalled();
});

test.each([
  ['a failure', () => Promise.reject(new Error('away'))],
  ['half an answer', async () => ({ data: {} }) as never],
])('%s reaches the caller and leaves the balances', async (_, answer) => {
  const getBalance = jest.spyOn(VgService, 'getBalance').mockImplementation(answer);
  await expect(store().getInflowBalance()).rejects.toThrow();
  await expect(store().getOutflowBalance()).rejects.toThrow();
  getBalance.mockRestore();
  expect(store()).toMatchObject({
    inflowBalance: 7,
    outflowBalance: null,
    inflowFetchCancelToken: null,
  });
  // One report for each of the two balances, in the same words.
  expect(report.mock.calls.map(([message]) => message)).toEqual([
    'Error fetching balance',
    'Error fetching balance',
  ]);
});

test('an amount that arrives late is not shown to the next user', async () => {
  useVgStore.setState({ inflowBalance: 7, outflowBalance: 70 });
  const requests = [store().getInflowBalance(), store().getOutflowBalance()];
  signIn('ravi');
  // Neither Asha's amounts nor the 7 and 70 remain. The outflow balance is null, which its getter
  // yields as 0.
  expect(await Promise.all(requests)).toEqual([{ balance: 0 }, { balance: 0 }]);
  expect(store()).toMatchObject({ inflowBalance: 0, outflowBalance: null });
});
