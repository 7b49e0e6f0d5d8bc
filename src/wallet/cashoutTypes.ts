import type { RedeemPaymentMethodType, VendorStatus } from './enums';

/** The user's balances as this device knows them; the server checks them against its own. */
export interface BalanceProof {
  creditBalanceAmount: number;
  debitBalanceAmount: number | null;
  totalDebitEarnedAmount: number | null;
}

/** What the user may cash out, and what a typed amount comes to. Amounts are earned coins. */
export interface CashoutLayoutRecord {
  balance: number;
  balanceINR: number;
  /** Of one cash-out. */
  minimumRedeemable: number;
  maximumRedeemable: number;
  /** In spite of its name: the most that a new account may receive within 24 hours. */
  minimumCashoutForNewAccount: number;
  maximumBankAccounts?: number;
  /** The phone number must be verified first. */
  isUserVerificationReq?: boolean;
  isCashoutBanner?: boolean;
  /** Held back for a while; the text says why. */
  blockedAmount?: number;
  blockedAmountText?: string;
  // Only for a typed amount.
  cashOutAmount?: number;
  /** Before and after tax. */
  cashOutAmountINR?: number;
  postTaxINR?: number;
}

/** An account that money can be paid out to. */
export interface PayoutAccountRecord {
  id: string;
  type: `${RedeemPaymentMethodType}`;
  vendorStatus: `${VendorStatus}`;
  /** The account number as the server shows it. */
  identifier?: string;
  bankName?: string;
  bankImgUrl?: string;
  /** What it may receive within 24 hours is limited. */
  isNewAccount?: boolean;
  cashoutAmountIn24Hrs?: number;
  limit24HrsMessage?: string;
}

export interface AddBankAccountRequest extends BalanceProof {
  mode: 'BANK-ACCOUNT';
  accountDetails: {
    bankAccount: { name: string; ifsc: string; accountNumber: string };
    phone: '';
  };
  gatewayName: 'RZPAY';
}

export interface InvoiceRequest {
  accountId: string;
  /** Earned coins. */
  totalAmount: number;
  currency: string;
  withdrawalCurrency: 'INR';
}

export interface InvoiceRecord {
  /** The number by which a cash-out names it. */
  id: string;
  orderId?: string;
  createdAt?: number | string;
  accountMeta?: { name?: string; bankName?: string; identifier?: string };
  invoiceItems?: { name: string; amountINR: number | string }[];
  totalAmountINR?: number | string;
  /** The PDF. */
  documentUrl?: string;
}

/** What `FULLSCREEN_WALLET_TRANSACTION_INVOICE` is opened with: an invoice to be made, or an old one. */
export type InvoiceRouteState =
  | { title: 'Summary'; bankId: string; amountToRedeem: number }
  | { title?: 'Invoice'; invoiceId: string };

/** What `FULLSCREEN_ADD_BANK_ACCOUNT` is opened with. */
export interface AddBankAccountRouteState {
  /** What the user is about to cash out; -1 when nobody knows. */
  cashoutAmount?: number;
}

// The check of the phone number

export interface NumberCheck {
  /** The number belongs to another account; the message says so. */
  phoneNoLinked?: boolean;
  linkedMessage?: string;
}

/** A code and the number that it was sent to. Numbers begin with the calling code, without "+". */
export interface CodeCheck {
  phone: { countryCode: string; phoneNo: string; otp: string };
}

export interface CodeCheckAnswer {
  success?: boolean;
  /** The code was refused. */
  data?: { err?: { msg?: string } };
}
