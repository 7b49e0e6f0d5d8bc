/*
 * Fetches one page of transactions and renames its parts for the shared list: page becomes the
 * next offset, entities the filters.
 */
import type { ListStorePage, ListStoreRequest } from '../../ui/lists/listStore';
import { WalletService } from '../service';
import type { TransactionRecord } from '../types';

/**
 * Without offset, which loadTransactions sets itself.
 */
type Query = Omit<Parameters<typeof WalletService.getTransactionsData>[0], 'offset'>;

/** One page, in the shared list's words. */
export async function loadTransactions(
  offset: ListStoreRequest['offset'],
  query: Query,
): Promise<ListStorePage<TransactionRecord>> {
  // The first page has no offset yet and is asked for as 0.
  const { data } = await WalletService.getTransactionsData({
    ...query,
    offset: Number(offset ?? 0),
  });
  return { data: data.transactionHistory, offset: data.page, filters: data.entities };
}
