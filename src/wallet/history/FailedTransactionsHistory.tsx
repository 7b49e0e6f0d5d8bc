/*
 * Shows the pending and failed transactions as a list that loads page by page.
 */
import { useCurrency } from '../../app/hooks/useCurrency';
import { translate } from '../../app/texts';
import { Header } from '../../ui/Header';
import type { ListStoreRequest } from '../../ui/lists/listStore';
import { BlackPage } from '../../ui/shells/BlackPage';
import { TransactionStatus } from '../enums';
import { usePageOpenEvent } from '../usePageOpenEvent';
import { loadTransactions } from './loadTransactions';
import { TransactionList } from './TransactionList';

/** What became of purchases and cash-outs that didn't come to their end, in all currencies. */
export function FailedTransactionsHistory() {
  // Goes to the list alone; the request below names no currency, which is why all of them come.
  const { inFlowCurrency } = useCurrency();
  usePageOpenEvent('open_failed_transaction_page');
  return (
    <BlackPage underHomeBar>
      <Header title={translate('failedTransactions')} />
      <TransactionList service={openOrders} currency={inFlowCurrency} />
    </BlackPage>
  );
}

/**
 * Of the list's request only the offset is used, so the two statuses hold for each page.
 */
const openOrders = ({ offset }: ListStoreRequest) =>
  loadTransactions(offset, { status: [TransactionStatus.PENDING, TransactionStatus.FAILED] });
