import type { FaqEntry } from '../ui/faq/ChildFAQs';
import type { ModalMessage } from '../ui/modals/GenericModal';
import type { ParagraphType, WalletCarouselAction, WalletInfoSectionTypes } from './enums';

// The wallet's page

export interface InflowSection {
  tabType: `${WalletInfoSectionTypes.INFLOW_TAB}`;
  /** The currency's code. */
  currency: string;
  totalBalance?: number;
  /** What the user can spend. */
  availableBalance?: number;
  isInflowCurrencyEnabled?: boolean;
  /** Says why no coins can be added. */
  redeemModalData?: ModalMessage;
}

export interface OutflowSection {
  tabType: `${WalletInfoSectionTypes.OUTFLOW_TAB}`;
  currency: string;
  availableBalance?: number;
  /** The same in rupees. */
  balanceINR?: number;
  isRedeemEnabled?: boolean;
  /** For analytics. */
  redeemable?: unknown;
  /** Says why nothing can be redeemed. */
  redeemModalData?: ModalMessage;
  /** The part of the balance that can't be cashed out. */
  nonRedeemableBalance?: number;
  /** Explains that part, which is only shown with it. */
  nonRedeemableTooltip?: string;
}

/** One part of the wallet's page; the server decides on them and their order. */
export type WalletInfoSection =
  | InflowSection
  | OutflowSection
  | { tabType: `${WalletInfoSectionTypes.EARNING_GRAPH}` }
  | { tabType: `${WalletInfoSectionTypes.DESCRIPTION}`; data?: WalletDescription }
  | { tabType: `${WalletInfoSectionTypes.CAROUSEL}`; data?: WalletBanner[] };

export interface WalletBanner {
  /** The picture. */
  url: string;
  /** Stands under it. */
  text?: string;
  actionType: `${WalletCarouselAction}`;
  action?: unknown;
}

/** A heading with the texts below it, perhaps with a video. */
export interface WalletDescription {
  heading: string;
  initiallyCollapsed?: boolean;
  paragraphs?: (
    | { type: `${ParagraphType.PARA}`; text: string }
    | { type: `${ParagraphType.QNA}`; question: string; answer: string }
    | { type: `${ParagraphType.POINTS}`; points: string[] }
  )[];
  headingVideo?: { ctaText: string; ctaLeftIcon?: string; videoMeta: { videoUrl: string } };
}

/** What was earned in a time. The four maps are keyed by where it came from. */
export interface EarningsRecord {
  totalEarnings?: number;
  totalEarningsInINR?: number;
  earnings?: Record<string, number>;
  descriptions?: Record<string, string>;
  /** Percent of the total. */
  percentiles?: Record<string, number>;
  colorCodes?: Record<string, string>;
}

// Transactions and questions

/** Servers of several features send these, and any field may be missing. */
export interface TransactionRecord {
  icon?: string;
  title?: string;
  subheading?: string;
  createdAt?: number | string;
  /** In the record's currency. */
  amount?: number | string;
  /** "DEBIT", "CREDIT", or "PAYOUT" for a cash-out. */
  transactionType?: string;
  /** None once it is completed. */
  status?: string;
  /** A currency's code, or "INR". The list's own when missing. */
  currency?: string;
  orderId?: string;
  balanceName?: string;
  operationType?: string;
  /** There is an invoice. */
  isDownloadable?: boolean;
}

/** How the servers of other features send them. */
export interface PaymentPage {
  data: {
    transactions?: TransactionRecord[];
    /** Where the next page starts; none follows after 0, -1 or nothing. */
    offset?: number;
  };
}

export interface TransactionPage {
  transactionHistory?: TransactionRecord[];
  /** Where the next page starts; none follows after 0, -1 or nothing. */
  page?: number;
  /** What the list can be narrowed to. */
  entities?: { id: string; name: string }[];
}

export interface WalletQuestion {
  faqId: string;
  question: string;
  subQuestions: FaqEntry[];
}
