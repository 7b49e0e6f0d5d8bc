import { callHost, hostHas } from './callHost';

const MODULE = 'InAppBilling';

const ERROR_CODES = {
  API_ERROR: 'api_error',
  BILLING_ERROR: 'billing_error',
  USER_CANCELLED: 'user_cancelled',
};

const hostCodes = callHost<Partial<typeof ERROR_CODES>>(MODULE, 'getConstants');

/**
 * Purchases in the platform's own store. The result is a JSON text about the purchase, or nothing
 * on a host without store billing; a failed purchase rejects with one of the codes.
 */
export const NativeInAppBilling = {
  API_ERROR: hostCodes?.API_ERROR ?? ERROR_CODES.API_ERROR,
  BILLING_ERROR: hostCodes?.BILLING_ERROR ?? ERROR_CODES.BILLING_ERROR,
  USER_CANCELLED: hostCodes?.USER_CANCELLED ?? ERROR_CODES.USER_CANCELLED,

  /** Android. The older method doesn't know our transaction. */
  startPurchaseFlow: (productId: string, transactionId: string) =>
    hostHas(MODULE, 'startPurchaseFlowV2')
      ? callHost<Promise<string>>(MODULE, 'startPurchaseFlowV2', productId, transactionId)
      : callHost<Promise<string>>(MODULE, 'startPurchaseFlow', productId),

  /** iOS, where the host takes the whole recharge pack, and as a record. */
  startPurchaseFlowIOS: (product: object, transactionId: string) =>
    callHost<Promise<string>>(
      MODULE,
      hostHas(MODULE, 'startPurchaseFlowV2') ? 'startPurchaseFlowV2' : 'startPurchaseFlow',
      product,
      transactionId,
    ),

  closePaymentFlow: () => callHost(MODULE, 'closePaymentFlow'),

  /** Lets the host settle purchases that an earlier run left open. */
  queryPurchases: () => callHost(MODULE, 'queryPurchases'),
};
