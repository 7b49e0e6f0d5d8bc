/*
 * Runs purchase against simulated servers, host and network under fake timers, and checks what the
 * buyer notices, what leaves the purse and what is reported. A table of outcomes runs twice, with
 * the buyer still there and gone. The tests after it cover repeated presses, payments in doubt, a
 * locked phone and a change of user. They steer the outcome through the shared coinTill and
 * network objects.
 */
import type { AxiosResponse } from 'axios';
import { AppState, type AppStateStatus } from 'react-native';
import { startServers } from '../../simulator/api/adapter';
import { coinTill } from '../../simulator/api/coinPurchase';
import { purses } from '../../simulator/api/gifting';
import { type NetworkCondition, network, traffic } from '../../simulator/api/network';
import { host } from '../../simulator/host/host';
import { signIn } from '../../simulator/host/signIn';
import { startHost } from '../../simulator/host/startHost';
import { BodyFailure } from '../app/api/facade';
import { useDoubtStore } from '../app/doubts';
import { ErrorHandler } from '../app/errors/ErrorHandler';
import { LivestreamService } from '../app/LivestreamService';
import { storesReady } from '../app/storage/persistentStore';
import { VgService } from '../gifting/data/service';
import { useVgStore } from '../gifting/data/store';
import { type Order, purchase } from './purchase';

const PASS = '/livestream-gamification-service/v1/public/express-pass/purchase';
const PRICE = 299;
/**
 * Mocked so that reports are only counted. The mockClear before each test resets the count but
 * keeps the empty implementation.
 */
const report = jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation();

/** What became of an order, as its buyer has noticed it. */
let steps: string[];
/**
 * Callbacks come first and toasts after them, whatever their real order: 'recharge opened' stands
 * before 'Too few coins', though the toast is shown first.
 */
const noticed = () => [...steps, ...host.argsOf('Toast.show').map(([text]) => text)];

const order = (changes?: Partial<Order>): Order => ({
  send: () => LivestreamService.expressPassAction(PASS, {}),
  isShown: () => true,
  boughtText: 'You bought a pass',
  tooFewCoinsText: 'Too few coins',
  report: 'No pass',
  refresh: () => steps.push('list loaded'),
  onBought: () => steps.push('sheet closed'),
  onTooFewCoins: () => steps.push('recharge opened'),
  ...changes,
});

/** Until the coins are counted and the finger has rested. */
const rest = () => jest.advanceTimersByTimeAsync(300);

// The balance of 7 is wrong on purpose for the purse, which holds enough for two passes, so a
// later match with the purse proves that the coins were counted. An empty byUser clears doubts
// left by an earlier test.
beforeEach(async () => {
  jest.useFakeTimers();
  startHost('android');
  startServers();
  await storesReady();
  signIn('asha');
  useVgStore.setState({ inflowBalance: 7 });
  useDoubtStore.setState({ byUser: {} });
  report.mockClear();
  steps = [];
});
// A test may end right after a purchase, while further presses are still ignored. Letting that
// time pass here keeps it out of the next test.
afterEach(rest);

interface Case {
  name: string;
  till?: Partial<typeof coinTill>;
  condition?: NetworkCondition;
  send?: Order['send'];
  costs?: number;
  /** With the sheet still open, and after it was left. */
  there: string[];
  gone: string[];
  reports?: number;
}

const refused = ['Not able to process your request.'];
const unknown = ['Check your balance before you buy again'];
/**
 * Carries the code for too few coins, yet must count as a plain refusal: a BodyFailure is no axios
 * error, so itemRefusalOf gives {} and Number(undefined) is NaN, which matches neither 4008 nor
 * 5001.
 */
const refusingBody = { data: { code: 402, error: { customErrorCode: 4008 } } } as AxiosResponse;

const cases: Case[] = [
  {
    name: 'a good answer',
    costs: PRICE,
    there: ['list loaded', 'sheet closed'],
    gone: ['list loaded', 'You bought a pass'],
  },
  ...([4008, 5001] as const).map((tooFewCoins) => ({
    name: `too few coins, as code ${tooFewCoins}`,
    till: { next: 'too few coins' as const, tooFewCoins },
    there: ['recharge opened', 'Too few coins'],
    gone: ['Too few coins'],
  })),
  { name: 'a refusal', till: { next: 'refused' }, there: refused, gone: refused, reports: 1 },
  {
    name: 'a refusal in the body of a good answer',
    // Rejects without sending anything, so the purse stays as it is.
    send: () => Promise.reject(new BodyFailure('Sold out', refusingBody)),
    there: refused,
    gone: refused,
    reports: 1,
  },
  {
    name: 'a lost answer',
    condition: 'answer lost',
    costs: PRICE,
    there: unknown,
    gone: unknown,
    reports: 1,
  },
  {
    name: 'a server that breaks down after the charge',
    till: { next: 'charged, then broken' },
    costs: PRICE,
    there: unknown,
    gone: unknown,
    reports: 1,
  },
  {
    name: 'no answer from behind the gateway',
    till: { next: 'charged without an answer' },
    costs: PRICE,
    there: unknown,
    gone: unknown,
    reports: 1,
  },
];

describe.each(cases)('$name', ({ till, condition, costs = 0, reports = 0, ...expected }) => {
  test.each(['there', 'gone'] as const)('with the buyer %s', async (place) => {
    Object.assign(coinTill, till);
    network.condition = condition ?? 'good';
    const coins = purses.asha.DORUZ;
    // Stays undefined for a case without its own send, since spreading { send: undefined } would
    // overwrite the default of order().
    const send = expected.send && { send: expected.send };
    await purchase(order({ isShown: () => place === 'there', ...send }));
    await rest();
    expect(noticed()).toEqual(expected[place]);
    expect(purses.asha.DORUZ).toBe(coins - costs);
    expect(useVgStore.getState().inflowBalance).toBe(coins - costs);
    expect(report).toHaveBeenCalledTimes(reports);
  });
});

// The two refusals take different ways to their words: the first is an axios failure read by
// itemRefusalOf, the second a BodyFailure for which only serverMessage has an answer.
test('a refusal is told in the words of the server, where those are wanted', async () => {
  coinTill.next = 'refused';
  await purchase(order({ saysWhy: true }));
  await rest();
  const answer = { data: { code: 409, message: 'Too late' } } as AxiosResponse;
  const send = () => Promise.reject(new BodyFailure('Too late', answer));
  await purchase(order({ saysWhy: true, send }));
  await rest();
  expect(noticed()).toEqual(['Sold out for today', 'Too late']);
});

test('without a network nobody is told to try again', async () => {
  network.condition = 'offline';
  await purchase(order());
  await rest();
  expect(noticed()).toEqual(unknown);
});

// Of two calls started together one pays, and a third straight after the answer is dropped as
// well. Only after the 300 ms does a press count again, so the purse goes down by 299 and then by
// 598 in all.
test('two presses from two screens pay once, and a later one pays again', async () => {
  const coins = purses.asha.DORUZ;
  await Promise.all([purchase(order()), purchase(order())]);
  expect(purses.asha.DORUZ).toBe(coins - PRICE);
  // Between the answer and this tap nobody can have seen anything.
  await purchase(order());
  expect(purses.asha.DORUZ).toBe(coins - PRICE);
  await rest();
  await purchase(order());
  expect(purses.asha.DORUZ).toBe(coins - 2 * PRICE);
});

test('after a lost answer nobody pays again before the coins are counted', async () => {
  network.condition = 'answer lost';
  const coins = purses.asha.DORUZ;
  let count = () => {};
  const isCounted = new Promise<void>((resolve) => {
    count = resolve;
  });
  // Holds back only the first count, which leaves the purchase unfinished until count() is called.
  // The toast must show before that, and a second press meanwhile must not pay.
  jest.spyOn(VgService, 'getBalance').mockImplementationOnce(async () => {
    await isCounted;
    return { data: { availableBalance: 1 } };
  });
  const sent = purchase(order());
  await rest();
  expect(noticed()).toEqual(unknown);
  await purchase(order());
  expect(purses.asha.DORUZ).toBe(coins - PRICE);
  count();
  await sent;
  await rest();
  await purchase(order());
  expect(purses.asha.DORUZ).toBe(coins - 2 * PRICE);
});

/** Coins that have gone are for the buyer to see. */
test.each<[string, NetworkCondition, string[], number]>([
  ['has cost nothing', 'offline', ['list loaded', 'sheet closed', ...unknown, ...unknown], PRICE],
  ['was paid', 'answer lost', [...unknown, ...unknown, ...unknown], PRICE],
])('after an outage nobody pays again uncounted: what %s', async (_, condition, says, costs) => {
  const coins = purses.asha.DORUZ;
  // Starts from a known and correct balance, so that a later count has something to be compared
  // with.
  useVgStore.setState({ inflowBalance: coins, isInflowBalanceKnown: true });
  network.condition = condition;
  jest
    .spyOn(VgService, 'getBalance')
    .mockRejectedValueOnce(new Error('away'))
    .mockRejectedValueOnce(new Error('away'));
  // Press 1 fails and so does its count, which leaves the payment in doubt. Press 2 counts first,
  // fails again and only warns. Press 3 gets a count: after 'offline' no coins have gone, so it
  // pays; after 'answer lost' 299 are missing, so it warns once more. Either way one price is
  // paid.
  for (let press = 1; press <= 3; press++) {
    await purchase(order());
    await rest();
    network.condition = 'good';
  }
  expect(noticed()).toEqual(says);
  expect(purses.asha.DORUZ).toBe(coins - costs);
});

test('whoever has locked the phone over the open sheet is told on their return', async () => {
  network.condition = 'answer lost';
  let tell = (_state: AppStateStatus) => {};
  // Catches the listener that waits for the return to the app, so the test itself can say when
  // that happens.
  jest.spyOn(AppState, 'addEventListener').mockImplementationOnce((_, listener) => {
    tell = listener as typeof tell;
    return { remove() {} } as never;
  });
  const { currentState } = AppState;
  AppState.currentState = 'background';
  const sent = purchase(order());
  await rest();
  expect(noticed()).toEqual([]);
  // Put back before the signal, and also because AppState is shared with the tests that follow.
  AppState.currentState = currentState;
  tell('active');
  await sent;
  expect(noticed()).toEqual(unknown);
});

test.each(['good', 'answer lost'] as const)(
  'whoever has the phone by then hears nothing of it: network %s',
  async (condition) => {
    network.condition = condition;
    const sent = purchase(order());
    // The user changes while the order is under way. The purchase then ends before any callback,
    // toast or count, which is why no balance request may appear in the traffic.
    signIn('ravi');
    await sent;
    await rest();
    expect(noticed()).toEqual([]);
    expect(traffic.filter(({ path }) => path.includes('/wallets/balance/'))).toEqual([]);
  },
);
