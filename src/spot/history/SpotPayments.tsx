/*
 * Puts a fixed title above a list of transactions and reports that the page was opened. The list
 * takes its rows from the service that the caller passes in, so this component needs no knowledge
 * of their source.
 */
import { useReferrer } from '../../app/router/referrer';
import { Header } from '../../ui/Header';
import { useEventOnMount } from '../../ui/hooks/useEventOnMount';
import type { ListStoreService } from '../../ui/lists/listStore';
import { TransactionList } from '../../wallet/history/TransactionList';
import type { TransactionRecord } from '../../wallet/types';
import { trackSpotTransactionEvent } from '../../wallet/WalletEventsTracking';

interface SpotPaymentsProps {
  service: ListStoreService<TransactionRecord>;
}

/** What a creator has paid, on either of the two screens. Analytics don't tell them apart. */
export function SpotPayments({ service }: SpotPaymentsProps) {
  const { referrer } = useReferrer();
  // Sent through the hook and not from the render body, where each redraw would report again.
  useEventOnMount(() => trackSpotTransactionEvent({ action: 'page_open', referrer }));
  return (
    <>
      <Header title="Spot Transactions" />
      <TransactionList service={service} isSpotTransactionHistory />
    </>
  );
}
