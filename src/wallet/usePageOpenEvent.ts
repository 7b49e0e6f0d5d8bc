import { useReferrer } from '../app/router/referrer';
import { useEventOnMount } from '../ui/hooks/useEventOnMount';
import { WalletEventsTracking } from './WalletEventsTracking';

/** Tells that a page of the wallet was opened. Coming back to it doesn't count. */
export function usePageOpenEvent(action: string) {
  const { referrer } = useReferrer();
  useEventOnMount(() =>
    // Analytics expect the referrer in both places.
    WalletEventsTracking.trackFAQTransactionHistoryEvent(action, referrer, referrer),
  );
}
