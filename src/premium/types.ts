import type {
  MENU_ITEM_KEYS,
  PlanType,
  PRICE_BREAKUP_TYPE,
  PURCHASE_TYPE,
  SUBSCRIPTION_STATUS,
  ZODA_CURRENCY,
} from './constants';
import type { IdCollectionAction } from './idProof/texts';

/** All that the premium screen is drawn from. An empty record means that there is nothing to sell. */
export interface SubscriptionData {
  /** Absent until the user has begun to buy one. */
  subscription?: Subscription;
  /** Bought already, and begins when the current one ends. */
  upcomingSubscription?: UpcomingSubscription;
  zubiBlueHub?: { header?: string; itemList?: HubItem[] };
  /** What the user may buy. */
  eligiblePlans?: Partial<Record<PlanType, boolean>>;
  eligibleOffers?: EligibleOffers;
  availablePlans?: PremiumPlan[];
  availableZubiPlusPlans?: PremiumPlan[];
  /** The address of the terms. */
  privacyPolicy?: string;
}

/** By the offer's id. */
export type EligibleOffers = Record<string, boolean | undefined>;

export interface Subscription {
  subscriptionId?: string;
  subscriptionStatus?: `${SUBSCRIPTION_STATUS}`;
  planType?: `${PlanType}`;
  planInfo?: { name?: string };
  /** Milliseconds since 1970; 0 or nothing without an end. */
  expiryTime?: number;
  /** Renews itself. */
  isRecurring?: boolean;
}

export interface UpcomingSubscription {
  /** "ACTIVE" means paid and waiting. */
  subscriptionStatus?: `${SUBSCRIPTION_STATUS}`;
  planInfo?: { name?: string };
  startTime?: number;
}

/** A row of the menu. */
export interface HubItem {
  /** Decides where the row leads. */
  key: `${MENU_ITEM_KEYS}`;
  text: string;
  description?: string;
  icon?: string;
}

export interface PremiumPlan {
  planId: number | string;
  /** The plan's name in every shop, and the one by which it is told from the others. */
  planProductId: string;
  name?: string;
  /** A badge beside the name. */
  tag?: string;
  exclusiveFeatures?: string[];
  isRecurring?: boolean;
  autoRenewText?: string;
  priceBreakup?: PriceBreakup;
}

export type PriceBreakup = Partial<Record<`${PRICE_BREAKUP_TYPE}`, PriceEntry>>;

export interface PriceEntry {
  title?: string;
  /** Rupees. Zero or below takes something off. */
  value?: number;
  /** The place in the list. Without one, or with 0, it isn't listed. */
  order?: number;
}

export type PurchaseType = (typeof PURCHASE_TYPE)[keyof typeof PURCHASE_TYPE];

export interface SubscriptionRequest {
  planId: string;
  purchaseType: PurchaseType;
  /** "" without one. */
  currentSubscriptionId: string;
  isRecurring: boolean;
  planType: PlanType;
}

export interface MintPayment {
  /** Mints. */
  amount: number;
  subscriptionId: string;
  planId: PremiumPlan['planId'];
  currency: typeof ZODA_CURRENCY;
}

export interface IdDocument {
  accountType: string;
  idType: string;
  /** Where the photo was uploaded to. */
  idUrl: string;
  subscriptionId: string;
  action?: IdCollectionAction;
}

export interface IdDocumentAnswer {
  /** "success" once the photo was checked. */
  message?: string;
  /** The name that stands on the document. */
  adminName?: string;
  /** Why the document was refused. */
  error?: string;
}
