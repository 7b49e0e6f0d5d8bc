/*
 * Drives the payment sheet in a simulated host and checks where each way out leads and what the
 * result pages say. `show` builds a store and a router, puts the sheet over another screen and
 * hands it a part of the checkout state. `press` then takes a way out, and `outcome` reads the
 * host's recorded calls together with the router entries that remain. They share the module
 * variable `history`, which is set by rendering, so `show` has to come first.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import { host } from '../../../simulator/host/host';
import { PaymentSheet } from '../../../simulator/host/PaymentSheet';
import { startHost } from '../../../simulator/host/startHost';
import { pressHardwareBack } from '../../../simulator/native/backHandler';
import type { ComponentData } from '../../app/componentData';
import type { MemoryHistory } from '../../app/router/history';
import { Router, useHistory } from '../../app/router/Router';
import { baseComponentDataAtom } from '../../app/screenValues';
import { useVgStore } from '../../gifting/data/store';
import type { PaymentRouteState } from '../../recharge/PaymentRouteState';
import type { CongratsSection, WelcomeOffer } from '../../recharge/types';
import { PaymentGatewayStatus } from '../enums';
import type { CheckoutState } from '../state';

const {
  ACKNOWLEDGE_PROCESSING,
  ACKNOWLEDGE_SUCCESS,
  ACKNOWLEDGE_FAILURE,
  ACKNOWLEDGE_GATEWAY_FAILURE,
  PAYMENT_FAILURE,
} = PaymentGatewayStatus;

const paid: Partial<CheckoutState> = { rechargeStatus: ACKNOWLEDGE_SUCCESS };
const failed: Partial<CheckoutState> = { rechargeStatus: PAYMENT_FAILURE };
const failedForGood: Partial<CheckoutState> = { rechargeStatus: ACKNOWLEDGE_FAILURE };
const confirming: Partial<CheckoutState> = { rechargeStatus: ACKNOWLEDGE_PROCESSING };
/**
 * Has the same status as `confirming`. The flag alone makes the difference between a sheet that
 * stays and one that can be closed.
 */
const unsettled: Partial<CheckoutState> = { ...confirming, isUnsettled: true };

/**
 * `show` takes out the fields declared here. Whatever else is given travels as the route state of
 * the payment screen.
 */
interface Opening extends PaymentRouteState {
  entity?: string;
  /** The path of the screen under the sheet. */
  below?: string;
  data?: ComponentData;
}

/**
 * Taken from the hook at each render of `Sheet`, so that code outside the tree can move the router
 * and read it.
 */
let history: MemoryHistory;
function Sheet(state: Partial<CheckoutState>) {
  history = useHistory();
  return <PaymentSheet {...state} />;
}

function show(
  state: Partial<CheckoutState>,
  { entity, below = '/virtual-gifting/recharge', data, ...routeState }: Opening = {},
) {
  // A new store for each call, so that no screen values are carried from one case to the next.
  const store = createStore();
  // The `note` turns up again in the expected host calls, such as `PAYMENT_PENDING note`.
  const paymentData = { redirectionMetaData: 'note', commonBodyData: { entity } };
  store.set(baseComponentDataAtom, { paymentData, ...data });
  render(
    <Provider store={store}>
      <Router>
        <Sheet {...state} />
      </Router>
    </Provider>,
  );
  // Has to follow `render`, which sets `history`. `replace` turns the first entry into the screen
  // below and `push` lays the payment over it, so the trail starts with exactly two entries.
  act(() => {
    history.replace(below);
    history.push('/virtual-gifting/payment', routeState);
  });
}

/**
 * 'back' and 'beside' are reserved words for ways without a text. Anything else is looked up as
 * the exact text of a button, and a missing one fails the test.
 */
function press(what: string) {
  if (what === 'back') act(() => void pressHardwareBack());
  else if (what === 'beside') fireEvent.press(screen.getByTestId('bottomsheet-empty-area-tap'));
  else fireEvent.press(screen.getByText(what));
}

/** What the host was told of the payment, and the screens that the user is left with. */
const outcome = () => [
  ...host.calls
    .filter(({ name }) => /paymentCallback|onLiveSpotPaymentResult/.test(name))
    .map(({ name, args }) => [name, ...args.slice(0, 2)].join(' ')),
  history.entries
    .slice(0, history.index + 1)
    .map(({ pathname }) => pathname)
    .join(' > ') || 'closed',
];

beforeEach(() => startHost('android'));

/**
 * The trail that `outcome` gives while the sheet is still open; `BELOW` is the one after it has
 * gone. 'closed' stands for an empty trail, when `history.index` is -1 and no entry is left.
 */
const SHEET = '/virtual-gifting/recharge > /virtual-gifting/payment';
const BELOW = '/virtual-gifting/recharge';
const VIDEO = 'ZubiSpotPayment.paymentCallback';
const ROOM = 'LiveStream.paymentCallback';
const LIVE = 'LiveStream.onLiveSpotPaymentResult';
const inRoom = { liveStreamData: { liveStreamId: 'live-1' } };

// A row holds the state, the opening, the way out and the expected outcome. In the outcome the
// calls to the host come first and the trail is the last item, so a row with a single item also
// says that the host was told nothing.
test.each<[Partial<CheckoutState>, Opening, string, string[]]>([
  [failed, {}, 'beside', [BELOW]],
  [failed, {}, 'back', [`${VIDEO} PAYMENT_PENDING note`, BELOW]],
  [failedForGood, {}, 'Close', ['closed']],
  [confirming, {}, 'beside', [SHEET]],
  [confirming, {}, 'back', [SHEET]],
  [unsettled, {}, 'Close', [BELOW]],

  [paid, {}, 'Continue Gifting', ['/virtual-gifting/send']],
  [paid, { mode: 'FEED_VG' }, 'Continue Gifting', ['/feed-virtual-gifting/send']],
  // An offer that was found on a short video.
  [
    paid,
    { below: '/feed-virtual-gifting/send' },
    'Continue Gifting',
    ['/feed-virtual-gifting/send'],
  ],
  [paid, { mode: 'WALLET', data: inRoom }, 'Continue Gifting', ['/virtual-gifting/send']],
  [paid, { mode: 'WALLET' }, 'See past transactions', [`${BELOW} > /wallet/transaction-history`]],

  [paid, { mode: 'LIVE_REQUEST' }, 'Close', [`${ROOM} SUCCESS note`, 'closed']],
  [paid, { mode: 'LIVE_REQUEST' }, 'beside', [`${ROOM} SUCCESS note`, 'closed']],
  [paid, { mode: 'HOST_LED_GAMES' }, 'back', [`${ROOM} SUCCESS hostLedGames`, 'closed']],
  [failedForGood, { mode: 'LIVE_REQUEST' }, 'Close', [`${ROOM} FAILURE note`, 'closed']],
  [failedForGood, { mode: 'LIVE_REQUEST' }, 'beside', [BELOW]],

  [paid, { entity: 'SPOT' }, 'Continue', [`${VIDEO} PAYMENT_SUCCESS note`, 'closed']],
  [unsettled, { entity: 'SPOT' }, 'Go to Profile', [`${VIDEO} PAYMENT_PENDING note`, 'closed']],
  [failed, { entity: 'SPOT' }, 'beside', [SHEET]],

  [unsettled, { entity: 'LIVE_SPOT' }, 'Close', [`${LIVE} ACKNOWLEDGE_PROCESSING`, SHEET]],
  [paid, { entity: 'LIVE_SPOT' }, 'back', [`${LIVE} ACKNOWLEDGE_SUCCESS`, SHEET]],
  [failed, { entity: 'LIVE_SPOT' }, 'beside', [SHEET]],
])('%j, opened with %j: %s leads to %j', (state, opening, way, expected) => {
  show(state, opening);
  // The second tap of a quick thumb.
  const again = screen.queryByText(way);
  // The button was looked up before this press, because it may have left the screen by the time of
  // the second. 'back' and 'beside' are no button texts, so there `again` is null and the way is
  // taken once. The expected outcome is that of one press: a second call to the host or a second
  // step back would fail the row.
  press(way);
  if (again) fireEvent.press(again);
  expect(outcome()).toEqual(expected);
});

test('a host that can not close the promotion of a live stream leaves it to the sheet', () => {
  // Replaces the host that `beforeEach` has started. With that one, the same payment and press
  // tell the host ACKNOWLEDGE_SUCCESS and leave the sheet open.
  startHost('android', { older: true });
  show(paid, { entity: 'LIVE_SPOT' });
  press('back');
  expect(outcome()).toEqual([BELOW]);
});

test.each(['', 'SPOT', 'LIVE_SPOT', 'ZUBI_PREMIUM'])(
  'while nobody knows where the money is, "%s" offers a way out and no other payment',
  (entity) => {
    show(unsettled, { entity });
    expect(screen.getByText(/Processing/)).toBeOnTheScreen();
    expect(screen.queryByText(/Retry|Try Other/)).toBeNull();
    // `getByText` throws for several matches as well as for none, so exactly one of these buttons
    // must be there. For SPOT it is "Go to Profile".
    expect(screen.getByText(/^(Close|Go to Profile)$/)).toBeOnTheScreen();
  },
);

test('whoever has paid for a promotion reads nothing of coins', () => {
  show(paid, { entity: 'LIVE_SPOT' });
  expect(screen.getByText('Payment Successful')).toBeOnTheScreen();
  // `queryByText` gives null where `getByText` would throw, which is why it is used to prove
  // absence.
  expect(screen.queryByText(/coins/i)).toBeNull();
});

test.each([
  [PAYMENT_FAILURE, 'Payment Failed', 'Retry'],
  [ACKNOWLEDGE_GATEWAY_FAILURE, 'Payment Failed', 'Retry'],
  [ACKNOWLEDGE_FAILURE, 'Payment Processing', 'Close'],
  [ACKNOWLEDGE_SUCCESS, 'Payment Successful', 'Continue'],
])('a subscription in %s reads "%s" over "%s"', (rechargeStatus, heading, button) => {
  // Without a `sourceScreen` or a host's `data`, the page is chosen by the entity and the status
  // alone.
  show({ rechargeStatus }, { entity: 'ZUBI_PREMIUM' });
  expect(screen.getByText(heading)).toBeOnTheScreen();
  expect(screen.getByText(button)).toBeOnTheScreen();
});

describe('after the welcome pack', () => {
  // The gifting store is shared by the whole module, so each call writes `welcomePack` again, even
  // when there is no `congratsSection`. It does so before `show`, for the first render to find it.
  // The cast allows an offer with just these fields.
  const openPaid = (congratsSection?: CongratsSection, state?: Partial<CheckoutState>) => {
    const welcomePack = { creditAmount: 100, rewardValue: 80, congratsSection } as WelcomeOffer;
    useVgStore.setState({ welcomePack });
    show({ ...paid, ...state }, { sourceScreen: 'WELCOME_PACK' });
  };

  test('the server congratulates, and its button leads to the gifts alone', () => {
    openPaid({
      descriptionText: '_ coins',
      descriptionTextV2: '_ more',
      buttonMeta: { action: 'OPEN_GIFTING_BOTTOM_SHEET', text: 'Send a gift' },
    });
    // The `_` in the first text is filled with the `creditAmount` of 100.
    expect(screen.getByText('100 coins + \n10 more')).toBeOnTheScreen();
    press('Send a gift');
    // Both the recharge screen and the payment have gone from the trail, so going back from the
    // gifts can't reopen them.
    expect(outcome()).toEqual(['/virtual-gifting/send']);
  });

  test('nobody is congratulated on it who has found an older payment in its way', () => {
    // The flag makes `resultView` answer 'status', although the source is still WELCOME_PACK and
    // the payment has succeeded.
    openPaid({ descriptionText: '_ coins' }, { isForOtherPack: true });
    expect(screen.queryByText('100 coins')).toBeNull();
    expect(screen.getByText('Payment Successful')).toBeOnTheScreen();
  });

  test('a server without congratulations leaves the usual success', () => {
    // `resultView` doesn't look at the offer and still answers 'welcome pack', so that page itself
    // has to fall back to the usual texts.
    openPaid();
    expect(screen.getByText('Payment Successful')).toBeOnTheScreen();
  });

  test('a button that this app does not know gives way to one that leads on', () => {
    openPaid({ buttonMeta: { action: 'OPEN_MOON', text: 'To the moon' } });
    expect(screen.queryByText('To the moon')).toBeNull();
    expect(screen.getByText('Continue Gifting')).toBeOnTheScreen();
  });
});

test('where the host leaves no room beside the sheet, a failure can still be closed', () => {
  // This failure has no button that reads Close, so the label can only be that of the icon which
  // `PaymentTransactionStatus` adds when there is no area to tap.
  show(failed, { data: { shouldRemoveExtraTapableArea: true } });
  fireEvent.press(screen.getByLabelText('Close'));
  expect(outcome()).toEqual([BELOW]);
});

// The last row has an empty `errorDescription`, which `getMessage` treats like a missing one: the
// usual line for the status is shown.
test.each<[Partial<CheckoutState>, string]>([
  [{ ...paid, captureDetails: { message: '500 coins are yours' } }, '500 coins are yours'],
  [{ ...failed, errorDescription: 'Your bank has said no' }, 'Your bank has said no'],
  [
    { ...failed, errorDescription: '' },
    'Payment processing failed due to error at bank or wallet gateway',
  ],
])('%j says "%s"', (state, message) => {
  show(state);
  expect(screen.getByText(message)).toBeOnTheScreen();
});
