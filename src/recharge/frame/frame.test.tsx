/*
 * Checks the parts around the list of packs: the countdown of a sale, the Buy button and the event
 * that a press on it sends. The first tests render a header or footer alone with props of their
 * own, the later ones open whole screens by name and change the path or the servers' answers.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import type { ReactElement } from 'react';
import { openScreen, settle, trackedEvents } from '../../../simulator/host/openScreen';
import { EVENT_IDS } from '../../app/analytics/eventIds';
import { JsonFetchService } from '../../ui/documents/JsonFetchService';
import { selectedRechargeAtom } from '../values';
import { RechargeListFooter } from './RechargeListFooter';
import { RechargeListHeader } from './RechargeListHeader';

jest.mock('../../checkout/screen/PaymentScreen', () => ({ PaymentScreen: () => null }));

// The texts under Buy never come.
jest.spyOn(JsonFetchService, 'fetchKey').mockReturnValue(new Promise(() => {}));

/**
 * Shared by the tests, so its calls are cleared before each of them.
 */
const buy = jest.fn();
const countdown = { serverTimeOffset: 0 };

// Clearing forgets the calls but keeps the implementations, so the fetch above goes on never
// settling.
beforeEach(() => jest.clearAllMocks());
// The countdown test installs fake timers, under which the later tests that wait for a screen
// would hang.
afterEach(() => jest.useRealTimers());

type Sale = { expiryTime: number };
test.each<[string, (flashSale: Sale) => ReactElement]>([
  [
    'classic header',
    (flashSale) => <RechargeListHeader {...countdown} flashSale={flashSale} currentBalance={0} />,
  ],
  [
    "new footer's bar",
    (flashSale) => (
      <RechargeListFooter
        {...countdown}
        flashSale={flashSale}
        newColorThemes
        onRechargeClick={buy}
      />
    ),
  ],
])('%s: an extended sale counts on', (_, show) => {
  jest.useFakeTimers();
  // Read after the timers are faked, so that this start and the countdown go by the same clock.
  const start = Date.now();
  const { rerender } = render(show({ expiryTime: start + 10_000 }));
  act(() => jest.advanceTimersByTime(5000));
  // Of 10 seconds 5 have passed, and the pattern leaves room for one tick more.
  expect(screen.getByText(/0[45]s/)).toBeOnTheScreen();

  // 65 seconds from the start, less the 5 that have passed, leave 60, which reads as 01m. A
  // countdown that kept its first expiry time would fail here.
  rerender(show({ expiryTime: start + 65_000 }));
  expect(screen.getByText(/01m/)).toBeOnTheScreen();
});

test('Buy waits for a pick', () => {
  // The test holds the store itself, so that it can pick a pack from outside the footer.
  const values = createStore();
  render(
    <Provider store={values}>
      <RechargeListFooter {...countdown} onRechargeClick={buy} />
    </Provider>,
  );
  fireEvent.press(screen.getByText('Buy'));
  expect(buy).not.toHaveBeenCalled();
  act(() => values.set(selectedRechargeAtom, { optionId: 'p1', virtualAmount: 100, amount: 99 }));
  fireEvent.press(screen.getByText('Buy'));
  // One call with no arguments: the earlier press stayed without effect, and the press event is
  // not handed on.
  expect(buy.mock.calls).toEqual([[]]);
});

const withButtons = { listViewWithButton: true };
test.each([
  ['cards', withButtons, 1],
  // One for each pack that is for sale, and none under them.
  ['rows', { ...withButtons, listViewWalletRecharge: true }, 7],
])('packs can be bought from %s', async (_, viewMeta, buttons) => {
  await openScreen('Wallet recharge', { servers: { coinShop: { viewMeta } } });
  expect(screen.getAllByText('Buy')).toHaveLength(buttons);
});

test.each([
  [
    'Recharge sheet, sale',
    '/virtual-gifting/recharge/coins-100?referrer=tray&currentScreen=room',
    {
      way: 'LiveStream',
      livestreamId: 'live-1',
      inrValue: 99,
      cheersValue: 100,
      flashSale: true,
      bonusOrDiscount: 20,
      discountType: 'amount_discount',
      referrerComponent: 'tray',
      currentScreen: 'room',
      nextScreen: 'Intermediate',
    },
  ],
  [
    'Wallet recharge',
    '/wallet/cheers/recharge/coins-250',
    {
      way: 'Analytics',
      livestreamId: 'unknown',
      cheersBalance: 1250,
      flashSale: false,
      bonusOrDiscount: 50,
      discountType: 'additional_cheers',
      referrerComponent: 'profile',
    },
  ],
])('%s: one event tells what is about to be bought', async (name, path, event) => {
  // The path names the pack, so Buy can be pressed without picking one first.
  await openScreen(name, { path });
  fireEvent.press(screen.getByText('Buy'));
  await settle();
  // Any second event of this kind lands in `more`, which must stay empty.
  const [sent, ...more] = trackedEvents(EVENT_IDS.CLICKED_BUY);
  expect(sent).toMatchObject(event);
  // The user's id, then the time in milliseconds, which has 13 digits.
  expect(sent.transactionId).toMatch(/^1001_\d{13}$/);
  expect(more).toEqual([]);
});
