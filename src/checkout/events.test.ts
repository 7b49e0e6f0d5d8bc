/*
 * Calls the payment event senders with a made-up payment and reads back the JSON that reached the
 * simulated host. Events outside a room are expected at the host's Analytics module, those of a
 * live room at its LiveStream module. Expected lists match partly by field but exactly by length,
 * so an event too many or too few fails a test as well.
 */
import { host } from '../../simulator/host/host';
import { startHost } from '../../simulator/host/startHost';
import type { RechargeOption } from '../app/rechargeOption';
import {
  onPaymentEvent,
  type PaymentContext,
  sendGiapSelectionEvent,
  sendTransactionStatusEvent,
} from './events';

const discountOffer = { offer: 10, finalAmount: 449 };
const extraVirtualAmountOffer = { extraVirtualAmount: 50 };

/**
 * Fields given in pack override the defaults, while null stays null and stands for a payment
 * without a pack. The livestreamId 'unknown' means outside any live room.
 */
const context = (pack: Partial<RechargeOption> | null = {}, livestreamId = 'unknown') =>
  ({
    pack: pack && { optionId: 'coins-500', virtualAmount: 500, amount: 499, ...pack },
    room: { livestreamId, iosEventData: { role: 'viewer' } },
    referrer: 'tray',
    bonuses: null,
    isGaipEnabled: true,
    isPageRetry: false,
    transactionId: 'order-1',
  }) as unknown as PaymentContext;

const sent = (way = 'Analytics') =>
  host.argsOf(`${way}.trackEvent`).map(([json]) => JSON.parse(json as string));

beforeEach(() => startHost('android'));

// A gateway's own benefit outranks the pack's: in the sixth row RZPCT's 50 extra wins over the
// discount of 10. In the fifth, its entry brings no benefit, so the pack's 10 counts, yet the type
// still gains payment_gateway. An entry for GPLAY doesn't count when paying by RZPCT.
test.each<[Partial<RechargeOption>, number, string]>([
  [{}, 0, ''],
  [{ discountOffer, extraVirtualAmountOffer }, 10, 'amount_discount'],
  [{ extraVirtualAmountOffer }, 50, 'additional_cheers'],
  [{ paymentGatewayOffer: [{ gatewayName: 'RZPCT' }] }, 0, 'payment_gateway'],
  [
    { discountOffer, paymentGatewayOffer: [{ gatewayName: 'RZPCT' }] },
    10,
    'amount_discount payment_gateway',
  ],
  [
    { discountOffer, paymentGatewayOffer: [{ gatewayName: 'RZPCT', extraVirtualAmountOffer }] },
    50,
    'additional_cheers payment_gateway',
  ],
  [{ paymentGatewayOffer: [{ gatewayName: 'GPLAY', discountOffer }] }, 0, ''],
])('the offer of %j', (pack, bonus_or_discount, discount_type) => {
  sendTransactionStatusEvent(context(pack), 'RZPCT', 'SUCCESS');
  expect(sent()).toMatchObject([{ bonus_or_discount, discount_type }]);
});

test('a payment on the checkout page has no store purchase to tell of, and a store no page', () => {
  sendTransactionStatusEvent(context(), 'RZPCT', 'FAILURE_razorpay', {
    orderDetails: { orderId: 'gateway-1' },
    errorMeta: { error_code: 'DECLINED', error_description: 'Declined' },
  });
  // Without an order id from either source, order_id falls back to a text with the product id.
  sendTransactionStatusEvent(context(), 'GPLAY', 'SUCCESS', {
    iapMeta: { productId: 'coins-500.gplay' },
  });
  expect(sent()).toMatchObject([
    {
      eventId: 785,
      transaction_id: 'order-1',
      transaction_status: 'FAILURE_razorpay',
      error_code: 'DECLINED',
      error_description: 'Declined',
      error_step: null,
      order_id: 'gateway-1',
    },
    {
      error_code: null,
      error_description: 'purchase_token:',
      order_id: 'missing orderId for product_id:coins-500.gplay',
    },
  ]);
});

test.each<[string | undefined, object | undefined, object[]]>([
  [
    'SELECT_PAYMENT_METHOD',
    { tab: 'UPI' },
    [{ eventId: 1015, transactionID: 'order-1', tab: 'UPI' }],
  ],
  [undefined, undefined, [{ eventId: 784, payment_gateway: 'RZPCT', referrer: 'tray' }]],
  [
    'RECHARGE_WALLET',
    { eventId: 9, paymentGateway: 'SETU' },
    [{ eventId: 9, payment_gateway: 'SETU' }],
  ],
  ['GENERIC_EVENT', { eventId: 7 }, [{ eventId: 7, retry_flag: false }]],
  ['SOMETHING_NEW', {}, []],
])('the checkout page tells %s with %j', (type, data, events) => {
  // Undefined arguments take the defaults: a RECHARGE_WALLET event carrying the context's
  // referrer. An eventId in the page's data replaces 784, as with 9.
  onPaymentEvent(context(), data as Record<string, unknown>, type);
  // Without a pack nothing is sent, so the expected events all come from the call above.
  onPaymentEvent(context(null), data as Record<string, unknown>, type);
  expect(sent()).toMatchObject(events);
});

test('events in a live room go through it, but for the choice of a store', () => {
  const inRoom = context({ discountOffer, extraVirtualAmountOffer }, 'live-1');
  sendTransactionStatusEvent(inRoom, 'GPLAY', 'SUCCESS');
  sendGiapSelectionEvent(inRoom, 'GPLAY', 'order-1');
  // Sends nothing, as the user had no choice of billing; hence the single Analytics event below.
  sendGiapSelectionEvent({ ...inRoom, isGaipEnabled: false }, 'GPLAY');
  expect(sent('LiveStream')).toMatchObject([{ eventId: 785, livestreamId: 'live-1' }]);
  // The price is the discounted 449, and the coins are 500 plus 50 extra.
  expect(sent()).toMatchObject([
    { eventId: 1929137929, inr_value: 449, cheers_value: 550, transactionId: 'order-1' },
  ]);
});
