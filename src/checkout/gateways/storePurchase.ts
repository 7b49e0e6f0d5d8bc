import { statusOf } from '../../app/api/outcome';
import { NativeInAppBilling } from '../../app/host/NativeInAppBilling';
import { isRecord, parseSecretJson } from '../../app/json';
import { translate } from '../../app/texts';
import { Status } from '../../ui/status/Status';
import { PaymentGatewayStatus } from '../enums';
import type { Outcome } from '../state';
import type { OrderDetails } from '../types';
import { isStillTheirs, type Purchase } from './Purchase';

// What both app stores have in common. The host settles a purchase with our server: we send nothing.

export type StoreEnd = Outcome | { kind: 'cancelled' };

/**
 * Tells the sheet by which order the purchase goes on, just before the store opens: from then on the
 * money may move. Fails once the sheet has given up.
 */
export type NameOrder = (order: string, orderDetails?: OrderDetails) => void;

/** Pays in one of the stores. Never fails. */
export type PayInStore = (purchase: Purchase, nameOrder: NameOrder) => Promise<StoreEnd>;

export interface StoreResult {
  status?: string;
  message?: string;
  orderId?: string;
  productId?: string;
}

/** Nothing from a host without a store. What can't be read may have been paid, like a pending one. */
export function readResult(answer: unknown): StoreResult | undefined {
  if (!answer) return undefined;
  const result = parseSecretJson<StoreResult>(answer);
  return isRecord(result) ? result : { status: Status.PENDING };
}

export interface StoreFailure {
  /** The store's or the host's. */
  code?: string;
  message: string;
  userInfo?: StoreResult;
}

export function readFailure(error: unknown): StoreFailure {
  if (isRecord(error) && 'code' in error) return error as unknown as StoreFailure;
  return { message: translate('genericError') };
}

export const NOT_PAID = {
  kind: 'failed',
  rechargeStatus: PaymentGatewayStatus.PAYMENT_FAILURE,
} as const;

/** How a purchase ends that failed with this code. */
export function endOf({ code }: StoreFailure): StoreEnd {
  switch (code) {
    case NativeInAppBilling.USER_CANCELLED:
      return { kind: 'cancelled' };
    case NativeInAppBilling.API_ERROR:
      return { kind: 'failed', rechargeStatus: PaymentGatewayStatus.ACKNOWLEDGE_FAILURE };
    default:
      return NOT_PAID;
  }
}

/** Money for an order that nobody knows would be lost, and so would another user's. */
export function checkOrder(purchase: Purchase, order?: string): string {
  if (!order) throw new Error('The order has no id');
  if (!isStillTheirs(purchase)) throw new Error('Another user has logged in');
  return order;
}

/** For reports. The failure's own words may hold a purchase token. */
export const statusText = (error: unknown) =>
  `status=${statusOf(error) ?? readFailure(error).code ?? 'none'}`;
