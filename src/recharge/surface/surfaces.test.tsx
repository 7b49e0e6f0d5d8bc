/*
 * Drives the recharge sheet and the wallet's page through the simulated host and servers, from
 * opening to payment and back. The payment screen is replaced by a mock that records its route and
 * the picked pack, so the tests see what it is handed. Many tests run on both surfaces, as these
 * share their logic. Leaving is checked by counting the host's calls to close the screen.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useAtom } from 'jotai';
import { DeviceEventEmitter, Text } from 'react-native';
import { purses } from '../../../simulator/api/gifting';
import { network, traffic } from '../../../simulator/api/network';
import { host } from '../../../simulator/host/host';
import { openScreen, settle, trackedEvents } from '../../../simulator/host/openScreen';
import { press, pressBack } from '../../../simulator/host/press';
import type { Opening } from '../../../simulator/panel/opening';
import { PAYMENT_ACKNOWLEDGE_SUCCESS_EVENT } from '../../app/host/hostEvents';
import { useLocation } from '../../app/router/Router';
import { useBackHandler } from '../../app/router/useBackHandler';
import { VgService } from '../../gifting/data/service';
import * as rechargeList from '../useRechargeList';
import { selectedRechargeAtom } from '../values';

// Only what the payment is handed matters here.
const mockPayment = jest.fn();
/**
 * Serves as the payment's back handler when the search contains "busy", so a test can tell that
 * the payment got the press.
 */
const mockPassOn = jest.fn(() => false);
function MockPaymentScreen() {
  const { search } = useLocation();
  useBackHandler({ onBackPressed: search.includes('busy') ? mockPassOn : undefined });
  const location = useLocation();
  const [pack, setPack] = useAtom(selectedRechargeAtom);
  // Runs on each draw, not once per opening, so the tests look at the last call instead of
  // counting calls.
  mockPayment({ ...location, pack: pack?.optionId });
  // Plays a payment that went through: it empties the pick first, then tells the listeners of the
  // success.
  function succeed() {
    setPack(null);
    DeviceEventEmitter.emit(PAYMENT_ACKNOWLEDGE_SUCCESS_EVENT);
  }
  return <Text onPress={succeed}>Payment</Text>;
}
// Jest lifts this call above the imports, and lets the factory use outer names only if they begin
// with "mock", in upper or lower case.
jest.mock('../../checkout/screen/PaymentScreen', () => ({
  PaymentScreen: () => <MockPaymentScreen />,
}));

const LIST_SHOWN = 780;
const PACK_PICKED = 783;

const closings = () => host.argsOf('Launcher.closeScreen').length;

// Clears the recorded calls but keeps the implementations, so `mockPassOn` goes on returning
// false.
beforeEach(() => jest.clearAllMocks());

const eitherWay = { paymentOptions: ['RZPCT', 'GPLAY'], isGIAPEnabled: false };

test.each<[string, Partial<Opening>, string, object]>([
  ['Recharge sheet', {}, '/virtual-gifting/payment', { mode: 'VG' }],
  [
    'Recharge sheet, short video',
    {},
    '/virtual-gifting/payment',
    { mode: 'FEED_VG', referrerSource: 'video_feed' },
  ],
  [
    'Recharge sheet, coins for the host',
    { path: '/virtual-gifting/recharge?referrer=hostLedGames' },
    '/virtual-gifting/payment',
    { mode: 'LIVE_REQUEST', flashSale: expect.objectContaining({ offersDiscount: 20 }) },
  ],
  [
    'Recharge sheet',
    { path: '/virtual-gifting/recharge?referrer=hostLedGames' },
    '/virtual-gifting/payment',
    { mode: 'HOST_LED_GAMES' },
  ],
  ['Wallet recharge', {}, '/wallet/cheers/recharge/payment', { mode: 'WALLET' }],
])('%s %j: a double tap on Buy opens one payment', async (name, changes, pathname, state) => {
  await openScreen(name, changes);
  await press('500');
  // Both presses share one `act`, so nothing is redrawn between them and a button that is disabled
  // by a redraw would not stop the second.
  act(() => {
    fireEvent.press(screen.getByText('Buy'));
    fireEvent.press(screen.getByText('Buy'));
  });
  await settle();
  expect(mockPayment).toHaveBeenLastCalledWith({
    pathname,
    search: expect.stringMatching(/^\?referrer=\w+&/),
    state: { ...eitherWay, ...state },
    pack: 'coins-500',
  });
  // One step back must uncover Buy. Had the double tap opened two payments, the other one would
  // still be there.
  await pressBack();
  expect(screen.queryByText('Payment')).toBeNull();
  expect(screen.getByText('Buy')).toBeOnTheScreen();
  expect(closings()).toBe(0);
});

test.each<[string, Partial<Opening>, object]>([
  [
    'Recharge sheet, gift too dear',
    {},
    {
      way: 'LiveStream',
      livestreamId: 'live-1',
      referrer_component: 'insufficient_balance_livestream',
      gift_name: 'Castle',
      gift_quantity: 1,
      required_cheers_balance: 4999,
    },
  ],
  [
    'Recharge sheet, coins for the host',
    {},
    { way: 'LiveStream', gift_name: null, required_cheers_balance: 2000 },
  ],
  [
    'Wallet recharge',
    { routeState: { requiredBalance: 3000 } },
    { way: 'Analytics', livestreamId: null, referrer_component: 'wallet', required_balance: null },
  ],
])('%s: one event tells that it was opened', async (name, changes, event) => {
  await openScreen(name, changes);
  // Matching against an array also fixes its length, so a second event would fail here. The later
  // check covers the return from a payment, which must not count as another opening.
  expect(trackedEvents(LIST_SHOWN)).toMatchObject([{ cheers_balance: 1250, ...event }]);
  await press('Buy');
  await pressBack();
  expect(trackedEvents(LIST_SHOWN)).toHaveLength(1);
});

test('the next user finds nothing picked', async () => {
  await openScreen('Recharge sheet');
  await press('500');
  await press('Buy');
  await pressBack();
  const pack = () => screen.getByTestId('recharge-coin-3');
  // The pick outlasts the trip to the payment and back. Without this check, the last line could
  // pass just because nothing was picked.
  expect(pack()).toBeSelected();
  act(() => host.logIn('ravi'));
  await settle();
  expect(pack()).not.toBeSelected();
});

test('a double tap beside the title opens one screen', async () => {
  await openScreen('Wallet recharge');
  act(() => {
    fireEvent.press(screen.getByLabelText('FAQ'));
    fireEvent.press(screen.getByLabelText('FAQ'));
  });
  await settle();
  // A single step back has to reach the page again, which it wouldn't if the FAQ had been pushed
  // twice.
  await pressBack();
  expect(screen.getByText('Buy')).toBeOnTheScreen();
});

test('no pack is picked for the coins of yesterday', async () => {
  let tell = (_: object) => {};
  // Holds the first balance request open until `tell` is called, so the sheet is drawn with the
  // packs while the balance is still the old one.
  jest.spyOn(VgService, 'getBalance').mockReturnValueOnce(
    new Promise((resolve) => {
      tell = resolve as typeof tell;
    }),
  );
  await openScreen('Recharge sheet, gift too dear');
  expect(trackedEvents(PACK_PICKED)).toEqual([]);
  // The gift costs 4,999, so a balance of 4,899 leaves 100 missing, and the pack of 100 coins is
  // picked. The event carries the new balance, not the old.
  await act(async () => tell({ data: { availableBalance: 4899 } }));
  expect(trackedEvents(PACK_PICKED)).toMatchObject([{ cheers_value: 100, cheers_balance: 4899 }]);
});

test.each(['Recharge sheet', 'Wallet recharge'])(
  '%s: whoever has left a payment in doubt sees whether the coins have come',
  async (name) => {
    await openScreen(name);
    await press('500');
    await press('Buy');
    // Adds the coins on the server while the payment is open, with no success event. Going back
    // must fetch the balance by itself: 1,250 and 500 make 1,750.
    purses.asha.DORUZ += 500;
    await pressBack();
    expect(screen.getByText('1,750')).toBeOnTheScreen();
  },
);

test('a guest logs in first', async () => {
  await openScreen('Recharge sheet, logged out');
  await press('500');
  await press('Buy');
  expect(host.argsOf('Auth.launchLoginV2')).toEqual([['LOGIN_NUDGE_FOR_RECHARGE_SCREEN']]);
  // The sheet closes once the login is launched, and no payment is opened behind it.
  expect(closings()).toBe(1);
  expect(mockPayment).not.toHaveBeenCalled();
});

test.each([
  ['Recharge sheet', '/virtual-gifting/recharge/coins-50000'],
  ['Wallet recharge', '/wallet/cheers/recharge/coins-50000'],
])('%s: Buy tells why a locked pack can not be bought', async (name, path) => {
  // The path ends in the pack's id, which picks the pack, so Buy can be pressed without tapping
  // one first.
  await openScreen(name, { path });
  await press('Buy');
  expect(screen.getByText('This pack opens at level 10')).toBeOnTheScreen();
  expect(mockPayment).not.toHaveBeenCalled();
  // One press, one step: the page below must not take it too.
  await pressBack();
  expect(screen.queryByText('This pack opens at level 10')).toBeNull();
  expect(closings()).toBe(0);
  await pressBack();
  expect(closings()).toBe(1);
});

test.each([
  ['with a countdown', 'Recharge sheet'],
  ['without one', 'Wallet recharge'],
])('a sale that ends %s leaves the usual prices, asked for once', async (_, name) => {
  // Set before the screen opens, so that the timers it starts are the fake ones and `settle` can
  // run through the sale's end.
  jest.useFakeTimers();
  await openScreen(name, { servers: { coinShop: { saleLasts: 6, viewMeta: {} } } });
  expect(screen.getByText('₹79')).toBeOnTheScreen();
  await settle(30_000);
  jest.useRealTimers();
  expect(screen.queryByText('₹79')).toBeNull();
  // One request for the opening and one after the sale's end; a third would mean that the end was
  // handled twice.
  expect(traffic.filter(({ path }) => path.endsWith('/products'))).toHaveLength(2);
});

test.each(['Recharge sheet', 'Wallet recharge'])('%s: a failed load', async (name) => {
  await openScreen(name, { condition: 'failing' });
  expect(screen.getByText('OOPS!')).toBeOnTheScreen();
  // The network recovers before Refresh is pressed, so the same screen has to get from the error
  // to the packs without being opened again.
  network.condition = 'good';
  await press('Refresh');
  expect(screen.getByText('Buy')).toBeOnTheScreen();
  expect(screen.queryByText('OOPS!')).toBeNull();
});

test('the way out of a failed load', async () => {
  await openScreen('Recharge sheet', { condition: 'failing' });
  // With no packs loaded, the header is the placeholder's own, and its back button must still
  // close the sheet.
  fireEvent.press(screen.getByLabelText('Back'));
  expect(closings()).toBe(1);
});

test('the page leaves the back button to what lies over it', async () => {
  // Opens with the payment already over the page. If the page took the back press, the mock would
  // not be called or the screen would close.
  await openScreen('Wallet recharge', { path: '/wallet/cheers/recharge/payment?referrer=busy' });
  await pressBack();
  expect(mockPassOn).toHaveBeenCalledTimes(1);
  expect(closings()).toBe(0);
});

test('on an iPhone, a large pack in the wallet needs a verified number', async () => {
  await openScreen('Wallet recharge, iPhone');
  await press('10,000');
  await press('Buy');
  // This is the step "verify number": the page gives the surface an `askForNumber`, which shows
  // the modal instead of a payment.
  expect(screen.getByText('Verify your Mobile Number')).toBeOnTheScreen();
  expect(mockPayment).not.toHaveBeenCalled();
});

test('on an iPhone, a success loads the packs anew, and picks none under the payment', async () => {
  // At a balance of 1,250, wanting 3,000 leaves 1,750 missing, which the pack of 2,500 covers. Buy
  // therefore works without a tap on a pack.
  await openScreen('Wallet recharge, iPhone', { routeState: { requiredBalance: 3000 } });
  await press('Buy');
  expect(mockPayment).toHaveBeenLastCalledWith(expect.objectContaining({ pack: 'coins-2500' }));
  // Watched only from here on, so the load at the opening isn't counted, just the one that follows
  // the success.
  const load = jest.spyOn(VgService, 'getRechargeListData');
  await press('Payment');
  expect(load).toHaveBeenCalledTimes(1);
  // The mock has emptied the pick, and the reloaded packs under the payment must not bring about
  // another one.
  expect(mockPayment).toHaveBeenLastCalledWith(expect.objectContaining({ pack: undefined }));
});

test('prices that could not be refreshed are not sold', async () => {
  // Keeps the real hook before the spy replaces it; calling it through the module inside the mock
  // would call the mock again without end.
  const { useRechargeList } = rechargeList;
  // The list still loads, but an error comes along with it. Old prices must then give way to the
  // refresh screen.
  const failed = jest
    .spyOn(rechargeList, 'useRechargeList')
    .mockImplementation((config) => ({ ...useRechargeList(config), error: new Error('away') }));
  await openScreen('Recharge sheet');
  expect(screen.getByText('Refresh')).toBeOnTheScreen();
  expect(screen.queryByText('Buy')).toBeNull();
  // Clearing mocks leaves a spy's implementation in place, so the real hook has to be put back
  // here.
  failed.mockRestore();
});
