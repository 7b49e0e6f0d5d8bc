/*
 * Follows a payment that leaves the checkout page for a UPI app and comes back, with simulated
 * server, bank and host. openUpi makes an order on the page and taps an app. On Android the host
 * then answers for that app, while on iOS visitAnotherApp plays the return to ours. In both cases
 * it is our server's word, not the app's, that settles the payment. The tests therefore count the
 * questions in asked() as well as reading the status.
 */
import { act } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { network } from '../../../simulator/api/network';
import { checkout } from '../../../simulator/api/payments';
import { host } from '../../../simulator/host/host';
import {
  later,
  openPayment,
  orderOnPage,
  type PaymentSettings,
  visitAnotherApp,
} from '../../../simulator/host/openPayment';
import { beginPurchase, isPaymentPending } from '../../premium/pendingPayment';
import { showsPage } from '../state';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

/**
 * The reset drops the calls and answers left by an earlier test, so a test sees only the links it
 * opened itself.
 */
const openUrl = () => jest.mocked(Linking.openURL).mockReset().mockResolvedValue(true);

/** The user has tapped a UPI app on the checkout page. */
async function openUpi({ isPaid = true, data = {}, ...settings }: Partial<Taps> = {}) {
  // The order has to exist before the tap, since the tap names it. The fields in data are spread
  // last and win even when undefined, which is how a test takes the id or the link away.
  const sheet = openPayment(settings);
  const transactionId = await orderOnPage(sheet, isPaid);
  const showBottomSheet = jest.fn();
  const tap = () =>
    sheet.say('UPI_INTENT', {
      url: `upi://pay?am=499&pn=Zubi&tr=${transactionId}`,
      packageName: 'com.phonepe.app',
      transactionId,
      showBottomSheet,
      ...data,
    });
  await tap();
  return { ...sheet, tap, showBottomSheet, transactionId };
}

/**
 * isPaid is what the bank will say of the order, whatever the app answers. data replaces fields of
 * the page's message.
 */
interface Taps extends PaymentSettings {
  isPaid: boolean;
  data: object;
}

const answer = (text: string) => act(async () => host.answer(text));

describe('on Android', () => {
  // Each row has the button pressed in the app, whether the bank was paid, the userCancelled that
  // we send and the final status. In the last row a cancel is passed on as true, yet the server
  // finds the money and the payment succeeds.
  test.each([
    ['Pay', true, false, 'ACKNOWLEDGE_SUCCESS'],
    ['Cancel', false, true, 'ACKNOWLEDGE_GATEWAY_FAILURE'],
    // The app says one thing and the bank another.
    ['Cancel', true, true, 'ACKNOWLEDGE_SUCCESS'],
  ])('our server has the last word: %s, paid %s', async (text, isPaid, userCancelled, status) => {
    const sheet = await openUpi({ isPaid });
    expect(showsPage(sheet.payment())).toBe(true);
    await answer(text);
    expect(sheet.payment().rechargeStatus).toBe(status);
    expect(sheet.asked()).toMatchObject([
      { sent: { gateway: 'SETU', packageName: 'com.phonepe.app', userCancelled } },
    ]);
  });

  test('a refused question says nothing of the bank, which may have the money', async () => {
    const sheet = await openUpi();
    // A refusal is no answer about the money, so the order stays in doubt and a retry, which could
    // charge twice, changes nothing. Two seconds later the order has been asked about again and
    // succeeds.
    checkout.confirmation = 'refused';
    await answer('Pay');
    sheet.payment().handleRetry();
    expect(sheet.payment()).toMatchObject({
      rechargeStatus: 'ACKNOWLEDGE_PROCESSING',
      isUnsettled: true,
    });
    checkout.confirmation = 'true';
    await later(2000);
    expect(sheet.payment().rechargeStatus).toBe('ACKNOWLEDGE_SUCCESS');
  });

  test('a plan that may be paid in another app is sold to nobody once more', async () => {
    const commonBodyData = { entity: 'ZUBI_PREMIUM', entityId: 'plan-1' };
    const sheet = openPayment({ paymentData: { commonBodyData } });
    // From here the plan counts as being bought. The mark must outlast the visit to the app and go
    // only once the server has found the order unpaid.
    beginPurchase('plan-1', {});
    const transactionId = await orderOnPage(sheet, false);
    const packageName = 'com.phonepe.app';
    await sheet.say('UPI_INTENT', { url: 'upi://pay', packageName, transactionId });
    expect(isPaymentPending()).toBe(true);
    await answer('Cancel');
    expect(isPaymentPending()).toBe(false);
  });

  // The host fails with NO_ACTIVITY_FOUND, and payOnAndroid returns to the page before it would
  // ask the server. No app had the link, so there is nothing to ask about.
  test('a phone without the app leaves the user on the page, which offers its own choice', async () => {
    const sheet = await openUpi({ data: { packageName: 'no.such.app' } });
    expect(sheet.showBottomSheet).toHaveBeenCalled();
    expect([showsPage(sheet.payment()), sheet.asked()]).toEqual([true, []]);
  });

  test('a double tap opens one app, also when the page makes two orders', async () => {
    const sheet = await openUpi();
    await sheet.tap();
    // This order has an id of its own, so comparing ids would not be enough to stop a second app
    // from opening.
    const second = { transactionId: 'second', url: 'upi://pay?tr=second' };
    await sheet.say('CREATE_ORDER', second);
    await sheet.say('UPI_INTENT', { ...second, packageName: 'com.phonepe.app' });
    expect(host.argsOf('Intent.launchIntentForResult')).toHaveLength(1);
    await answer('Pay');
    expect(sheet.payment().rechargeStatus).toBe('ACKNOWLEDGE_SUCCESS');
  });

  test('nobody can ask for an order without an id: the user may go, but not pay again', async () => {
    // read turns the missing id into an empty text. There is no order to ask about, but the app
    // was opened and may have been paid, so the payment stays unsettled.
    const sheet = await openUpi({ data: { transactionId: undefined } });
    await answer('Pay');
    expect(sheet.payment()).toMatchObject({ isUnsettled: true });
    expect(sheet.asked()).toEqual([]);
  });

  test('who closes the page and pays in the app all the same reads of the success', async () => {
    const sheet = await openUpi();
    // Closing the page does not end the wait for the app. Its answer still leads to the question
    // that finds the money.
    act(() => sheet.payment().handleUserCancel('RZPCT'));
    expect(sheet.payment().rechargeStatus).toBe('UNINITIATED');
    await answer('Pay');
    expect(sheet.payment().rechargeStatus).toBe('ACKNOWLEDGE_SUCCESS');
  });

  test('the report of a failure holds no payment link', async () => {
    const sheet = await openUpi();
    await answer('Cancel');
    // Only the order's id and the failure's code are reported. The link, with its amount and
    // payee, stays out.
    expect(sheet.report.mock.calls).toEqual([
      [`Error in UPI INTENT  {"transactionId":"${sheet.transactionId}"}`, 'status=USER_CANCELLED'],
    ]);
  });
});

describe('on an iPhone', () => {
  const platform = 'ios';

  test.each([
    ['upi://pay?am=1', 'com.phonepe.app', 'phonepe://upi/pay?am=1'],
    ['phonepe://upi/pay?am=1', 'com.phonepe.app', 'phonepe://upi/pay?am=1'],
    ['upi://pay?am=1', undefined, 'upi://pay?am=1'],
  ])('%s for %s opens as %s', async (url, packageName, opened) => {
    const open = openUrl();
    await openUpi({ platform, data: { url, packageName } });
    expect(open.mock.calls).toEqual([[opened]]);
  });

  // In the first two cases linkFor throws before anything is opened, in the third openURL itself
  // rejects. All end in the same catch, which also stops listening, so the visit below asks
  // nothing.
  test.each([
    ['the link names none', { url: undefined }],
    ['we don’t know it', { packageName: 'no.such.app' }],
    ['it isn’t there', {}],
  ])('the page offers its own choice when no app opens: %s', async (_, data) => {
    openUrl().mockRejectedValue(new Error('Unable to open URL'));
    const sheet = await openUpi({ platform, data });
    await visitAnotherApp();
    expect(sheet.showBottomSheet).toHaveBeenCalledTimes(1);
    expect([showsPage(sheet.payment()), sheet.asked()]).toEqual([true, []]);
  });

  test('the user may leave while nobody can tell of the way back', async () => {
    openUrl();
    const sheet = await openUpi({ platform });
    expect(sheet.payment()).toMatchObject({
      rechargeStatus: 'ACKNOWLEDGE_PROCESSING',
      isUnsettled: true,
    });
    expect(sheet.asked()).toEqual([]);
    // Closing the sheet asks the server, as no return has been seen. It also stops the listener,
    // so the visit that follows adds no second question.
    sheet.close();
    await later();
    expect(sheet.coins()).toBe(500);
    await visitAnotherApp();
    expect(sheet.asked()).toHaveLength(1);
  });

  // payOnIos listens before it opens the link. Were it the other way round, this early return
  // would be missed. The listener stops itself at the first return, so the later visit doesn't ask
  // again.
  test('a return counts that comes before the system has handed over the link', async () => {
    let handOver = (_: boolean) => {};
    openUrl().mockReturnValue(
      new Promise((resolve) => {
        handOver = resolve;
      }),
    );
    const sheet = await openUpi({ platform });
    await visitAnotherApp();
    handOver(true);
    await later();
    expect(sheet.payment().rechargeStatus).toBe('ACKNOWLEDGE_SUCCESS');
    await visitAnotherApp();
    expect(sheet.asked()).toHaveLength(1);
  });

  test('who looked in without having paid yet is asked about at the next return', async () => {
    openUrl();
    const sheet = await openUpi({ platform, isPaid: false });
    await visitAnotherApp();
    expect(sheet.payment().rechargeStatus).toBe('ACKNOWLEDGE_GATEWAY_FAILURE');
    // The money moves only now, after the server has already called the order unpaid. With the
    // next answer lost, the failure shown before has to give way to doubt.
    sheet.pay(sheet.transactionId);
    network.condition = 'answer lost';
    await visitAnotherApp();
    // Nobody reads of a failure, or can retry, while the money may have moved.
    sheet.payment().handleRetry();
    expect(sheet.payment()).toMatchObject({
      rechargeStatus: 'ACKNOWLEDGE_PROCESSING',
      isUnsettled: true,
    });
    network.condition = 'good';
    await visitAnotherApp();
    expect(sheet.payment().rechargeStatus).toBe('ACKNOWLEDGE_SUCCESS');
  });

  test('who pays the first order after all, and turns from the next one, has paid', async () => {
    openUrl();
    const sheet = await openUpi({ platform, isPaid: false });
    await visitAnotherApp();
    // The page makes a second order, but the payment below is for the first, whose id sheet still
    // holds. The return must ask about that one too, and its 500 coins arrive once.
    const transactionId = await orderOnPage(sheet, false);
    await sheet.say('UPI_INTENT', { url: 'upi://pay', transactionId });
    sheet.pay(sheet.transactionId);
    await visitAnotherApp();
    expect(sheet.payment().rechargeStatus).toBe('ACKNOWLEDGE_SUCCESS');
    expect(sheet.coins()).toBe(500);
  });

  test('who never pays is free after ten minutes, however often they have looked in', async () => {
    openUrl();
    const sheet = await openUpi({ platform, isPaid: false });
    // The visits come at 0, 6, 12 and 18 minutes, and only three questions are asked: the last
    // visit no longer leads to one.
    for (let visit = 0; visit < 4; visit++) {
      await visitAnotherApp();
      await later(6 * 60_000);
    }
    expect(sheet.asked()).toHaveLength(3);
  });

  test('a lost answer at the return keeps the way out, and is asked for again', async () => {
    openUrl();
    const sheet = await openUpi({ platform });
    network.condition = 'answer lost';
    await visitAnotherApp();
    await visitAnotherApp();
    expect(sheet.payment()).toMatchObject({ isUnsettled: true });
    expect(sheet.asked()).toHaveLength(2);
    network.condition = 'good';
    // No further visit is needed: five seconds on a good network are enough for the order to be
    // asked about again.
    await later(5000);
    expect(sheet.payment().rechargeStatus).toBe('ACKNOWLEDGE_SUCCESS');
  });
});
