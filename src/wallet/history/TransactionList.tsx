/*
 * Joins a page-loading service to the shared endless list and draws each record as a
 * TransactionItem. The caller chooses the service, so the same list serves the wallet's tabs and
 * the histories of other features.
 */
import { useCallback } from 'react';
import { translate } from '../../app/texts';
import { InfiniteList } from '../../ui/lists/InfiniteList';
import type { ListStoreService } from '../../ui/lists/listStore';
import type { TransactionRecord } from '../types';
import { TransactionItem, type TransactionItemProps } from './TransactionItem';

/**
 * The transaction is left out because the list supplies it row by row.
 */
interface TransactionListProps extends Omit<TransactionItemProps, 'transaction'> {
  service: ListStoreService<TransactionRecord>;
}

/** Transactions, page by page. */
export function TransactionList({
  service,
  currency,
  isSpotTransactionHistory,
}: TransactionListProps) {
  // Stays the same function until one of the two values changes, so a new render of the parent
  // doesn't by itself give the list a new row renderer.
  const renderItem = useCallback(
    ({ item }: { item: TransactionRecord }) => (
      <TransactionItem
        transaction={item}
        currency={currency}
        isSpotTransactionHistory={isSpotTransactionHistory}
      />
    ),
    [currency, isSpotTransactionHistory],
  );
  return (
    <InfiniteList
      service={service}
      renderItem={renderItem}
      getItemKey={keyOf}
      noDataText={translate('noTransactionsText')}
      loginReason="Log in to see your payments"
    />
  );
}

/** By their place: order ids may be missing, or stand on two rows when money came back. */
const keyOf = (_transaction: TransactionRecord, index: number) => String(index);
