/*
 * Buys a broken streak back in the simulator and checks the purse, the toasts, the requests and
 * the screen that follows. The network and the till can be made to fail in chosen ways, and `hold`
 * keeps an answer back so that something else can happen meanwhile. Throughout, a revival may be
 * charged once at most, and no offer may return before its outcome has been loaded.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { coinTill } from '../../../../simulator/api/coinPurchase';
import { purses } from '../../../../simulator/api/gifting';
import { type NetworkCondition, network, traffic } from '../../../../simulator/api/network';
import { host } from '../../../../simulator/host/host';
import { openScreen, settle } from '../../../../simulator/host/openScreen';
import { pressHardwareBack } from '../../../../simulator/native/backHandler';
import { useDoubtStore } from '../../../app/doubts';
import { ErrorHandler } from '../../../app/errors/ErrorHandler';
import { REST } from '../../../app/hooks/useOneAtATime';
import { useVgStore } from '../../../gifting/data/store';
import { StreakService } from '../service';

const BROKEN = 'Live streak journey, broken';
/**
 * What the purse of `asha` holds before a revival; a paid one leaves 1250 - 99 = 1151.
 */
const COINS = 1250;
const PRICE = 99;

/**
 * Waits 20 longer than `REST`, so that a check does not fall right on its end.
 */
const rest = () => settle(REST + 20);
const offer = () => screen.queryByLabelText('streak-revive-button');
/** Two quick taps. */
function revive() {
  // Looked up once for both taps, since the button may be gone after the first.
  const button = screen.getByLabelText('streak-revive-button');
  fireEvent.press(button);
  fireEvent.press(button);
}
const toasts = () => host.argsOf('Toast.show').map(([text]) => text);
/**
 * Compares only the end, as a preview's path has the ids of the streak and the user before it.
 */
const countOf = (method: string, end: string) =>
  traffic.filter((seen) => seen.method === method && seen.path.endsWith(end)).length;

async function openOffer(name = BROKEN) {
  await openScreen(name);
  // Another user than the last test's has the screens drawn anew.
  await screen.findByLabelText('streak-revive-button');
}

/** The service goes about its work, and tells of it when the test says so. */
function hold(call: 'streakRevive' | 'getStreamHistory') {
  const service: Record<typeof call, (data: never) => Promise<unknown>> = StreakService;
  // Taken before the spy is set, or the mock would call itself.
  const work = service[call];
  let tell = () => {};
  const isTold = new Promise<void>((resolve) => {
    tell = resolve;
  });
  // The real call starts at once, so a charge is made while its answer is still held. `finally`
  // waits for `isTold` and then passes on the result or the failure unchanged.
  jest.spyOn(service, call).mockImplementation((data) => work(data).finally(() => isTold));
  return async () => {
    tell();
    await rest();
  };
}

beforeEach(() => {
  jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation();
  // The store outlives a test, so doubts left by one purchase would otherwise still be there in
  // the next.
  useDoubtStore.setState({ byUser: {} });
});
// Waits before the spies go, so that late work of a test still meets them.
afterEach(async () => {
  await rest();
  jest.restoreAllMocks();
});

/**
 * `costs` is in coins, and `says` lists the expected toasts in their order. `condition` disturbs
 * the network, `till` only the next purchase.
 */
interface Attempt {
  name: string;
  condition?: NetworkCondition;
  till?: typeof coinTill.next;
  costs: number;
  says: string[];
  /** What is seen next. */
  sees: string;
}

/**
 * Said whenever the outcome is unknown, whether or not coins were taken.
 */
const unknown = ['Check your balance before you buy again'];

test.each<Attempt>([
  { name: 'works', costs: PRICE, says: [], sees: 'Your streak is alive' },
  {
    name: 'loses its answer',
    condition: 'answer lost',
    costs: PRICE,
    says: unknown,
    sees: 'Your streak is alive',
  },
  {
    name: 'is charged without an answer',
    till: 'charged without an answer',
    costs: PRICE,
    says: unknown,
    sees: 'Your streak is alive',
  },
  {
    name: 'is charged by a server that breaks then',
    till: 'charged, then broken',
    costs: PRICE,
    says: unknown,
    sees: 'Your streak is alive',
  },
  { name: 'finds no network', condition: 'offline', costs: 0, says: unknown, sees: 'Refresh' },
  {
    name: 'breaks the server',
    condition: 'failing',
    costs: 0,
    says: unknown,
    sees: 'Refresh',
  },
  {
    name: 'is refused',
    till: 'refused',
    costs: 0,
    says: ['Sold out for today'],
    sees: 'Revive your 8 days',
  },
  {
    name: 'finds too few coins',
    till: 'too few coins',
    costs: 0,
    says: ['Insufficient Balance'],
    sees: 'Add Ririro',
  },
])('a revival that $name costs $costs, however often it is tapped', async (attempt) => {
  await openOffer();
  // Set only now, so that the offer itself loads undisturbed and the trouble meets the purchase
  // and what follows it.
  if (attempt.condition) network.condition = attempt.condition;
  if (attempt.till) coinTill.next = attempt.till;
  // Zeroed so that the balance found below must have been written during the attempt.
  useVgStore.setState({ inflowBalance: 0 });
  revive();
  await rest();
  // What is opened then loads, too.
  await settle();
  expect(purses.asha.DORUZ).toBe(COINS - attempt.costs);
  expect(toasts().filter((text) => !String(text).startsWith('No internet'))).toEqual(attempt.says);
  expect(screen.getByText(attempt.sees)).toBeOnTheScreen();
  // Under these two conditions no new balance can be loaded either, so the store is left
  // unchecked.
  if (attempt.condition !== 'offline' && attempt.condition !== 'failing') {
    expect(useVgStore.getState().inflowBalance).toBe(COINS - attempt.costs);
  }
});

test('after a lost answer nothing is offered until the record has come again', async () => {
  await openOffer();
  network.condition = 'answer lost';
  // Held only after the page has opened, so it is the reload that waits, not the first load.
  const tell = hold('getStreamHistory');
  revive();
  await rest();
  expect(offer()).toBeNull();
  await tell();
  expect(screen.getByText('Your streak is alive')).toBeOnTheScreen();
});

test('a page that is opened while the last one pays loads its record after that', async () => {
  await openOffer();
  const answer = hold('streakRevive');
  revive();
  await settle();
  const pathName = '/livestream/streaksV2';
  act(() => host.send('APP_ROOT_SCREEN_OPEN_SCREEN', { pathName }));
  await rest();
  expect(offer()).toBeNull();
  // Still the first page's request: the second page sends none until the payment has ended.
  expect(countOf('GET', '/preview')).toBe(1);
  await answer();
  expect(screen.getByText('Your streak is alive')).toBeOnTheScreen();
  expect(toasts()).toEqual(['Your streak goes on']);
  expect(countOf('PUT', '/purchase')).toBe(1);
});

test('somebody else who logs in meanwhile hears of no revival, and may buy their own', async () => {
  await openOffer();
  const answer = hold('streakRevive');
  revive();
  await settle();
  act(() => host.logIn('ravi'));
  await rest();
  expect(offer()).toBeNull();
  await answer();
  expect(toasts()).toEqual([]);
  expect(offer()).toBeOnTheScreen();
  // `asha` has paid although she is logged out by now, and the purse of `ravi` is untouched.
  expect(purses).toMatchObject({ asha: { DORUZ: COINS - PRICE }, ravi: { DORUZ: 730 } });
});

test('without enough coins the offer leads to more of them, and back to a new record', async () => {
  await openOffer(`${BROKEN}, no coins`);
  revive();
  await settle(100);
  expect(screen.getByText('Add Ririro')).toBeOnTheScreen();
  act(() => void pressHardwareBack());
  await settle();
  expect(offer()).toBeOnTheScreen();
  // One record for the first opening and one for the return from the recharge screen. No purchase
  // was sent, because the offer already knew that the coins would not do.
  expect(countOf('GET', '/preview')).toBe(2);
  expect(countOf('PUT', '/purchase')).toBe(0);
});
