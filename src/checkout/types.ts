import type { GatewayCode } from '../app/rechargeOption';
import type { PaymentScreenMode, PaymentSourceScreen } from '../recharge/enums';
import type { FlashSaleMeta, PaymentOnboardingMeta } from '../recharge/types';

/** What an opener of the payment sheet tells it, beside the path. */
export interface PaymentRouteState {
  /** The ways to pay, unless the sheet asks the server for them. */
  paymentOptions?: GatewayCode[];
  fetchPaymentMethods?: boolean;
  /** The user may choose between the app store's billing and ours. */
  isGIAPEnabled?: boolean;
  mode?: `${PaymentScreenMode}`;
  /** The offer that led here. */
  sourceScreen?: `${PaymentSourceScreen}`;
  flashSale?: FlashSaleMeta;
  paymentOnboardingMeta?: PaymentOnboardingMeta;
  referrerSource?: string;
  onSuccess?: () => void;
}

/** An order as the payments server or the checkout page names it. */
export interface OrderDetails {
  /** The server confirms a payment by this id. */
  transactionId?: string;
  orderId?: string;
  [field: string]: unknown;
}

export interface CaptureDetails {
  status?: string;
  /** Shown under a success. */
  message?: string;
}

/** What the checkout page tells. Its own texts, so anything may be missing. */
export interface CheckoutPageMessage {
  /** A `PaymentMessageType` in capitals, or something that we don't know. */
  status: string;
  postMessageData?: Record<string, unknown> & {
    /** Added for a payment in a UPI app: lets the page offer its own choice again. */
    showBottomSheet?: () => void;
  };
}
