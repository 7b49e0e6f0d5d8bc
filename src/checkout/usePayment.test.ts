/*
 * Takes the payment hook through whole checkouts against a simulated host and network, by sending
 * it what the checkout page would say. A test opens a sheet, starts a gateway or makes an order,
 * sends messages and then reads `sheet.payment()` afresh, since the state has moved on. The harder
 * cases send messages late, twice or after the page was closed. Across them a success must stand,
 * and nobody may pay again while the fate of an earlier payment is unknown.
 */
import { act } from '@testing-library/react-native';
import { network, traffic } from '../../simulator/api/network';
import { host } from '../../simulator/host/host';
import { later, openPayment, orderOnPage } from '../../simulator/host/openPayment';
import { mustStay, showsPage } from './state';

// Waiting is done with `later`, so a delay of 3000 ms costs no real time.
beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const card = { razorpay_payment_id: 'payment-1' };
/**
 * Keeps the text of each toast and drops its other arguments.
 */
const toasts = () => host.argsOf('Toast.show').map(([text]) => text);

test('without a pack nothing is bought', async () => {
  const sheet = openPayment({ hasPack: false });
  // One sheet goes through all three gateways, so each start also follows a failed one. `as const`
  // keeps the names as literal types.
  for (const [gateway, rechargeStatus] of [
    ['RZPCT', 'PAYMENT_FAILURE'],
    ['APPST', 'PAYMENT_FAILURE'],
    ['GPLAY', 'ACKNOWLEDGE_REJECT'],
  ] as const) {
    await sheet.start(gateway);
    expect(sheet.payment().rechargeStatus).toBe(rechargeStatus);
  }
  // The failures are found on the device: no request has gone out for any of the gateways.
  expect(traffic).toEqual([]);
});

describe('the checkout page', () => {
  // A row holds the page's status, its data and the fields that the state must have afterwards. No
  // order is made in these cases.
  test.each<[string, Record<string, unknown> | undefined, object]>([
    [
      'WALLET_SUCCESS',
      { status: 'SUCCESS', rewardValue: 'Thanks' },
      {
        rechargeStatus: 'ACKNOWLEDGE_SUCCESS',
        captureDetails: { status: 'SUCCESS', message: 'Thanks' },
      },
    ],
    ['WALLET_SUCCESS', undefined, { rechargeStatus: 'PROCESSING' }],
    [
      'WALLET_FAILURE',
      { error_description: 'Too little money' },
      { rechargeStatus: 'ACKNOWLEDGE_FAILURE', errorDescription: 'Too little money' },
    ],
    ['TRY_LATER', undefined, { rechargeStatus: 'TRY_LATER' }],
    // Without an order there was nothing to pay, unless the page says so.
    [
      'FAILURE',
      { error_description: 'Declined' },
      { rechargeStatus: 'PAYMENT_FAILURE', errorDescription: 'Declined' },
    ],
    ['SUCCESS', card, { rechargeStatus: 'ACKNOWLEDGE_PROCESSING', isUnsettled: true }],
    ['SOMETHING_NEW', {}, { rechargeStatus: 'PROCESSING' }],
  ])('says %s with %j', async (status, data, state) => {
    const sheet = openPayment();
    await sheet.start('RZPCT');
    await sheet.say(status, data);
    // Compares just the fields named in the row; the state may hold more.
    expect(sheet.payment()).toMatchObject(state);
    // Even SUCCESS with a payment id sends nothing here. With no order to confirm, that payment
    // ends up as unsettled.
    expect(sheet.asked()).toEqual([]);
  });

  test('may send a result of its own, which replaces our fields', async () => {
    const sheet = openPayment();
    await orderOnPage(sheet);
    await sheet.say('SUCCESS', { gateway: 'PAYTM', reference: 7 });
    // The page's `gateway` takes the place of ours, `saveCard` stays because the page didn't send
    // one, and `reference` is added.
    expect(sheet.asked()[0]?.sent).toEqual({ gateway: 'PAYTM', saveCard: true, reference: 7 });
  });

  test.each([
    ['CREATE_ORDER', { transactionId: 'late' }],
    ['SUCCESS', card],
    ['FAILURE', {}],
    ['WALLET_FAILURE', {}],
    ['TRY_LATER', undefined],
    ['CLOSED', undefined],
    ['UPI_INTENT', { url: 'upi://pay', packageName: 'com.phonepe.app' }],
    ['GOOGLE_PLAY', {}],
  ])('can’t undo a success with %s', async (status, data) => {
    const sheet = openPayment();
    await orderOnPage(sheet);
    await sheet.say('SUCCESS', card);
    // Kept from before the late message, to compare the whole payment and not just its status.
    const paid = sheet.payment();
    await sheet.say(status, data);
    expect(sheet.payment()).toEqual(paid);
    // The one request belongs to the SUCCESS. The late message must not cause another.
    expect(sheet.asked()).toHaveLength(1);
  });

  test('is heard when it tells of a payment that the user has just closed', async () => {
    const sheet = openPayment();
    await orderOnPage(sheet);
    await sheet.say('CLOSED');
    // Ignored after CLOSED, while the SUCCESS below is still heard: money that was paid counts,
    // whatever the user has done with the page.
    await sheet.say('TRY_LATER');
    expect(sheet.payment().rechargeStatus).toBe('UNINITIATED');
    await sheet.say('SUCCESS', card);
    expect(sheet.payment().rechargeStatus).toBe('ACKNOWLEDGE_SUCCESS');
    expect(sheet.coins()).toBe(500);
  });

  test('makes two orders by a double tap, and the gateway says which was paid', async () => {
    const sheet = openPayment();
    const order = await orderOnPage(sheet);
    await sheet.say('CREATE_ORDER', { transactionId: 'unpaid', orderId: 'gateway-unpaid' });
    // Names the first order, although 'unpaid' was made after it. The order to confirm is thus
    // found by the gateway's id and not by which came last.
    await sheet.say('SUCCESS', { ...card, razorpay_order_id: `gateway-${order}` });
    expect(sheet.payment()).toMatchObject({
      rechargeStatus: 'ACKNOWLEDGE_SUCCESS',
      orderDetails: { transactionId: order },
    });
  });

  test('may send the user to Google Play, once, and is opened again by a retry', async () => {
    const sheet = openPayment({ purchase: 'billing_error' });
    await sheet.start('RZPCT');
    const message = { status: 'GOOGLE_PLAY', postMessageData: { eventId: 785 } };
    // Both messages arrive within one `act`, before React has rendered the effect of the first. A
    // guard that relied on rendered state would let the second one through.
    await act(async () => {
      sheet.payment().onWebviewAction(message, 'RZPCT');
      sheet.payment().onWebviewAction(message, 'RZPCT');
    });
    expect(host.argsOf('InAppBilling.startPurchaseFlowV2')).toHaveLength(1);
    const records = traffic
      .filter(({ path }) => path === '/requestType16')
      .map(({ sent }) => (sent as { message: { requestArray: unknown[] } }).message.requestArray);
    // The first record names the order that was made, the second the failed purchase. Both carry
    // the `eventId` that came with the page's message.
    expect(records).toEqual([
      [{ eventId: 785, transactionId: 'order-1' }],
      [{ eventId: 785, transactionId: 'order_creation_failed_billing_error_billing_error' }],
    ]);

    act(() => sheet.payment().handleRetry());
    expect(showsPage(sheet.payment())).toBe(true);
    // The retry keeps the `eventId` of 785 from the first attempt and is marked as a retry.
    expect(sheet.payment().getEventData()).toMatchObject({ eventId: 785, retry_flag: true });
  });
});

describe('an order that was given up on the page, but is open in a UPI app,', () => {
  // Makes one order, hands it to a UPI app and closes the page. The sheet is then free for another
  // payment while the app can still report on `older`.
  async function openBoth({ isPaid = true } = {}) {
    const sheet = openPayment();
    const older = await orderOnPage(sheet, isPaid);
    await sheet.say('UPI_INTENT', {
      url: `upi://pay?tr=${older}`,
      packageName: 'com.phonepe.app',
      transactionId: older,
    });
    await sheet.say('CLOSED');
    return sheet;
  }
  // Gives the host the user's answer in the app, "Pay" or "Cancel", and lets the updates that
  // follow settle.
  const comeBack = (answer: string) => act(async () => host.answer(answer));

  test('leaves the payment that runs by now alone when it is paid', async () => {
    const sheet = await openBoth();
    const newer = await orderOnPage(sheet);
    await comeBack('Pay');
    // The coins of the older order arrive, though the sheet is busy with the newer one.
    expect(sheet.coins()).toBe(500);
    expect(traffic.some(({ path }) => path.includes('balance'))).toBe(true);
    expect(sheet.payment()).toMatchObject({ rechargeStatus: 'PROCESSING', currentOrder: newer });
    // The pack is still picked and no success was announced, because the payment on the sheet
    // hasn't ended.
    expect([sheet.picked() === null, sheet.acknowledged.mock.calls.length]).toEqual([false, 0]);
  });

  test('lets nobody pay again until it’s known whether it was paid', async () => {
    const sheet = await openBoth();
    // The order gets paid, but the reply is lost on the way, so the app can't know the result.
    network.condition = 'answer lost';
    await comeBack('Pay');
    // Must not begin a purchase: the sheet stays with the unsettled payment instead.
    await sheet.start('GPLAY');
    expect(sheet.payment()).toMatchObject({
      rechargeStatus: 'ACKNOWLEDGE_PROCESSING',
      isUnsettled: true,
    });
    network.condition = 'good';
    // Nobody presses anything here. Once the network is back, the confirmation is tried again by
    // itself, and the 500 coins arrive.
    await later(3000);
    expect([sheet.payment().rechargeStatus, sheet.coins()]).toEqual(['ACKNOWLEDGE_SUCCESS', 500]);
  });

  test('changes nothing when it isn’t paid', async () => {
    const idle = await openBoth({ isPaid: false });
    await comeBack('Cancel');
    expect(idle.payment().rechargeStatus).toBe('UNINITIATED');

    const paid = await openBoth({ isPaid: false });
    await orderOnPage(paid);
    await paid.say('SUCCESS', card);
    await comeBack('Cancel');
    // One request came from the SUCCESS of the newer order, the other from the return out of the
    // UPI app. The answer to the second is about the older order and must not touch the success.
    expect(paid.asked()).toHaveLength(2);
    expect(paid.payment().rechargeStatus).toBe('ACKNOWLEDGE_SUCCESS');
  });
});

describe('who leaves the checkout page', () => {
  test('may choose another way to pay', async () => {
    const sheet = openPayment();
    await orderOnPage(sheet);
    act(() => sheet.payment().handleUserCancel('RZPCT'));
    expect(sheet.payment()).toMatchObject({ rechargeStatus: 'UNINITIATED' });
    // The choice is cleared too, so that the user can pick a gateway again.
    expect(sheet.payment().selectedPayment).toBeUndefined();
    expect(toasts()).toEqual(['You cancelled payment screen!']);
  });

  test('leaves the sheet where there is no other way, and nothing more by a second press', async () => {
    const sheet = openPayment({ numberOfPaymentOptions: 1 });
    await orderOnPage(sheet);
    // Both presses fall into one `act`, before a render lies between them. A second step back
    // would leave '/below' as well, and a second toast would show.
    act(() => {
      sheet.payment().handleUserCancel('RZPCT');
      sheet.payment().handleUserCancel('RZPCT');
    });
    expect(sheet.path()).toBe('/below');
    expect(toasts()).toHaveLength(1);
  });

  test('leaves a promotion to the host', async () => {
    const sheet = openPayment({
      paymentData: { commonBodyData: { entity: 'SPOT' }, redirectionMetaData: 'spot-1' },
    });
    await sheet.start('RZPCT');
    act(() => sheet.payment().handleUserCancel('RZPCT'));
    // `orderDetails` is empty since the gateway was started but no order was made. The
    // `redirectionMetaData` is handed back to the host as it came.
    expect(host.argsOf('ZubiSpotPayment.paymentCallback')).toEqual([
      ['PAYMENT_PAGE_PROGRESS', 'spot-1', '{"orderDetails":{},"rechargeStatus":"PROCESSING"}'],
    ]);
    expect(sheet.path()).toBe('/below');
  });

  test('can’t leave while our server confirms', async () => {
    const sheet = openPayment();
    await orderOnPage(sheet);
    // Both handlers are taken from the render before the SUCCESS, so the cancel has to notice the
    // confirmation without a new render.
    const { onWebviewAction, handleUserCancel } = sheet.payment();
    act(() => {
      onWebviewAction({ status: 'SUCCESS', postMessageData: card }, 'RZPCT');
      handleUserCancel('RZPCT');
    });
    // Checked while the answer is still on its way; `later` then lets it arrive, and the success
    // shows that the cancel had no effect.
    expect(mustStay(sheet.payment())).toBe(true);
    await later();
    expect(sheet.payment().rechargeStatus).toBe('ACKNOWLEDGE_SUCCESS');
  });
});
