/*
 * Plays the part of a web page for the checkout component: a mocked web view takes its props, the
 * tests fire the web view's events on it, and then look at what was posted to the page or which
 * payment callback ran. `openPage` comes first in each test, `load` and `startLoading` move the
 * page between addresses, and `say` sends a message as a page would. The mocks are shared by the
 * whole file, so their calls are cleared before each test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import settings from '../../../settings.json';
import { settle } from '../../../simulator/host/openScreen';
import { startHost } from '../../../simulator/host/startHost';
import { users } from '../../../simulator/host/users';
import { pressHardwareBack } from '../../../simulator/native/backHandler';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import type { RechargeOption } from '../../app/rechargeOption';
import { Router } from '../../app/router/Router';
import type { Gateway } from '../../recharge/paymentMethods';
import type { Payment } from '../Payment';
import { UNPAID } from '../state';
import { PaymentWebview } from './PaymentWebview';

/**
 * Jest lifts `jest.mock` above the other code and lets its factory refer to an outside variable
 * only if the name starts with `mock`.
 */
const mockWebView = { postMessage: jest.fn(), goBack: jest.fn() };

jest.mock('react-native-webview', () => {
  // Required in here, as the lifted factory can't use the file's imports.
  const { createElement, useImperativeHandle } = require('react');
  const { View } = require('react-native');
  const WebView = ({ ref, ...props }: { ref: React.Ref<object> }) => {
    // Whatever the component calls through its ref lands in the mock's two functions.
    useImperativeHandle(ref, () => mockWebView);
    // A plain view keeps the handlers as props, where `fireEvent` finds them by the test id.
    return createElement(View, { ...props, testID: 'page' });
  };
  return { __esModule: true, default: WebView };
});

const OURS = `${settings.environments.production.paymentUrl}?`;
const BANK = 'https://bank.example.com/otp';

const handleUserCancel = jest.fn();
const onWebviewAction = jest.fn();

/**
 * The offer for RZPCT adds its 50 to the 500 coins, which makes the 550 expected in the handshake.
 * The general offer of 10 must not be taken instead.
 */
const pack: RechargeOption = {
  optionId: 'coins-500',
  virtualAmount: 500,
  amount: 499,
  razorPayProductId: 'coins-500.rzpay',
  extraVirtualAmountOffer: { extraVirtualAmount: 10 },
  paymentGatewayOffer: [
    { gatewayName: 'RZPCT', extraVirtualAmountOffer: { extraVirtualAmount: 50 } },
  ],
};

function openPage(platform: 'android' | 'ios' = 'android', selectedPayment: Gateway = 'RZPCT') {
  startHost(platform);
  const payment: Payment = {
    ...UNPAID,
    selectedPayment,
    selectedRecharge: pack,
    start: jest.fn(),
    handleRetry: jest.fn(),
    handleReset: jest.fn(),
    handleUserCancel,
    onWebviewAction,
    getEventData: () => ({ eventId: 785 }),
  };
  render(
    <Router>
      <PaymentWebview payment={payment} referrerSource="livestream" />
    </Router>,
  );
}

const tell = (event: string, nativeEvent: object) =>
  fireEvent(screen.getByTestId('page'), event, { nativeEvent });

/**
 * `url` is the address the message claims to come from. It needn't be the one loaded last, and
 * some tests rely on that.
 */
const say = (status: string, postMessageData?: object, url = OURS) =>
  tell('message', { url, data: JSON.stringify({ status, postMessageData }) });

/**
 * Without a `loadEnd` the page stays under way, like one that hangs.
 */
function startLoading(url: string, canGoBack = false) {
  tell('loadStart', { url });
  fireEvent(screen.getByTestId('page'), 'navigationStateChange', { url, canGoBack });
}

function load(url: string, canGoBack = false) {
  startLoading(url, canGoBack);
  tell('loadEnd', { url });
}

const pressBack = () => act(pressHardwareBack);

/** What the page has been told. */
const posted = () => mockWebView.postMessage.mock.calls.map(([text]) => JSON.parse(text));

// This forgets the calls but keeps mocked implementations.
beforeEach(() => jest.clearAllMocks());

test('our page learns who pays what, and the price of its own way to pay', async () => {
  openPage();
  load(OURS);
  // In small letters here and in capitals further down: both must be understood.
  say('handshake', { timestamp: 7 });
  // The reply is put together asynchronously, so nothing has been posted before this.
  await settle();
  expect(posted()).toEqual([
    expect.objectContaining({
      headers: expect.objectContaining({ 'X-QUARLO-SECRET': 'simulated-session-of-asha' }),
      timestamp: 7,
      amount: 499,
      amountDenomination: 'PAISA',
      finalCoinsAmount: 550,
      productId: 'coins-500.rzpay',
      availableApps: ['com.phonepe.app', 'net.one97.paytm'],
      eventData: { eventId: 785 },
    }),
  ]);
});

test('nobody learns the credentials who has taken the place of the page that asked', async () => {
  openPage();
  load(OURS);
  say('HANDSHAKE', { timestamp: 7 });
  // The bank's page comes after the question but before the reply, which must then be dropped.
  // Settling first would let the reply out and test nothing.
  load(BANK);
  await settle();
  expect(posted()).toEqual([]);
});

test("a bank's page settles no payment", () => {
  openPage();
  load(BANK);
  say('WALLET_SUCCESS', { status: 'SUCCESS' }, BANK);
  expect(onWebviewAction).not.toHaveBeenCalled();
  // The bank's page is still the one loaded: the address in the message decides who is speaking.
  say('WALLET_SUCCESS', { status: 'SUCCESS' });
  expect(onWebviewAction).toHaveBeenCalledTimes(1);
});

test('without an app for its link the page offers its own choice again', () => {
  openPage();
  say('UPI_INTENT', { url: 'upi://pay' });
  const [message, gateway] = onWebviewAction.mock.lastCall;
  expect([message.postMessageData.url, gateway]).toEqual(['upi://pay', 'RZPCT']);
  // JSON can't carry a function, so the component itself has added this one to the message for
  // whoever handles it.
  message.postMessageData.showBottomSheet();
  expect(posted()).toEqual([{ type: 'BOTTOMSHEET_OPEN' }]);
});

test('back closes what is open in the page, then goes a page back, then ends the payment', async () => {
  openPage();
  load(OURS, true);
  // While the page blocks the button, a press is passed on to it as `MODAL_CLOSE`, although there
  // is a page to go back to.
  say('CAN_GO_BACK', { canGoBack: true, blockBackButton: true });
  pressBack();
  // The page answers between two quick taps, which are one press.
  say('CAN_GO_BACK', { canGoBack: true });
  // The block is gone by now, so if this tap counted it would call `goBack`.
  pressBack();
  expect(posted()).toEqual([{ type: 'MODAL_CLOSE' }]);
  expect(mockWebView.goBack).not.toHaveBeenCalled();

  // Long enough for the next press to count as a new one.
  await settle(350);
  pressBack();
  expect(mockWebView.goBack).toHaveBeenCalledTimes(1);
  // Loaded with `canGoBack` false, so the next press has no page left to return to and ends the
  // payment.
  load(OURS);
  await settle(350);
  expect(handleUserCancel).not.toHaveBeenCalled();
  pressBack();
  // A double tap must not cancel twice.
  pressBack();
  expect(handleUserCancel.mock.calls).toEqual([['RZPCT']]);
});

// Each case starts with our page blocking the button, then something happens that leaves nobody to
// answer `MODAL_CLOSE`. One press must then cancel, or the buyer would be stuck.
test.each([
  ['has led on to a bank', () => startLoading(BANK)],
  [
    'leads on to a bank, whatever it still says',
    () => {
      startLoading(BANK);
      // Sent under our address while the bank's page is loading: a late message must not bring the
      // block back.
      say('CAN_GO_BACK', { blockBackButton: true });
    },
  ],
  ['does not load', () => tell('error', { code: -6 })],
  ['was ended by an iPhone', () => tell('contentProcessDidTerminate', {})],
  ['has crashed on Android', () => tell('renderProcessGone', { didCrash: true })],
])('a page that holds the back button back lets it go once it %s', (_, happen) => {
  jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation();
  openPage();
  load(OURS);
  say('CAN_GO_BACK', { blockBackButton: true });
  happen();
  pressBack();
  expect(handleUserCancel).toHaveBeenCalledTimes(1);
});

// Our page counts as having a way out only once it has spoken, since a loaded address alone
// doesn't prove that its script runs. Leaving for another address takes that back at once, before
// the new page has loaded.
test('an iPhone, which has no back button, gets a way out wherever our page gives none', () => {
  openPage('ios');
  const wayOut = () => screen.queryByLabelText('Close');
  const seen: [string, boolean][] = [];
  const look = (when: string) => seen.push([when, wayOut() !== null]);

  look('nothing has come yet');
  load(OURS);
  look('our page, or an error page of our server, without a script');
  say('HANDSHAKE');
  look('our page');
  startLoading(BANK);
  // A late message from our page must not hide the button while the bank's is loading.
  say('EVENT');
  look('a bank that hangs');
  load(BANK);
  look("a bank's page");
  expect(seen).toEqual([
    ['nothing has come yet', true],
    ['our page, or an error page of our server, without a script', true],
    ['our page', false],
    ['a bank that hangs', true],
    ["a bank's page", true],
  ]);
  // The last look found the button, so the cast away from null holds.
  fireEvent.press(wayOut() as NonNullable<ReturnType<typeof wayOut>>);
  expect(handleUserCancel).toHaveBeenCalledTimes(1);
});

test("a page that doesn't load is reported without its address, which names the user", () => {
  const report = jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation();
  openPage('android', 'RZPAY');
  // The address carries the phone number, as the gateway's page gets it in its query.
  tell('error', { url: `${OURS}contact=${users.asha.phoneWithCountry}`, code: -6 });
  // Whole calls are compared, so the address would be noticed as a further argument, too.
  expect(report.mock.calls).toEqual([['Checkout page did not load: -6']]);
});
