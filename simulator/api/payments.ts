/*
 * Creates orders, answers whether they are paid, and hands out what they bought. An order starts
 * in `createOrder`; `confirm` checks its owner, applies the `checkout` switch, asks the bank and
 * only then calls `credit`, which fills the purse and the ledger. A purchase from the app store
 * reaches `credit` directly. `orders` is the shared state that ties these requests together, and
 * the bank knows an order by the same id.
 */
import type { PaymentMethodData } from '../../src/checkout/serviceTypes';
import type { CaptureDetails } from '../../src/checkout/types';
import type { UserName } from '../host/users';
import { bank } from './bank';
import { checkoutPage, standardCheckoutPage } from './checkoutPages';
import { type Endpoint, type EndpointRequest, refuse, serverState } from './endpoint';
import { purses } from './gifting';
import { picture } from './gifts';
import { book, recharge } from './ledger';
import { planOrders } from './premium';
import { coinsOf } from './recharge';
import { savedMethodsOf } from './savedPayments';
import { senderOf } from './sender';
import { closeSale } from './spinWheel';

/** What the server says when it is asked whether an order was paid. */
export const checkout = serverState(() => ({
  confirmation: 'true' as
    | 'true'
    /** Paid orders count as pending the first two times. */
    | 'pending first'
    | 'pending'
    /** The coins arrive, but a server in between has no answer. */
    | 'lost first'
    | 'refused',
}));

/**
 * `isCredited` and `asked` change as requests come in. `coins` is settled when the order is made,
 * and is 0 for one that brings none.
 */
interface Order {
  owner: UserName;
  productId?: string;
  coins: number;
  /** For a premium plan: the subscription that it pays. */
  subscriptionId?: string;
  isCredited: boolean;
  /** How often the server was asked about it. */
  asked: number;
}

/** Every order by its id. Whether it is paid the bank knows. */
export const orders = serverState((): Record<string, Order> => ({}));

function createOrder(owner: UserName, productId: string, subscriptionId?: string) {
  // Numbered by how many orders exist: the first is `order-1`. This holds only while orders are
  // never removed, or a later one would take an id in use.
  const id = `order-${Object.keys(orders).length + 1}`;
  const coins = coinsOf(productId);
  orders[id] = { owner, productId, coins, subscriptionId, isCredited: false, asked: 0 };
  // Lets the plan's side know its order before anybody can pay it.
  if (subscriptionId) planOrders.open(subscriptionId, id);
  return id;
}

/** Coins come once, however often anybody asks. */
function credit(id: string) {
  // The caller has to make sure that the order exists.
  const order = orders[id] as Order;
  const { owner, coins, subscriptionId, productId } = order;
  // The flag guards the purse and the ledger together, so the balance and its history stay in
  // step. Without it each repeated question would add the coins again.
  if (coins && !order.isCredited) {
    purses[owner].DORUZ += coins;
    book(owner, recharge(id, coins, { isDownloadable: true }));
  }
  order.isCredited = true;
  // This and the closing of the sale stand outside the guard, so they run at every call.
  if (subscriptionId) planOrders.pay(subscriptionId);
  closeSale(owner, productId);
}

/**
 * Needs only the headers and the id, so requests with different bodies can share it.
 */
function confirm(request: Pick<EndpointRequest, 'headers' | 'params'>): CaptureDetails {
  const { id = '' } = request.params;
  const order = orders[id];
  if (!order) refuse(404, { error: { message: 'There is no such order' } });
  if (order.owner !== senderOf(request).handle) {
    refuse(403, { error: { message: 'This is somebody else’s order' } });
  }
  const { confirmation } = checkout;
  // Counted before the switch is applied, so pending and refused answers count as well, but
  // questions from strangers don't.
  order.asked++;
  if (confirmation === 'refused') refuse(400, { error: { message: 'The signature is wrong' } });
  // With 'pending first' the first and second questions end here, and the third goes on to the
  // bank.
  if (confirmation === 'pending' || (confirmation === 'pending first' && order.asked < 3)) {
    return { status: 'PENDING' };
  }
  // An unpaid order is an ordinary answer, not an error. It stays open, so the same order can
  // succeed once the bank has the payment.
  if (!bank.paid.includes(id)) return { status: 'FAILURE' };
  credit(id);
  // Has to come after `credit`: the coins are in the purse although the first answer is an error.
  // The second question finds `asked` at 2 and reports success, without adding coins again.
  if (confirmation === 'lost first' && order.asked === 1) {
    refuse(504, { error: { message: 'Gateway time-out' } });
  }
  // An order without coins, such as one for a plan alone, succeeds without a message.
  const message = order.coins ? `${order.coins} Ririro have been added to your wallet` : undefined;
  return { status: 'SUCCESS', message };
}

const upiApps = [
  { packageName: 'com.phonepe.app', name: 'PhonePe', icon: picture('payment-app') },
  { packageName: 'net.one97.paytm', name: 'Paytm', icon: picture('payment-app') },
  { packageName: 'in.org.npci.upiapp', name: 'BHIM', icon: picture('payment-app') },
];

/**
 * The saved methods are spread first, so the fields below win where names coincide.
 */
const methods = (request: EndpointRequest): { data: PaymentMethodData } => ({
  data: {
    ...savedMethodsOf(request),
    upiIntentList: upiApps,
    PREFERRED_PAYMENT_MODE: { UPI_PAYMENTS: upiApps.slice(0, 1), sectionList: ['UPI', 'CARDS'] },
    vpsrExpVariant: 'control',
  },
});

type NewOrder = { productId: string; entity?: string; entityId?: string };
type StorePurchase = { user: UserName; productId: string; orderId: string };

const GATEWAY = '/payments-api-gateway/v1';

/**
 * The pair of requests that makes an order and later confirms it. Built for two base paths, both
 * working on the same `orders`.
 */
const orderRequests = (base: string): Endpoint[] => [
  [
    'POST',
    base,
    (request: EndpointRequest<NewOrder>) => {
      const { productId, entity, entityId } = request.body;
      // For any other entity the id is ignored and no plan is opened.
      const subscriptionId = entity === 'ZUBI_PREMIUM' ? entityId : undefined;
      const orderId = createOrder(senderOf(request).handle, productId, subscriptionId);
      return { data: { orderId, gatewayTransactionId: `gateway-${orderId}` } };
    },
  ],
  ['PUT', `${base}/:id/process`, (request) => ({ data: confirm(request) })],
];

export const payments: Endpoint[] = [
  ...orderRequests(`${GATEWAY}/orders`),
  // The checkout page's own way.
  ...orderRequests('/simulator/orders'),
  [
    'POST',
    `${GATEWAY}/subscriptions/:id/authenticate`,
    (request) => ({ data: { order: confirm(request) } }),
  ],
  ['GET', `${GATEWAY}/razorpay/payment-methods`, methods],
  ['GET', `${GATEWAY}/subscription/payment-methods`, methods],
  [
    'GET',
    '/currency-service/v1/public/apple-store/init-purchase',
    (request) => {
      // The order's id serves as the transaction id.
      const transactionId = createOrder(senderOf(request).handle, request.query.productId ?? '');
      return { transactionId };
    },
  ],
  [
    'POST',
    '/auth-service/public/v2/authorize',
    (request) => ({ payload: { uuid: `visit of ${senderOf(request).handle}` } }),
  ],
  // The app store's servers tell ours of a purchase.
  [
    'POST',
    '/simulator/store-purchases',
    ({ body: { user, productId, orderId } }: EndpointRequest<StorePurchase>) => {
      // A known order is credited, otherwise one is made for the user named in the body. Neither
      // the bank nor the `checkout` switch is consulted here.
      credit(orders[orderId] ? orderId : createOrder(user, productId));
      return {};
    },
  ],
  // Both checkout pages.
  ['GET', '/', checkoutPage],
  ['GET', '/currency-service/v1/public/static/razorpayCheckout', standardCheckoutPage],
  [
    'POST',
    '/simulator/standard-orders',
    ({ body }: EndpointRequest<{ user: UserName; coins: number }>) => {
      const transactionId = createOrder(body.user, '');
      // There is no product to derive the amount from, so the body's figure replaces what
      // `createOrder` has set.
      (orders[transactionId] as Order).coins = body.coins;
      return { transactionId, orderId: `gateway-${transactionId}` };
    },
  ],
];
