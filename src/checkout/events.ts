import type { EventRecord } from '../app/analytics/buildRecord';
import { EventModule } from '../app/analytics/EventModule';
import { codepushLabel } from '../app/config';
import type { useLivestreamData } from '../app/hooks/useLivestreamData';
import type { RechargeOption } from '../app/rechargeOption';
import { useUserStore } from '../app/user/userStore';
import { useVgStore } from '../gifting/data/store';
import {
  atGateway,
  bannerField,
  benefitOf,
  bonusFields,
  roomFields,
} from '../recharge/eventFields';
import { priceOf } from '../recharge/price';
import type { RechargeGamificationConfig } from '../recharge/types';
import { PaymentEventsType } from './enums';
import { isPage } from './gateways/pages';
import type { OrderDetails } from './types';

enum EventId {
  PAYMENT_METHOD = 784,
  TRANSACTION_STATUS = 785,
  SELECT_PAYMENT_METHOD = 1015,
  STORE_CHOICE = 1929137929,
}

/** What the events tell of a payment. Without a pack there is nothing to tell. */
export interface PaymentContext {
  pack: RechargeOption | null;
  room: ReturnType<typeof useLivestreamData>;
  referrer: string;
  /** The promised bonuses. */
  bonuses: RechargeGamificationConfig | null;
  flashSale?: boolean;
  /** The user may choose between the app store's billing and ours. */
  isGaipEnabled?: boolean;
  /** The checkout page was opened once more after a failure. */
  isPageRetry: boolean;
  transactionId?: string;
}

type Fields = Record<string, unknown>;

function getPaymentEventDiscountProps({ pack }: PaymentContext, method: string) {
  if (!pack) return { bonusOrDiscount: 0, discountType: '' };
  const own = pack.paymentGatewayOffer?.find(({ gatewayName }) => gatewayName === method);
  const hasOwn = own?.discountOffer || own?.extraVirtualAmountOffer;
  const { amount, type } = benefitOf(hasOwn ? own : pack);
  return { bonusOrDiscount: amount, discountType: own ? atGateway(type) : type };
}

function purchaseFields(context: PaymentContext, method: string) {
  const { pack, room } = context;
  if (!pack) return {};
  const { bonusOrDiscount, discountType } = getPaymentEventDiscountProps(context, method);
  return {
    livestreamId: room.livestreamId,
    cheers_balance: useVgStore.getState().inflowBalance,
    inr_value: pack.amount,
    cheers_value: pack.virtualAmount,
    bonus_or_discount: bonusOrDiscount,
    discount_type: discountType,
    flash_sale: context.flashSale,
    referrer_component: context.referrer,
    transaction_id: context.transactionId,
    payment_gateway: method,
  };
}

const getCommonEventData = (context: PaymentContext, method: string) =>
  context.pack && {
    ...purchaseFields(context, method),
    transaction_type: 'purchase',
    ...roomFields(context.room),
  };

/** The user has chosen how to pay. */
export function sendPaymentMethodEvent(
  context: PaymentContext,
  method: string,
  isRetry: boolean,
  extraData?: Fields,
) {
  const { pack, room, bonuses } = context;
  if (!pack) return;
  EventModule.trackWhereItHappens(room, {
    eventId: EventId.PAYMENT_METHOD,
    ...purchaseFields(context, method),
    retry_flag: isRetry,
    ...bonusFields(bonuses),
    ...bannerField(bonuses),
    ...extraData,
    ...roomFields(room),
  });
}

/** The same choice on the checkout page, in a table with names of its own. */
function sendSelectPaymentMethodEvent(context: PaymentContext, extraData: Fields) {
  const { pack, room } = context;
  if (!pack) return;
  const { bonusOrDiscount, discountType } = getPaymentEventDiscountProps(context, 'RZPCT');
  EventModule.trackWhereItHappens(room, {
    livestreamId: room.livestreamId,
    eventId: EventId.SELECT_PAYMENT_METHOD,
    cheersBalance: useVgStore.getState().inflowBalance,
    inrValue: pack.amount,
    cheersValue: pack.virtualAmount,
    bonus_or_discount: bonusOrDiscount,
    discount_type: discountType,
    flash_sale: context.flashSale,
    referrerComponent: context.referrer,
    transactionID: context.transactionId,
    paymentGateway: 'RZPCT',
    codePushVersion: useUserStore.getState().codePushData?.label || `V${codepushLabel}`,
    retry_flag: context.isPageRetry,
    ...bonusFields(context.bonuses),
    ...extraData,
    ...roomFields(room),
  });
}

/** An event whose id and fields are the checkout page's own. */
function sendPaymentMethodEventNewTable(
  { pack, room, isPageRetry }: PaymentContext,
  method: string,
  extraData: Fields,
) {
  if (!pack) return;
  EventModule.trackWhereItHappens(room, {
    eventId: extraData.eventId as number,
    payment_gateway: method,
    retry_flag: isPageRetry,
    ...extraData,
    ...roomFields(room),
  });
}

/** What the checkout page tells of its user. */
export function onPaymentEvent(
  context: PaymentContext,
  eventBodyData: Fields = { referrer: context.referrer },
  type: unknown = PaymentEventsType.RECHARGE_WALLET,
) {
  const method = String(eventBodyData.paymentGateway || 'RZPCT');
  switch (type) {
    case PaymentEventsType.SELECT_PAYMENT_METHOD:
      return sendSelectPaymentMethodEvent(context, eventBodyData);
    case PaymentEventsType.RECHARGE_WALLET:
      return sendPaymentMethodEvent(context, method, context.isPageRetry, eventBodyData);
    case PaymentEventsType.GENERIC_EVENT:
      return sendPaymentMethodEventNewTable(context, method, eventBodyData);
  }
}

/** The user has decided between the app store's billing and ours. */
export function sendGiapSelectionEvent(
  { pack, referrer, isGaipEnabled }: PaymentContext,
  paymentOption: string,
  transactionId?: string,
) {
  if (!isGaipEnabled) return;
  const { finalPrice, finalCoins } = priceOf(pack);
  EventModule.trackEvent({
    eventId: EventId.STORE_CHOICE,
    inr_value: finalPrice,
    referrer_component: referrer,
    cheers_value: finalCoins,
    selectedPaymentGateway: paymentOption,
    transactionId,
  });
}

interface TransactionMetaData {
  orderDetails?: OrderDetails;
  /** A purchase in an app store. */
  iapMeta?: { orderId?: string; productId?: string };
  /** The checkout page tells more than is wanted. */
  errorMeta?: Fields;
}

/** A payment has come to an end, or to a step that failed. */
export function sendTransactionStatusEvent(
  context: PaymentContext,
  method: string,
  status: string,
  { orderDetails, iapMeta, errorMeta }: TransactionMetaData = {},
) {
  if (!context.pack) return;
  EventModule.trackWhereItHappens(context.room, {
    eventId: EventId.TRANSACTION_STATUS,
    ...getCommonEventData(context, method),
    transaction_status: status,
    error_code: errorMeta?.error_code || null,
    // Events wait unencrypted, so the store's token stays out. Their readers expect its name.
    error_description: isPage(method) ? errorMeta?.error_description || null : 'purchase_token:',
    error_source: errorMeta?.error_source || null,
    error_step: errorMeta?.error_step || null,
    error_reason: errorMeta?.error_reason || null,
    order_id:
      orderDetails?.orderId ||
      iapMeta?.orderId ||
      `missing orderId for product_id:${iapMeta?.productId ?? ''}`,
    ...bonusFields(context.bonuses),
  });
}

/** For the checkout page, which completes and sends the event of its payment itself. */
export const getEventDataForRazorpayCustom = (context: PaymentContext): EventRecord =>
  EventModule.getEventData({
    ...getCommonEventData(context, 'RZPCT'),
    eventId: EventId.TRANSACTION_STATUS,
    retry_flag: context.isPageRetry,
    ...bonusFields(context.bonuses),
  });
