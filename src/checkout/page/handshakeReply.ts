import type { PaymentData } from '../../app/componentData';
import { PaymentOptionType } from '../../app/constants';
import { isPaymentV2Available } from '../../app/hostVersion';
import { priceOf } from '../../recharge/price';
import { AmountDenomination } from '../enums';
import type { Payment } from '../Payment';
import type { PaymentMethodData } from '../serviceTypes';

/** What a checkout page is opened for. */
export interface PagePurchase {
  payment: Payment;
  isWelcomePack?: boolean;
  isSubscription?: boolean;
  referrerSource: string;
  paymentMethodData?: PaymentMethodData;
}

/** What is known only when the page asks. */
interface Answer {
  /** The page's own mark on its question. */
  timestamp: unknown;
  /** The user's credentials. */
  headers: Record<string, string>;
  /** Packages. */
  availableApps: string[];
  commonBodyData: PaymentData['commonBodyData'];
  inFlowCurrencyName: string;
  isPowerUser: boolean;
}

const { RAZORPAY_CUSTOM, GOOGLE_PLAY, SETU, PAYTM_INTENT } = PaymentOptionType;

/** All that our checkout page needs to take the payment. */
export function handshakeReply(purchase: PagePurchase, answer: Answer) {
  const { payment, isWelcomePack = false, isSubscription = false } = purchase;
  const pack = payment.selectedRecharge;
  const { finalPrice, finalCoins } = priceOf(pack, payment.selectedPayment);
  return {
    headers: answer.headers,
    timestamp: answer.timestamp,
    amount: finalPrice,
    eventData: payment.getEventData(),
    finalCoinsAmount: finalCoins,
    inFlowCurrencyName: answer.inFlowCurrencyName,
    productId: pack?.razorPayProductId,
    availableApps: answer.availableApps,
    commonBodyData: answer.commonBodyData,
    isPaymentV2Available: isPaymentV2Available(),
    isWelcomePack,
    saveCard: true,
    referrer: purchase.referrerSource,
    paymentMethods: [RAZORPAY_CUSTOM, GOOGLE_PLAY, SETU, PAYTM_INTENT],
    isPowerUser: answer.isPowerUser,
    isSubscription,
    paymentMethodData: purchase.paymentMethodData,
    // The amount is in rupees all the same. The page knows, and expects the word.
    amountDenomination: AmountDenomination.PAISA,
  };
}
