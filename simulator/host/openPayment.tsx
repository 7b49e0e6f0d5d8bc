/*
 * Runs the usePayment hook for unit tests and returns handles to steer and observe it. openPayment
 * resets stores, servers and host, then mounts through openNextPayment, which leaves those alone
 * but gives the sheet its own jotai store and router. The handles play the other parties, with
 * `say` for the checkout page and `pay` for the bank, and read results from the purse, the traffic
 * and the spies. Trips out of the app reach the code through AppState listeners caught in a set
 * that all sheets share.
 */
import { act, renderHook } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import type { ReactNode } from 'react';
import { AppState, DeviceEventEmitter } from 'react-native';
import type { PaymentData } from '../../src/app/componentData';
import { useDoubtStore } from '../../src/app/doubts';
import { ErrorHandler } from '../../src/app/errors/ErrorHandler';
import { PAYMENT_ACKNOWLEDGE_SUCCESS_EVENT } from '../../src/app/host/hostEvents';
import { onReturnToApp } from '../../src/app/host/onReturnToApp';
import { createLocation } from '../../src/app/router/history';
import { Router, useHistory } from '../../src/app/router/Router';
import { baseComponentDataAtom } from '../../src/app/screenValues';
import type { UserData } from '../../src/app/user/types';
import { useUserStore } from '../../src/app/user/userStore';
import { askAboutPayments } from '../../src/checkout/askAboutPayments';
import { useOpenOrderStore } from '../../src/checkout/openOrders';
import type { CheckoutPageMessage } from '../../src/checkout/types';
import { type PaymentOptions, usePayment } from '../../src/checkout/usePayment';
import type { Gateway } from '../../src/recharge/paymentMethods';
import { selectedRechargeAtom } from '../../src/recharge/values';
import { startServers } from '../api/adapter';
import { bank } from '../api/bank';
import { purses } from '../api/gifting';
import { traffic } from '../api/network';
import { orders } from '../api/payments';
import type { HostSettings } from './SimulatedHost';
import { startHost } from './startHost';
import { type Platform, type UserName, users } from './users';

const pack = {
  optionId: 'coins-500',
  virtualAmount: 500,
  amount: 499,
  googlePlayProductId: 'coins-500.gplay',
  appleStoreProductId: 'coins-500.appst',
};

const VERSIONS = { android: '230100', ios: '230010000' };

/**
 * Fills the module's user store only; the `user` of the simulated host is not touched. The version
 * defaults to the one listed for the platform.
 */
export function logIn(
  name: UserName,
  platform: Platform = 'android',
  appVersion = VERSIONS[platform],
) {
  const { userId, sessionToken: secret } = users[name];
  act(() =>
    useUserStore
      .getState()
      .setUserData({ userId, secret, appVersion, isLoggedIn: true } as UserData),
  );
}

const appStates = new Set<(state: 'active' | 'background') => void>();

/** The user leaves the app, and is back after some time. */
export async function visitAnotherApp(milliseconds = 0) {
  // The time passes while the app is in the background: visitAnotherApp(5000) sends 'background',
  // advances 5 seconds, then sends 'active'. The final advance by 0 lets promises started by the
  // return go on.
  for (const state of ['background', 'active'] as const) {
    act(() => {
      // Goes over a copy, since listeners may come or go while they are being called.
      for (const hear of [...appStates]) hear(state);
    });
    await later(state === 'active' ? 0 : milliseconds);
  }
}

/**
 * Needs jest's fake timers. Even 0 milliseconds is of use, as the async variant lets pending
 * promises run.
 */
export const later = (milliseconds = 0) =>
  act(() => jest.advanceTimersByTimeAsync(milliseconds) as unknown as Promise<void>);

export interface PaymentSettings extends Partial<PaymentOptions>, Partial<HostSettings> {
  appVersion?: string;
  /** Whether the user has picked one. */
  hasPack?: boolean;
  paymentData?: PaymentData;
}

/**
 * For unit tests with a stopped clock: a payment sheet without its views, on a fresh phone and over
 * fresh servers.
 */
export function openPayment(settings: PaymentSettings = {}) {
  const { platform = 'android', purchase = 'SUCCESS', appVersion } = settings;
  // The set outlives a test, so listeners of earlier sheets would otherwise hear this test's trips
  // as well.
  appStates.clear();
  useDoubtStore.setState({ byUser: {} });
  useOpenOrderStore.setState({ orders: [] });
  startServers();
  startHost(platform, { purchase });
  logIn('asha', platform, appVersion);
  const sheet = openNextPayment(settings);
  // Comes after openNextPayment, which puts the AppState spy in place: a listener added before
  // that would not be among those that visitAnotherApp calls.
  onReturnToApp(askAboutPayments);
  return sheet;
}

/** The same on a phone and servers that go on. */
export function openNextPayment({ paymentData, hasPack = true, ...options }: PaymentSettings = {}) {
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    appStates.add(listener as never);
    return { remove: () => appStates.delete(listener as never) } as never;
  });
  const report = jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation();
  // If the method is spied on already, jest hands back the same spy with its earlier calls, which
  // would count against this sheet.
  report.mockClear();
  const acknowledged = jest.fn();
  // The emitter is global. Once a next payment opens, the `acknowledged` of the sheet before it
  // hears nothing more.
  DeviceEventEmitter.removeAllListeners(PAYMENT_ACKNOWLEDGE_SUCCESS_EVENT);
  DeviceEventEmitter.addListener(PAYMENT_ACKNOWLEDGE_SUCCESS_EVENT, acknowledged);

  const store = createStore();
  // Both values are set before the hook mounts, so that its first render sees them.
  store.set(baseComponentDataAtom, { paymentData });
  store.set(selectedRechargeAtom, hasPack ? pack : null);
  const coinsBefore = purses.asha.DORUZ;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <Router first={createLocation('/below')}>{children}</Router>
    </Provider>
  );
  const { result, unmount } = renderHook(
    () => ({ ...usePayment({ numberOfPaymentOptions: 2, ...options }), history: useHistory() }),
    { wrapper },
  );
  // Pushed on top of '/below', so that leaving the payment has a page to return to, which `path`
  // then shows.
  act(() => result.current.history.push('/virtual-gifting/payment?referrer=tray'));

  return {
    // A function, because each render replaces result.current; a value kept from earlier would
    // have outdated state.
    payment: () => result.current,
    path: () => result.current.history.location.pathname,
    start: (gateway: Gateway) => act(async () => result.current.start(gateway)),
    /** The checkout page speaks. */
    say: (status: string, postMessageData?: CheckoutPageMessage['postMessageData']) =>
      act(async () => result.current.onWebviewAction({ status, postMessageData }, 'RZPCT')),
    close: unmount,
    report,
    acknowledged,
    picked: () => store.get(selectedRechargeAtom),
    /** The user has left the payment, and the packs below were loaded anew. */
    refreshPick: () => store.set(selectedRechargeAtom, { ...pack }),
    // Counts only what came in since this sheet opened: a purse that went from 1200 to 1700 gives
    // 500.
    coins: () => purses.asha.DORUZ - coinsBefore,
    pay: (order: string) => bank.paid.push(order),
    /** What our server was asked about each order. */
    asked: () => traffic.filter(({ path }) => /\/(process|authenticate)$/.test(path)),
  };
}

export type OpenPayment = ReturnType<typeof openPayment>;

/**
 * Never reset, so orders made within one test file keep distinct ids: page-order-1, page-order-2
 * and so on.
 */
let lastOrder = 0;

/** The checkout page has made an order, and the bank has the money for it. Yields the order's id. */
export async function orderOnPage({ start, say, pay }: OpenPayment, isPaid = true) {
  const transactionId = `page-order-${++lastOrder}`;
  // The order is on the server, and paid if it is to be, before the page announces it, so that a
  // question from the module finds it. With `isPaid` false the server knows an order that the bank
  // has no money for.
  orders[transactionId] = { owner: 'asha', coins: 500, isCredited: false, asked: 0 };
  if (isPaid) pay(transactionId);
  await start('RZPCT');
  await say('CREATE_ORDER', { transactionId, orderId: `gateway-${transactionId}` });
  return transactionId;
}
