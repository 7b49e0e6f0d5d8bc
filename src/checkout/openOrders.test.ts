/*
 * Plays payments whose outcome is unknown when a sheet closes or a run ends, against a simulated
 * server, bank and host. Most tests get an order from the checkout page, leave it open, and then
 * ask about it directly, through a new sheet or by coming back from another app. The list of paid
 * orders and the state of the network decide what the answer can be, and fake timers let minutes
 * pass at once. Together the tests hold two rules: an order in doubt holds back a second sale for
 * a limited time, and its success is told once.
 */
import { act } from '@testing-library/react-native';
import { bank } from '../../simulator/api/bank';
import { network, traffic } from '../../simulator/api/network';
import { orders } from '../../simulator/api/payments';
import { answer } from '../../simulator/api/server';
import { host } from '../../simulator/host/host';
import {
  later,
  logIn,
  openNextPayment,
  openPayment,
  orderOnPage,
  type PaymentSettings,
  visitAnotherApp,
} from '../../simulator/host/openPayment';
import { users } from '../../simulator/host/users';
import { beginPurchase, isPaymentPending, setMayBePaid } from '../premium/pendingPayment';
import { askAboutOrders } from './askAboutOrders';
import { inUpiApp } from './gateways/inUpiApp';
import type { Purchase } from './gateways/Purchase';
import { endOpenOrder, keepOpenOrder } from './openOrders';
import { PaymentsService } from './service';
import { mayBePaid, showsPage } from './state';

const MINUTE = 60_000;
/**
 * The state of a sheet that sells nothing yet, because an earlier order may have been paid.
 */
const IN_DOUBT = { rechargeStatus: 'ACKNOWLEDGE_PROCESSING', isUnsettled: true };

/** The user has gone to a UPI app, mostly paid there, and the next run knows nothing of it. */
async function endBehindUpiApp(isPaid = true, settings: PaymentSettings = {}) {
  const sheet = openPayment(settings);
  const transactionId = await orderOnPage(sheet, isPaid);
  const packageName = 'com.phonepe.app';
  await sheet.say('UPI_INTENT', { url: 'upi://pay', packageName, transactionId });
  sheet.close();
  // What the module remembers outlives a closed sheet but would not outlive the run, so it is
  // emptied by hand.
  inUpiApp.clear();
  return transactionId;
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('who logs out and in again finds their order, and others may pay meanwhile', async () => {
  const sheet = openPayment();
  await orderOnPage(sheet);
  // The payment is reported, but the app doesn't hear the answer, so the order is still open when
  // the sheet closes.
  network.condition = 'answer lost';
  await sheet.say('SUCCESS', { razorpay_payment_id: 'payment-1' });
  sheet.close();

  logIn('ravi');
  const others = openNextPayment();
  await later(2 * MINUTE);
  // Asha's open order must not block Ravi, even after two minutes in which it could have been
  // asked about.
  expect(others.payment()).toMatchObject({ rechargeStatus: 'UNINITIATED' });
  others.close();

  logIn('asha');
  const again = openNextPayment();
  await again.start('GPLAY');
  expect(again.payment()).toMatchObject(IN_DOUBT);
  // The start was held back before it reached the store, so no second purchase has begun.
  expect(host.argsOf('InAppBilling.startPurchaseFlowV2')).toEqual([]);
  again.close();

  // Whoever comes back wants to know now.
  network.condition = 'good';
  const last = openNextPayment();
  await later();
  expect(last.payment()).toMatchObject({ rechargeStatus: 'ACKNOWLEDGE_SUCCESS' });
  expect(last.acknowledged).toHaveBeenCalledTimes(1);
  last.close();
  // The success was read in the sheet before, so this one is free to sell.
  expect(openNextPayment().payment()).toMatchObject({ rechargeStatus: 'UNINITIATED' });
});

test.each([
  [true, 'ACKNOWLEDGE_SUCCESS'],
  [false, 'UNINITIATED'],
])('our app has ended while the user was in a UPI app, paid %s', async (isPaid, rechargeStatus) => {
  const sheet = openPayment();
  const transactionId = await orderOnPage(sheet, isPaid);
  const packageName = 'com.phonepe.app';
  await sheet.say('UPI_INTENT', { url: 'upi://pay', packageName, transactionId });
  sheet.close();

  const next = openNextPayment();
  expect(next.payment()).toMatchObject(IN_DOUBT);
  await later();
  expect(next.payment()).toMatchObject({ rechargeStatus, isUnsettled: false });
  // The page has reported no success here. The question is built from what it said on the way out:
  // the UPI app's package.
  expect(next.asked()).toMatchObject([{ sent: { gateway: 'SETU', packageName } }]);
});

describe('who looks in before paying in the UPI app', () => {
  const answerAfterwards = () => {
    // Taken before the spy replaces it, or the mock would call itself.
    const capture = PaymentsService.captureOrderV2;
    jest.spyOn(PaymentsService, 'captureOrderV2').mockImplementationOnce(async (...order) => {
      // The server answers at once and only the delivery waits three seconds. A payment made in
      // between is therefore missing from this answer.
      const answer = await capture(...order);
      await new Promise((resolve) => setTimeout(resolve, 3000));
      return answer;
    });
  };

  test('is sold nothing twice on the way back, however slow the answer', async () => {
    const order = await endBehindUpiApp(false);
    askAboutOrders();
    await later();
    bank.paid.push(order);
    answerAfterwards();
    askAboutOrders();
    const next = openNextPayment();
    // The first answer said unpaid, but a second question is on its way. The sheet has to wait for
    // it instead of trusting the older answer.
    expect(next.payment()).toMatchObject(IN_DOUBT);
    await later(3000);
    expect(next.payment()).toMatchObject({ rechargeStatus: 'ACKNOWLEDGE_SUCCESS' });
  });

  test('may have paid while the first answer was on its way', async () => {
    const order = await endBehindUpiApp(false);
    answerAfterwards();
    const next = openNextPayment();
    await later(1000);
    // Paid after the server has given the slow answer, which will still say unpaid. It must not be
    // the last word.
    bank.paid.push(order);
    await visitAnotherApp(1000);
    await later(1000);
    expect(next.payment()).toMatchObject({ rechargeStatus: 'ACKNOWLEDGE_SUCCESS' });
  });

  test('reads of no failure while the order is asked about again', async () => {
    const sheet = openPayment();
    const transactionId = await orderOnPage(sheet, false);
    const packageName = 'com.phonepe.app';
    await sheet.say('UPI_INTENT', { url: 'upi://pay', packageName, transactionId });
    await act(async () => host.answer('Cancel'));
    expect(sheet.payment()).toMatchObject({ rechargeStatus: 'ACKNOWLEDGE_GATEWAY_FAILURE' });

    const look = async () => {
      answerAfterwards();
      // The sheet is open and changes as soon as the question is asked, before any answer. The
      // check below relies on that and doesn't wait.
      act(askAboutOrders);
      expect(sheet.payment()).toMatchObject({ rechargeStatus: 'ACKNOWLEDGE_PROCESSING' });
      await later(3000);
      return sheet.payment().rechargeStatus;
    };
    // Still unpaid, so the failure comes back once the answer is there. The second look finds the
    // money.
    expect(await look()).toBe('ACKNOWLEDGE_GATEWAY_FAILURE');
    bank.paid.push(transactionId);
    expect(await look()).toBe('ACKNOWLEDGE_SUCCESS');
  });

  /** Nobody has paid there, and the checkout page is about to name the same order again. */
  async function openPageAgain() {
    const order = await endBehindUpiApp(false);
    const sheet = openNextPayment();
    // Lets the unpaid answer arrive. Until then the sheet is in doubt and would not start a
    // payment.
    await later();
    await sheet.start('RZPCT');
    return { order, sheet };
  }

  test.each([
    ['asked about it', 'before'],
    ['the answer comes', 'after'],
  ])('and tries a card for the same order instead stays there when %s', async (_, namesOrder) => {
    const { order, sheet } = await openPageAgain();
    const nameOrder = () => sheet.say('CREATE_ORDER', { transactionId: order });
    if (namesOrder === 'before') await nameOrder();
    else answerAfterwards();
    askAboutOrders();
    // One second into the three that the slow answer takes, so in the second case the order is
    // named between the question and its answer.
    await later(1000);
    if (namesOrder === 'after') await nameOrder();
    await later(3000);
    // An unpaid answer about the UPI app says nothing about the card, so the page stays open.
    expect(showsPage(sheet.payment())).toBe(true);

    // The UPI app has brought the money after all, and nobody should pay by card, too.
    bank.paid.push(order);
    await sheet.say('CLOSED');
    expect(sheet.payment()).toMatchObject({ rechargeStatus: 'ACKNOWLEDGE_SUCCESS' });
  });

  test('and pays there while the card page is open reads of it on the way back', async () => {
    const { order, sheet } = await openPageAgain();
    await sheet.say('CREATE_ORDER', { transactionId: order });
    network.condition = 'offline';
    await visitAnotherApp(1000);
    await later(1000);
    // A question that fails for lack of a network must not take the card page away either.
    expect(showsPage(sheet.payment())).toBe(true);

    network.condition = 'good';
    bank.paid.push(order);
    await visitAnotherApp(1000);
    expect(sheet.payment()).toMatchObject({ rechargeStatus: 'ACKNOWLEDGE_SUCCESS' });
  });

  test.each([
    ['on the page', 'before'],
    ['just as the page closes', 'after'],
  ])('and pays the same order by card %s has the card charged', async (_, asksWhen) => {
    const { order, sheet } = await openPageAgain();
    answerAfterwards();
    if (asksWhen === 'before') askAboutOrders();
    await sheet.say('CREATE_ORDER', { transactionId: order });
    // Closing the page asks, too.
    if (asksWhen === 'after') await sheet.say('CLOSED');
    await sheet.say('SUCCESS', { razorpay_payment_id: 'payment-1' });
    // Paid only after the card's success was reported, so the slow answer about the UPI app still
    // says unpaid and must not end the payment.
    bank.paid.push(order);
    await later(3000);
    // The last request carries the card's payment id, although the question about the UPI app was
    // still under way when the card succeeded.
    expect(sheet.asked().at(-1)).toMatchObject({ sent: { paymentId: 'payment-1' } });
    expect(sheet.payment()).toMatchObject({ rechargeStatus: 'ACKNOWLEDGE_SUCCESS' });
  });

  test('and closes the page pays for nothing else while nobody can tell', async () => {
    const { order, sheet } = await openPageAgain();
    network.condition = 'offline';
    askAboutOrders();
    await later();
    await sheet.say('CREATE_ORDER', { transactionId: order });
    await sheet.say('CLOSED');
    await later();
    // The page is closed without a card payment, but the order may have been paid in the UPI app.
    // The sheet stays in doubt instead of offering the choice again.
    expect(sheet.payment()).toMatchObject(IN_DOUBT);
  });

  test('and pays there after a card was declined for the same order still gets it', async () => {
    const { order, sheet } = await openPageAgain();
    await sheet.say('CREATE_ORDER', { transactionId: order });
    await sheet.say('FAILURE', { error_description: 'Declined' });
    bank.paid.push(order);
    act(askAboutOrders);
    await later();
    // The declined card doesn't end the older way to pay the same order: the question goes out for
    // the UPI app again.
    expect(sheet.asked().at(-1)).toMatchObject({ sent: { gateway: 'SETU' } });
    expect(sheet.payment()).toMatchObject({ rechargeStatus: 'ACKNOWLEDGE_SUCCESS' });
  });

  test.each([
    ['has failed', 'before'],
    ['is about to fail', 'after'],
  ])('hears of it in a sheet whose own order %s', async (_, failsWhen) => {
    const order = await endBehindUpiApp(false);
    askAboutOrders();
    await later();
    const next = openNextPayment();
    await orderOnPage(next, false);
    const fail = () => next.say('FAILURE', { error_description: 'Declined' });
    if (failsWhen === 'before') await fail();
    bank.paid.push(order);
    askAboutOrders();
    await later();
    // Here the sheet's own failure arrives after the success of the older order and must not cover
    // it.
    if (failsWhen === 'after') await fail();
    expect(next.payment()).toMatchObject({ rechargeStatus: 'ACKNOWLEDGE_SUCCESS' });
    next.close();
    expect(openNextPayment().payment()).toMatchObject({ rechargeStatus: 'UNINITIATED' });
  });

  test('and never pays is asked about for ten minutes, and once more', async () => {
    await endBehindUpiApp(false);
    // Drops the requests made so far, so that only the loop is counted.
    traffic.length = 0;
    // Added up, the questions come after 1, 9, 11, 12 and 13 minutes. The first two fall within
    // ten minutes, the one at 11 is the last, and the other two send nothing: three requests in
    // all.
    for (const minutes of [1, 8, 2, 1, 1]) {
      await later(minutes * MINUTE);
      askAboutOrders();
      await later();
    }
    expect(traffic.filter(({ path }) => path.endsWith('/process'))).toHaveLength(3);
  });

  test('may be sold no other plan until it is known, but no longer than ten minutes', async () => {
    openPayment().close();
    beginPurchase('plan-1', {});
    const purchase = {
      userId: users.asha.userId,
      pack: null,
      commonBodyData: { entity: 'ZUBI_PREMIUM', entityId: 'plan-1' },
    } as Partial<Purchase> as Purchase;
    orders.late = { owner: 'asha', coins: 0, isCredited: false, asked: 0 };
    const confirmation = { result: {}, method: 'RZPCT', failureText: '', collects: false };
    keepOpenOrder(purchase, 'late', confirmation);
    askAboutOrders();
    await later();
    // An unpaid answer frees the plan, although the order itself is kept and asked about again.
    expect(isPaymentPending()).toBe(false);

    await later(9 * MINUTE);
    network.condition = 'offline';
    askAboutOrders();
    await later();
    // Nine minutes in, the question gets no answer, so the earlier unpaid one no longer counts and
    // the plan is blocked again. One minute later the ten are over and it is free without any
    // answer.
    expect(isPaymentPending()).toBe(true);
    await later(MINUTE);
    expect(isPaymentPending()).toBe(false);
  });
});

test('a sheet hears the answer to a question that was asked without one', async () => {
  await endBehindUpiApp();
  network.condition = 'answer lost';
  askAboutOrders();
  await later();
  const next = openNextPayment();
  // The question was asked with no sheet open and its answer got lost. The sheet starts in doubt
  // and gets the result within a minute, without a new question from the test.
  expect(next.payment()).toMatchObject(IN_DOUBT);
  network.condition = 'good';
  await later(MINUTE);
  expect(next.payment()).toMatchObject({ rechargeStatus: 'ACKNOWLEDGE_SUCCESS' });
  expect(next.acknowledged).toHaveBeenCalledTimes(1);
  expect(next.picked()).toBeNull();
});

test('what was paid after the sheet had closed is told by the next one, not sold again', async () => {
  const rechargeOption = { optionId: 'spot', virtualAmount: 0, amount: 199 };
  const commonBodyData = { entity: 'SPOT', entityId: 'video-1' };
  const promotion = { hasPack: false, paymentData: { rechargeOption, commonBodyData } };
  // Runs once for a purchase without coins and once for a coin pack, as both have to be told
  // later.
  for (const settings of [promotion, {}]) {
    const sheet = openPayment(settings);
    await orderOnPage(sheet);
    network.condition = 'answer lost';
    await sheet.say('SUCCESS', { razorpay_payment_id: 'payment-1' });
    sheet.close();
    network.condition = 'good';
    await later(MINUTE);

    // The first sheet tells of the payment, and the second finds nothing left to tell.
    for (const rechargeStatus of ['ACKNOWLEDGE_SUCCESS', 'UNINITIATED']) {
      const next = openNextPayment(settings);
      await later();
      expect(next.payment()).toMatchObject({ rechargeStatus });
      next.close();
    }
  }
});

test.each([
  ['the choice', false],
  ['the checkout page', true],
])('who looks at %s when an earlier payment is told reads of it there', async (_, isOnPage) => {
  await endBehindUpiApp();
  // After eleven minutes the order no longer holds back a sale, so the new sheet starts free and
  // can even open the page. The answer still has to reach it.
  await later(11 * MINUTE);

  const next = openNextPayment();
  if (isOnPage) await next.start('RZPCT');
  expect(mayBePaid(next.payment())).toBe(false);
  askAboutOrders();
  await later();
  expect(next.payment()).toMatchObject({ rechargeStatus: 'ACKNOWLEDGE_SUCCESS' });
  next.close();
  expect(openNextPayment().payment()).toMatchObject({ rechargeStatus: 'UNINITIATED' });
});

test('an app store that answers after the history has told is no news', async () => {
  const sheet = openPayment();
  let answerLate = (_: string) => {};
  // The promise runs its function at once, so answerLate is the real resolver before the purchase
  // starts. The store stays silent until the test calls it.
  const silence = new Promise<string>((resolve) => {
    answerLate = resolve;
  });
  const buy = jest.fn((_productId: string, _orderId: string) => silence);
  host.modules.InAppBilling = { startPurchaseFlowV2: buy };
  await sheet.start('GPLAY');
  await later(MINUTE);
  sheet.close();

  // Takes the ids that the app gave to the store, so the purchase reported below belongs to this
  // very order.
  const [[productId, orderId] = []] = buy.mock.calls;
  const body = { user: 'asha', productId, orderId };
  await answer({
    method: 'POST',
    path: '/simulator/store-purchases',
    body,
    query: {},
    headers: {},
  });
  const next = openNextPayment();
  await later();
  expect(next.payment()).toMatchObject({ rechargeStatus: 'ACKNOWLEDGE_SUCCESS' });
  next.close();
  // The success has already been told from the history. The store's late answer must not make the
  // next sheet tell it again.
  answerLate('{"status":"SUCCESS"}');
  await later();
  expect(openNextPayment().payment()).toMatchObject({ rechargeStatus: 'UNINITIATED' });
});

test.each([
  ['is sold no second one', 'after', 'ACKNOWLEDGE_SUCCESS'],
  ['may buy another one afterwards', 'before', 'UNINITIATED'],
])('who pays for a plan late %s', async (_, paidWhen, rechargeStatus) => {
  const plan = (entityId: string) => ({
    hasPack: false,
    paymentData: {
      rechargeOption: { optionId: 'blue', virtualAmount: 0, amount: 99 },
      commonBodyData: { entity: 'ZUBI_PREMIUM', entityId },
    },
  });
  const order = await endBehindUpiApp(false, plan('plan-1'));
  // Coming back unpaid gets a first answer, which lets another plan be sold.
  await visitAnotherApp(1000);
  const payLate = () => {
    bank.paid.push(order);
    return visitAnotherApp(1000);
  };
  if (paidWhen === 'before') await payLate();
  await later(1000);
  const next = openNextPayment(plan('plan-2'));
  // The late payment arrives while the page for the second plan is open, and its success replaces
  // that page. If it was paid before, the question is already answered and the new sheet starts
  // free.
  if (paidWhen === 'after') {
    await next.start('RZPCT');
    await payLate();
  }
  expect(next.payment()).toMatchObject({ rechargeStatus });
});

test('a plan stays blocked while another order for it is in doubt', async () => {
  const commonBodyData = { entity: 'ZUBI_PREMIUM', entityId: 'plan-1' };
  openPayment().close();
  beginPurchase('plan-1', {});
  setMayBePaid('plan-1', true);
  const { userId } = users.asha;
  const purchase = { userId, pack: null, commonBodyData } as Partial<Purchase> as Purchase;
  const confirmation = { result: {}, method: 'RZPCT', failureText: '', collects: false };
  orders.unpaid = { owner: 'asha', coins: 0, isCredited: false, asked: 0 };
  keepOpenOrder(purchase, 'unpaid', confirmation);
  // Kept without a confirmation and not among the server's orders, so it stays in doubt while the
  // other order gets a clear unpaid answer.
  keepOpenOrder(purchase, 'unknown');
  askAboutOrders();
  await later();
  // One unpaid order must not free the plan while the other is open. It is freed below, once that
  // one has ended and the question is asked again.
  expect(isPaymentPending()).toBe(true);
  endOpenOrder(purchase, 'unknown');
  askAboutOrders();
  await later();
  expect(isPaymentPending()).toBe(false);
});

test('coins that have come from the store meanwhile end the doubt', async () => {
  const sheet = openPayment({ purchase: 'PENDING' });
  await sheet.start('GPLAY');
  sheet.close();
  const early = openNextPayment();
  await later();
  expect(early.payment()).toMatchObject(IN_DOUBT);
  early.close();

  const [[productId, orderId] = []] = host.argsOf('InAppBilling.startPurchaseFlowV2');
  const body = { user: 'asha', productId, orderId };
  const path = '/simulator/store-purchases';
  // Reports the purchase to the server without the app hearing of it, so the next sheet has to
  // learn of the coins by asking.
  await answer({ method: 'POST', path, body, query: {}, headers: {} });
  const next = openNextPayment();
  await later();
  expect(next.payment()).toMatchObject({
    rechargeStatus: 'ACKNOWLEDGE_SUCCESS',
    captureDetails: { message: 'The coins of your last payment are in your wallet.' },
  });
  next.close();
  expect(openNextPayment().payment()).toMatchObject({ rechargeStatus: 'UNINITIATED' });
});

test('while nobody can tell, other things are sold, and coins again after ten minutes', async () => {
  const sheet = openPayment({ purchase: 'PENDING' });
  await sheet.start('GPLAY');
  sheet.close();
  const rechargeOption = { optionId: 'spot', virtualAmount: 0, amount: 199 };
  const commonBodyData = { entity: 'SPOT', entityId: 'video-1' };
  const promotion = { hasPack: false, paymentData: { rechargeOption, commonBodyData } };

  // The minutes add up to 9, 9 and 10. After nine, coins are held back while the promotion can be
  // sold, and after ten, coins are free again though no answer has come.
  for (const [minutes, settings, state] of [
    [9, {}, IN_DOUBT],
    [0, promotion, { rechargeStatus: 'UNINITIATED' }],
    [1, {}, { rechargeStatus: 'UNINITIATED' }],
  ] as const) {
    await later(minutes * MINUTE);
    const next = openNextPayment(settings);
    expect(next.payment()).toMatchObject(state);
    next.close();
  }
});
