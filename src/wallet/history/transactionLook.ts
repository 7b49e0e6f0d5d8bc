import { formatToDateTime } from '../../app/format/dates';
import type { useCurrency } from '../../app/hooks/useCurrency';
import { TransactionStatus } from '../enums';
import type { TransactionRecord } from '../types';

/** The currency of what was paid in money. */
export const RUPEES = 'INR';

export const signOf = ({ transactionType }: TransactionRecord) =>
  transactionType === 'DEBIT' ? '-' : '';

/** The money is on its way to the user's bank. */
export const isPendingCashout = ({ status, transactionType }: TransactionRecord) =>
  status === TransactionStatus.PENDING && transactionType === 'PAYOUT';

/** "" for a moment that is missing, or that nobody can read. */
export function writeMoment(moment: TransactionRecord['createdAt'], pattern: string): string {
  const text = moment ? formatToDateTime(moment, pattern) : '';
  return text === 'Invalid Date' ? '' : text;
}

interface Context {
  /** The transaction's currency. */
  currencyName?: string;
  /** It stands in the history of another feature. */
  isSpotTransactionHistory: boolean;
  currencies: Pick<ReturnType<typeof useCurrency>, 'inFlowCurrency' | 'outFlowCurrency'>;
}

interface TransactionDetails {
  /** "" where there is none. */
  shownId: string;
  status: string;
  /** Money came back: its invoice is a credit note. */
  isCreditNote: boolean;
  /** A cash-out's invoice has a screen of its own; the others are only files. */
  invoice: 'screen' | 'file' | null;
}

export function detailsOf(
  transaction: TransactionRecord,
  { currencyName, isSpotTransactionHistory, currencies }: Context,
): TransactionDetails {
  const { orderId, status, balanceName, operationType, transactionType } = transaction;
  const isRupees = currencyName === RUPEES;
  const isCreditNote =
    (balanceName === 'RECHARGE' && operationType === 'REVERT') ||
    (isRupees && transactionType === 'CREDIT');

  function invoice(): TransactionDetails['invoice'] {
    if (!orderId) return null;
    if (isRupees) return status === 'SUCCESS' || status === 'REFUND' ? 'file' : null;
    if (!transaction.isDownloadable) return null;
    if (currencyName === currencies.outFlowCurrency) return 'screen';
    return currencyName === currencies.inFlowCurrency ? 'file' : null;
  }

  const isRefundOfSpot = isRupees && isCreditNote && isSpotTransactionHistory;
  return {
    shownId: orderId ? (isRefundOfSpot ? `r_${orderId}` : orderId) : '',
    status: status ?? 'Completed',
    isCreditNote,
    invoice: invoice(),
  };
}
