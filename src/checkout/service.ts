import { address } from '../app/api/address';
import type { Answer } from '../app/api/answer';
import { facade } from '../app/api/facade';
import type { PaymentData } from '../app/componentData';
import { useUserStore } from '../app/user/userStore';
import { PaymentGateway } from './enums';
import type { PaymentMethodData, SavedMethods, Subscription } from './serviceTypes';
import type { CaptureDetails, OrderDetails } from './types';

interface MethodsRequest {
  saveCard?: boolean;
  /** Paise. */
  amount?: number;
  commonBodyData?: PaymentData['commonBodyData'];
}

const methodsQuery = ({ commonBodyData, ...own }: MethodsRequest) => ({
  // The payment's context comes first, so that it can't replace the caller's own fields.
  params: { ...commonBodyData, ...own },
  // Whoever pays is on the checkout page, which gets the answer as it came.
  keepsEmptyFields: own.amount !== undefined,
});

/** An iPhone sends it with every request, Android only with these. */
const deviceHeader = () => ({
  headers: { 'DEVICE-ID': useUserStore.getState().userData?.deviceId ?? '' },
});

/** Without a record nobody knows what has become of the money. */
const PAID = { isQuiet: true, awaitsRecord: true };

/** When such an answer gets lost, the list tells how it went, and nobody need try again. */
const LISTED = { isQuiet: true };

/** The checkout page, the store and the host go on with the order as the server has written it. */
const HANDED_ON = { keepsEmptyFields: true };

/** One request each. Failures are the caller's to handle. */
export const PaymentsService = {
  // The older currency service.
  createOrder: (order: object) =>
    facade.put<unknown>('currency-service/v1/public/razorpay/createOrder', order, HANDED_ON),
  captureOrder: (result: object) =>
    facade.put<unknown>('currency-service/v1/public/razorpay/capturePayment', result, PAID),
  verifySetuOrder: (order: object) =>
    facade.put<unknown>('currency-service/v1/public/setu/verify', order, PAID),

  /** For App Store purchases on hosts that don't know the orders of the second generation. */
  createApplePayOrder: (params: object) =>
    facade.get<OrderDetails>('currency-service/v1/public/apple-store/init-purchase', {
      params,
      ...HANDED_ON,
    }),

  initiateOrderV2: (order: object) =>
    facade.post<Answer<{ orderId?: string; gatewayTransactionId?: string }>>(
      '/payments-api-gateway/v1/orders',
      order,
      HANDED_ON,
    ),

  captureOrderV2: (result: object, orderId: string) =>
    facade.put<Answer<CaptureDetails>>(
      address`/payments-api-gateway/v1/orders/${orderId}/process`,
      result,
      PAID,
    ),

  captureSubscription: (result: object, orderId: string) =>
    facade.post<Answer<{ order?: { status?: string } }>>(
      address`/payments-api-gateway/v1/subscriptions/${orderId}/authenticate`,
      result,
      PAID,
    ),

  getManagePaymentsData: (request: MethodsRequest = { saveCard: true }) =>
    facade.get<Answer<SavedMethods & PaymentMethodData>>(
      'payments-api-gateway/v1/razorpay/payment-methods',
      methodsQuery(request),
    ),

  getSubscriptionPaymentMethod: (request: MethodsRequest = { saveCard: true }) =>
    facade.get<Answer<PaymentMethodData>>(
      '/payments-api-gateway/v1/subscription/payment-methods',
      methodsQuery(request),
    ),

  deleteSavedToken: (token: string) =>
    facade.delete<unknown>(
      address`payments-api-gateway/v1/razorpay/delete-card/${token}`,
      undefined,
      LISTED,
    ),

  unlinkWallet: (wallet: { vendor: string }) =>
    facade.post<unknown>('payments-api-gateway/v1/wallet/delink', wallet, {
      ...deviceHeader(),
      ...LISTED,
    }),

  /** A code by which the payment website knows the user. */
  fetchUuid: () =>
    facade.post<{ payload: { uuid?: string } }>(
      '/auth-service/public/v2/authorize',
      { responseType: 'code' },
      deviceHeader(),
    ),

  getSubscriptions: () =>
    facade.get<Answer<{ subscriptions?: Subscription[] }>>(
      '/payments-api-gateway/v1/subscriptions?status=ACTIVE',
    ),

  cancelSubscriptions: (id: string, entity: string) =>
    facade.post<unknown>(
      address`/payments-api-gateway/v1/subscriptions/${id}/cancel`,
      { gateway: PaymentGateway.PAYTM_SUBSCRIPTION, entity },
      LISTED,
    ),
};
