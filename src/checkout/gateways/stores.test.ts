/*
 * Plays purchases in the two app stores from the tap to the final status, against a simulated
 * server and host. openPayment gives a sheet, the host's startPurchaseFlowV2 is replaced by a
 * store that answers or fails as told, and start runs the payment. The tests then read the
 * payment's state, the questions sent to our server and the calls to the host. host.modules is
 * shared state, so the store has to be in place before start is called.
 */
import { network, traffic } from '../../../simulator/api/network';
import { host } from '../../../simulator/host/host';
import { later, logIn, type OpenPayment, openPayment } from '../../../simulator/host/openPayment';
import { eventsCache } from '../../app/analytics/EventsCache';
import { findOpenOrder } from '../openOrders';
import { PaymentsService } from '../service';
import { mustStay } from '../state';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const stores = { android: 'GPLAY', ios: 'APPST' } as const;
const platforms = ['android', 'ios'] as const;

/** The store answers with a text, or fails with a code. */
function answerWith(answer: unknown, code?: string) {
  // The code sits on the error itself, where readFailure looks for it. The message names the token
  // on purpose: a report that quoted the failure's own words would show it.
  const buy = jest.fn(async () => {
    if (code) throw Object.assign(new Error(`${code} of token-1`), { code });
    return answer;
  });
  host.modules.InAppBilling = { startPurchaseFlowV2: buy };
  return buy;
}

/**
 * JSON.stringify drops a key whose value is undefined, so without an argument the text has a token
 * and no status at all.
 */
const bought = (status?: string) => JSON.stringify({ purchaseToken: 'token-1', status });
const IN_DOUBT = 'ACKNOWLEDGE_PROCESSING';

// Each row has the platform, words for the title, the store's answer, its failure code and the
// status expected. Cutting three characters off the success leaves JSON that ends inside a string.
// readResult takes that for a pending purchase, as the money may be gone. An answer without a
// status is a success on Android but a failure on iOS.
test.each<[(typeof platforms)[number], string, unknown, string | undefined, string]>([
  ['android', 'a success', bought('SUCCESS'), undefined, 'ACKNOWLEDGE_SUCCESS'],
  ['android', 'an older host’s success', bought(), undefined, 'ACKNOWLEDGE_SUCCESS'],
  ['android', 'a pending purchase', bought('PENDING'), undefined, IN_DOUBT],
  ['android', 'a failure', bought('FAILURE'), undefined, 'PAYMENT_FAILURE'],
  ['android', 'a closed store', bought('CLOSED'), undefined, 'PAYMENT_FAILURE'],
  ['android', 'half a text', bought('SUCCESS').slice(0, -3), undefined, IN_DOUBT],
  ['android', 'nothing', undefined, undefined, 'PAYMENT_FAILURE'],
  ['android', 'an error of the host’s server', '', 'api_error', 'ACKNOWLEDGE_FAILURE'],
  ['android', 'an error of the store', '', 'billing_error', 'PAYMENT_FAILURE'],
  ['android', 'a cancel', '', 'user_cancelled', 'UNINITIATED'],
  ['ios', 'a success', bought('SUCCESS'), undefined, 'ACKNOWLEDGE_SUCCESS'],
  ['ios', 'no status', bought(), undefined, 'PAYMENT_FAILURE'],
  ['ios', 'a pending purchase', bought('PENDING'), undefined, IN_DOUBT],
  ['ios', 'half a text', bought('SUCCESS').slice(0, -3), undefined, IN_DOUBT],
  ['ios', 'nothing', undefined, undefined, 'PAYMENT_FAILURE'],
  ['ios', 'an error of the host’s server', '', 'api_error', 'ACKNOWLEDGE_FAILURE'],
  ['ios', 'a cancel', '', 'user_cancelled', 'UNINITIATED'],
])('the store on %s answers with %s', async (platform, _, answer, code, rechargeStatus) => {
  const sheet = openPayment({ platform });
  answerWith(answer, code);
  await sheet.start(stores[platform]);
  expect(sheet.payment()).toMatchObject({
    rechargeStatus,
    isUnsettled: rechargeStatus === IN_DOUBT,
  });
  const isPaid = rechargeStatus === 'ACKNOWLEDGE_SUCCESS';
  // Only a payment known to be successful is acknowledged, and just once. A purchase in doubt must
  // not be.
  expect(sheet.acknowledged).toHaveBeenCalledTimes(isPaid ? 1 : 0);
  // This checks both ways: the choice is cleared after a success and kept after everything else.
  expect(sheet.picked() === null).toBe(isPaid);
  // The host settles the purchase.
  expect(sheet.asked()).toEqual([]);
  expect(JSON.stringify(sheet.report.mock.calls)).not.toContain('token-1');
  const events = [host.argsOf('Analytics.trackEvent'), eventsCache.get()];
  if (!code) expect(JSON.stringify(events)).not.toContain('token-1');
});

describe.each(platforms)('on %s', (platform) => {
  const store = stores[platform];

  // Each case spoils the step before the store opens. An order without an id makes checkOrder
  // throw, and a lost answer leaves no order at all.
  test.each<[string, () => void]>([
    [
      'the order has no id',
      () => jest.spyOn(PaymentsService, 'initiateOrderV2').mockResolvedValue({ data: {} }),
    ],
    [
      'nobody answers',
      () => {
        network.condition = 'answer lost';
      },
    ],
    [
      'another user logs in',
      () =>
        jest.spyOn(PaymentsService, 'initiateOrderV2').mockImplementation(async () => {
          // The login happens while the order is being made, so the order that comes back belongs
          // to the user before. Paying for it now would mix up two accounts.
          logIn('ravi', platform);
          return { data: { orderId: 'order-of-asha' } };
        }),
    ],
  ])('the store stays closed when %s', async (_, happen) => {
    const sheet = openPayment({ platform });
    // The store would answer with a success, so a purchase that slipped through would show in the
    // status too.
    const buy = answerWith(bought('SUCCESS'));
    happen();
    await sheet.start(store);
    expect(buy).not.toHaveBeenCalled();
    expect(sheet.payment().rechargeStatus).toBe('PAYMENT_FAILURE');
  });

  test('the store has the word until it answers, or for half a minute', async () => {
    const sheet = openPayment({ platform });
    let answer = (_: string) => {};
    const buy = jest.fn(
      () =>
        new Promise((resolve) => {
          answer = resolve;
        }),
    );
    host.modules.InAppBilling = { startPurchaseFlowV2: buy };
    await sheet.start(store);
    // The first round runs right after the store has opened, the second 30 seconds later. By then
    // the user may leave, but cancelling, resetting or paying in another way must still change
    // nothing, as the store can yet take the money.
    for (const isPatient of [true, false]) {
      expect(mustStay(sheet.payment())).toBe(isPatient);
      sheet.payment().handleUserCancel('RZPCT');
      sheet.payment().handleReset();
      await sheet.start(store);
      await sheet.start('RZPCT');
      await later(30_000);
    }
    expect(buy).toHaveBeenCalledTimes(1);
    expect(sheet.payment()).toMatchObject({ isUnsettled: true, selectedPayment: store });
    // The answer comes a minute after the start and still decides the payment.
    answer(bought('SUCCESS'));
    await later();
    expect(sheet.payment().rechargeStatus).toBe('ACKNOWLEDGE_SUCCESS');
  });

  // In both cases the order arrives when the sheet no longer waits for it. Naming the order fails
  // then, and that must happen before the store opens.
  test.each<[string, (sheet: OpenPayment) => unknown]>([
    ['the phone was locked for long', () => later(30_000)],
    ['the host has closed the sheet', (sheet) => sheet.close()],
  ])('the store stays closed when %s before the order was made', async (_, wait) => {
    const sheet = openPayment({ platform });
    const buy = answerWith(bought('SUCCESS'));
    let makeOrder = () => {};
    jest.spyOn(PaymentsService, 'initiateOrderV2').mockReturnValue(
      new Promise((resolve) => {
        makeOrder = () => resolve({ data: { orderId: 'late-order' } });
      }),
    );
    // The order request hangs until makeOrder is called, so start returns here with no order
    // known.
    await sheet.start(store);
    // So the next run may sell, should this one end here.
    expect(findOpenOrder({ pack: sheet.payment().selectedRecharge })).toBeUndefined();
    await wait(sheet);
    makeOrder();
    await later();
    expect(buy).not.toHaveBeenCalled();
    expect(sheet.payment().isUnsettled).toBe(false);
  });

  test('a purchase that is cancelled after the sheet has closed leaves no other screen', async () => {
    const sheet = openPayment({ platform, numberOfPaymentOptions: 1 });
    let cancel = (_: unknown) => {};
    host.modules.InAppBilling = {
      startPurchaseFlowV2: () =>
        new Promise((_, reject) => {
          cancel = reject;
        }),
    };
    await sheet.start(store);
    sheet.close();
    // A plain object with a code is enough for readFailure. It arrives after the close, when
    // closing a screen would hit whichever one is shown by then.
    cancel({ code: 'user_cancelled', message: '' });
    await later();
    expect(host.argsOf('Launcher.closeScreen')).toEqual([]);
  });
});

test('the coins of a purchase arrive once', async () => {
  const sheet = openPayment();
  await sheet.start('GPLAY');
  // The second start follows a finished purchase. The pack holds 500 coins, so paying out twice
  // would show as 1000.
  await sheet.start('GPLAY');
  expect(sheet.coins()).toBe(500);
});

test('an older host buys without an order of ours on Android, and with an older one on iOS', async () => {
  const play = openPayment({ appVersion: '590' });
  await play.start('GPLAY');
  // The second argument is made up on the phone from the time. It can be compared exactly because
  // the fake timers hold Date.now() still.
  expect(host.argsOf('InAppBilling.startPurchaseFlowV2')).toEqual([
    ['coins-500.gplay', `1001_${Date.now()}`],
  ]);

  const paymentData = { commonBodyData: { entity: 'COINS' } };
  const apple = openPayment({
    platform: 'ios',
    appVersion: '590',
    isWelcomePack: true,
    paymentData,
  });
  await apple.start('APPST');
  // The entity comes from commonBodyData, and the boolean isWelcomePack travels as the text
  // 'true', like any value in a query.
  expect(traffic.find(({ path }) => path.endsWith('/init-purchase'))?.query).toEqual({
    productId: 'coins-500.appst',
    entity: 'COINS',
    isWelcomePack: 'true',
  });
  expect(apple.payment().rechargeStatus).toBe('ACKNOWLEDGE_SUCCESS');
});
