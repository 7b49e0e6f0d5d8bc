import { PaymentGatewayStatus } from '../recharge/enums';
import { ImageUrls } from '../ui/ImageUrls';

/** What kind of purchase it is, as the server writes it. */
export const PURCHASE_TYPE = { NEW: 'NEW', RENEW: 'BUY_AGAIN', EXTEND: 'EXTEND' } as const;

export const EXTENSION_CTA = {
  EXTEND_NOW: 'Extend Plan Validity',
  BUY_AGAIN: 'Buy Again',
  GET_EXTENSION: 'GET EXTENSION',
  GET_ZUBI_BLUE: 'GET ZUBI BLUE',
  GET_ZUBI_PLUS: 'GET ZUBI PLUS',
  BUY_AGAIN_BLUE: 'BUY AGAIN',
} as const;

/** The lines that a plan's price is made up of. */
export enum PRICE_BREAKUP_TYPE {
  BULK_BUY_DISCOUNT = 'BULK_BUY_DISCOUNT',
  OCCASIONAL_DISCOUNT = 'OCCASIONAL_DISCOUNT',
  SUBSCRIPTION_PRICE = 'SUBSCRIPTION_PRICE',
  TOTAL_PRICE = 'TOTAL_PRICE',
  MONTHLY_PRICE = 'MONTHLY_PRICE',
  PRICE_PER_MONTH = 'PRICE_PER_MONTH',
}

/** A plan can be paid in money, or out of the user's earnings. */
export enum PaymentOptionType {
  MINTS = 'MINTS',
  INR = 'INR',
}

interface PaymentOption {
  name: PaymentOptionType;
  iconUrl: string;
}

export const INITIAL_PAYMENT_OPTION: PaymentOption = { name: PaymentOptionType.INR, iconUrl: '' };

export const PAYMENT_OPTIONS: readonly PaymentOption[] = [
  INITIAL_PAYMENT_OPTION,
  { name: PaymentOptionType.MINTS, iconUrl: ImageUrls.ZODA_ICON },
];

export const INITIAL_PAYMENT_PROCESS_STATE = {
  processingFlag: false,
  rechargeStatus: PaymentGatewayStatus.PROCESSING,
  loadingState: false,
};

/** So many of each make a rupee of a plan's price. */
export const CURRENCY_CONVERSION_MULTIPLES = { INR_TO_ZODA: 2, INR: 1 } as const;

/** The earnings as the server calls them. */
export const ZODA_CURRENCY = 'ZODA';

/** How a payment out of the earnings was answered. */
export const Status = { SUCCESS: 'SUCCESS' } as const;
