import { ImageUrls } from '../ui/ImageUrls';

export enum PlanType {
  BLUE = 'BLUE',
  PLUS = 'PLUS',
}

interface Plan {
  text: string;
  type: PlanType;
  /** A badge beside the name. */
  meta?: { text: string };
}

/** In the order of their tabs. */
export const PLANS: readonly Plan[] = [
  { text: 'Zubi Blue', type: PlanType.BLUE },
  { text: 'Zubi Plus', type: PlanType.PLUS, meta: { text: 'NEW' } },
];

/** The plans as analytics know them. */
export const EVENT_ENTITY: Record<PlanType, string> = {
  BLUE: 'Zubi Premium',
  PLUS: 'Zubi Plus',
};

/** The two ends of a gradient. */
export const THEME_COLORS: Record<PlanType, readonly [string, string]> = {
  BLUE: ['#2896FF', '#37E6FF'],
  PLUS: ['#FF8700', '#FF0F46'],
};

/** How a subscription stands, as the server writes it. */
export enum SUBSCRIPTION_STATUS {
  INITIATED = 'INITIATED',
  PAYMENT_IN_PROGRESS = 'PAYMENT_IN_PROGRESS',
  PAYMENT_FAILED = 'PAYMENT_FAILED',
  UNDER_REVIEW = 'UNDER_REVIEW',
  ACTIVE = 'ACTIVE',
  REJECTED = 'REJECTED',
  EXPIRING_SOON = 'EXPIRING_SOON',
  EXPIRED = 'EXPIRED',
  ID_VERIFICATION_PENDING = 'ID_VERIFICATION_PENDING',
}

/** From so many days before its end on a plan counts as expiring soon. */
export const SUBSCRIPTION_EXPIRY_DIFF = 7;

export enum MENU_ITEM_KEYS {
  SUBSCRIPTION = 'SUBSCRIPTION',
  BENEFITS = 'BENEFITS',
  HISTORY = 'HISTORY',
  FAQ = 'FAQ',
}

/** Where there is nothing else to show. */
export const TEXT_MESSAGE = {
  PAYMENT_IN_PROGRESS: 'Your payment is currently being processed. It could take up to 10-15 min.',
  REJECTED: 'Your application got rejected. Contact Help & Support',
  /** For who has no subscription. */
  DEFAULT_MSG: 'Coming Soon on Zubi....',
} as const;

export const PROCESSING_DESC =
  'Your payment processing is taking longer than usual. Please check again in 10-15 minutes.';

/** What kind of purchase it is, as the server writes it. */
export const PURCHASE_TYPE = { NEW: 'NEW', RENEW: 'BUY_AGAIN', EXTEND: 'EXTEND' } as const;

export const EXTENSION_CTA = {
  EXTEND_NOW: 'Extend Plan Validity',
  GET_EXTENSION: 'GET EXTENSION',
  GET_ZUBI_BLUE: 'GET ZUBI BLUE',
  GET_ZUBI_PLUS: 'GET ZUBI PLUS',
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

export interface PaymentOption {
  name: PaymentOptionType;
  iconUrl: string;
}

export const INITIAL_PAYMENT_OPTION: PaymentOption = { name: PaymentOptionType.INR, iconUrl: '' };

export const PAYMENT_OPTIONS: readonly PaymentOption[] = [
  INITIAL_PAYMENT_OPTION,
  { name: PaymentOptionType.MINTS, iconUrl: ImageUrls.ZODA_ICON },
];

/** So many of each make a rupee of a plan's price. */
export const CURRENCY_CONVERSION_MULTIPLES = { INR_TO_ZODA: 2 } as const;

/** The earnings as the server calls them. */
export const ZODA_CURRENCY = 'ZODA';

/** How a payment out of the earnings was answered. */
export const Status = { SUCCESS: 'SUCCESS' } as const;
