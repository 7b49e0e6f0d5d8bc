import type { Cursor, ListStoreService } from '../../ui/lists/listStore';
import type { PaymentPage, TransactionRecord } from '../types';

/** Lets the shared list read what the servers of other features know of payments. */
export function paymentPages(
  fetchPage: (page: { offset?: Cursor }) => Promise<PaymentPage>,
): ListStoreService<TransactionRecord> {
  return async function serviceWrapper({ offset }) {
    const { data } = await fetchPage({ offset });
    return { data: data.transactions, offset: data.offset };
  };
}
