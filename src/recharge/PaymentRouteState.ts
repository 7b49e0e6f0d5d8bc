import type { GatewayCode } from '../app/rechargeOption';
import type { PaymentScreenMode, PaymentSourceScreen } from './enums';
import type { FlashSaleMeta, PaymentOnboardingMeta } from './types';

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
}
