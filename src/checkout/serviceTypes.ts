export interface UpiApp {
  /** Its package on Android, also on an iPhone. */
  packageName?: string;
  [field: string]: unknown;
}

/** What the checkout page offers. Most of it passes through us unread. */
export interface PaymentMethodData {
  upiIntentList?: UpiApp[];
  PREFERRED_PAYMENT_MODE?: {
    UPI_PAYMENTS?: UpiApp[] | null;
    sectionList?: unknown[];
    [field: string]: unknown;
  };
  /** The variant of the page's own experiment. */
  vpsrExpVariant?: string;
  /** The same as the page wants it. */
  vpsrExp?: number;
  [field: string]: unknown;
}

/** What the user has paid with before. */
export interface SavedMethods {
  CREDIT_AND_DEBIT_CARDS?: {
    cards?: { id: string; maskedCard: string; bankName?: string; icon?: string; name?: string }[];
  };
  UPI_PAYMENTS?: { upis?: { id: string; username: string; handle: string; name?: string }[] };
  WALLETS?: {
    wallet?: {
      walletName: string;
      balance?: number;
      icon?: string;
      poweredByRazorpay?: boolean;
      isEnabled?: boolean;
    }[];
  };
}

export interface Subscription {
  id: string;
  entity?: string;
  entityId?: string;
  name?: string;
  description?: string;
  icon?: string;
  /** Rupees. */
  amount?: number;
  /** Seconds since 1970. */
  lastOrderDate?: number;
  nextOrderDate?: number;
  paymentMethod?: { type?: string; icon?: string; identifier?: string; bankName?: string };
}
