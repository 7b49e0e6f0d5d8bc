/*
 * Loads the user's subscriptions and cancels them one at a time. A cancellation is tracked, marked
 * in cancelling, sent, and then told of in a toast. An error is not yet a failure: isGoneAfter
 * looks at the list to see whether the subscription has gone all the same.
 */
import { useState } from 'react';
import { EventModule } from '../../app/analytics/EventModule';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { Toast } from '../../app/host/Toast';
import { getUserId } from '../../app/user/identity';
import { PaymentsService } from '../../checkout/service';
import type { Subscription } from '../../checkout/serviceTypes';
import { useRemovableList } from './useRemovableList';

/**
 * An answer without subscriptions counts as an empty list.
 */
const fetchSubscriptions = async () =>
  (await PaymentsService.getSubscriptions()).data?.subscriptions ?? [];

/**
 * Sent before the request, so it counts the click and not the outcome.
 */
function trackCancel({ entity, entityId, id, amount, paymentMethod }: Subscription) {
  EventModule.trackEvent({
    eventId: 940239447,
    entity,
    entityId,
    subscriptionID: id,
    inr_value: amount,
    payment_method: paymentMethod?.type,
    status: 'CANCEL_click',
  });
}

export type SubscriptionList = ReturnType<typeof useSubscriptions>;

/** What the user pays for again and again. */
export function useSubscriptions() {
  const { data, isGoneAfter, ...list } = useRemovableList(fetchSubscriptions);
  /** The id of the one that is being cancelled. */
  const [cancelling, setCancelling] = useState<string | null>(null);

  async function sendCancel({ id, entity }: Subscription): Promise<boolean> {
    try {
      await PaymentsService.cancelSubscriptions(id, entity ?? '');
      list.reload();
      return true;
    } catch (error) {
      ErrorHandler.report(error);
      // Unless the server has refused, this waits for a list that loads, and cancelling stays set
      // until then.
      return isGoneAfter(error, (listed) => listed.some((other) => other.id === id));
    }
  }

  /** Yields whether it is cancelled. */
  const cancel = useOneAtATime(async (subscription: Subscription) => {
    // If another user has logged in by the time the answer comes, no toast is shown, though the
    // result is still returned.
    const userId = getUserId();
    trackCancel(subscription);
    setCancelling(subscription.id);
    const isCancelled = await sendCancel(subscription);
    setCancelling(null);
    if (getUserId() === userId) {
      Toast.show(
        isCancelled ? 'Subscription removed' : 'Subscription could not be deleted',
        Toast.SHORT,
      );
    }
    return isCancelled;
  });

  return { ...list, subscriptions: data, cancelling, cancel };
}
