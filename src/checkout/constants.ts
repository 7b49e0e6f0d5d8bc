import settings from '../../settings.json';
import { config } from '../app/config';
import { PaymentOptionType } from '../app/constants';
import { translate } from '../app/texts';
import type { Gateway } from '../recharge/paymentMethods';
import { ImageUrls } from '../ui/ImageUrls';
import { PaymentGatewayStatus } from './enums';

const { APPLE_STORE, GOOGLE_PLAY, RAZORPAY, RAZORPAY_CUSTOM } = PaymentOptionType;

// The two checkout pages. This file is first loaded with a screen that takes money, and by then the
// host has chosen the environment.
export const CUSTOM_CHECKOUT_URL = config.activeConfig.paymentUrl;
export const CHECKOUT_URL = `${config.activeConfig.apiUrl}currency-service/v1/public/static/razorpayCheckout`;

/** What the app store says about the choice between its own billing and ours. */
export const giapLearnMoreUrl = settings.storeBillingHelpUrl;

interface MethodLook {
  imageUrl: string;
  title: string;
  subtitle: string;
}

const cards = {
  imageUrl: ImageUrls.VG_PAYMENT_RAZORPAY_GENERIC,
  title: 'UPI, Credit/Debit cards, Netbanking',
};
const giftCards = { imageUrl: ImageUrls.VG_PAYMENT_GOOGLE, title: 'Preferable for gift cards' };

/** The rows of the list of payment methods. */
export const PaymentOptionsMetaData: Record<Gateway, MethodLook> = {
  [GOOGLE_PLAY]: { ...giftCards, subtitle: 'Powered by Google Play' },
  [RAZORPAY]: { ...cards, subtitle: 'Powered by Razorpay' },
  [RAZORPAY_CUSTOM]: { ...cards, subtitle: '' },
  [APPLE_STORE]: { ...giftCards, subtitle: 'Powered by Apple Pay' },
};

interface StatusHeading {
  titleColor: string;
  title: string;
  subtitle: string;
}

const processing = { titleColor: '#F48C06', title: 'Processing', subtitle: 'Please wait' };
const failed = { titleColor: '#FC3361', title: 'Transaction Failed' };
const refunded = {
  ...failed,
  subtitle:
    'If amount has been debited from your account, we will process refund to your account within 24-48 Hours',
};

/** The heading over a payment's outcome; none before it starts and after it was closed. */
export const PaymentTransactionMetaData: Partial<Record<PaymentGatewayStatus, StatusHeading>> = {
  [PaymentGatewayStatus.INITIATED]: processing,
  [PaymentGatewayStatus.PROCESSING]: processing,
  [PaymentGatewayStatus.PAYMENT_SUCCESS]: processing,
  [PaymentGatewayStatus.ACKNOWLEDGE_PROCESSING]: processing,
  [PaymentGatewayStatus.PAYMENT_FAILURE]: {
    ...failed,
    subtitle: 'Payment processing failed due to error at bank or wallet gateway',
  },
  [PaymentGatewayStatus.ACKNOWLEDGE_FAILURE]: refunded,
  [PaymentGatewayStatus.ACKNOWLEDGE_GATEWAY_FAILURE]: refunded,
  [PaymentGatewayStatus.ACKNOWLEDGE_SUCCESS]: {
    titleColor: '#28C88E',
    title: 'Payment Successful',
    subtitle: 'Amount has been debited from your account, Coins have been added to your wallet.',
  },
  [PaymentGatewayStatus.ACKNOWLEDGE_REJECT]: { ...failed, subtitle: 'Unable to process request' },
  [PaymentGatewayStatus.TRY_LATER]: {
    titleColor: '#ffffff',
    title: 'OOPS',
    subtitle: translate('try_later'),
  },
};

interface BillingChoice {
  icon: string;
  name: string;
  optionsIcon: string;
}

/** Our billing or the app store's, where the user may choose. */
export const GiapPaymentMethodsConstant: Partial<Record<PaymentOptionType, BillingChoice>> = {
  [RAZORPAY_CUSTOM]: {
    icon: ImageUrls.ZUBI_ICON,
    name: 'Zubi',
    optionsIcon: ImageUrls.ZUBI_PAYMENT_OPTIONS,
  },
  [GOOGLE_PLAY]: {
    icon: ImageUrls.GOOGLE_PLAY,
    name: 'Google Play',
    optionsIcon: ImageUrls.GOOGLE_PAYMENT_OPTIONS,
  },
};

/** The number by which the checkout page knows its own experiment's variants. */
export const vpsrExpConstants: Record<string, number | undefined> = {
  control: 0,
  'variant-1': 0,
  'variant-2': 1,
  'variant-3': 2,
  'variant-4': 3,
  'variant-5': 4,
  'variant-6': 5,
  'variant-7': 6,
};
