/*
 * Shows the subscriptions that `ManagePayments` passes down, or an error, a loading screen or a
 * note when there is nothing to list. Pressing a row opens the page's fixed path, and the route
 * state tells which subscription is meant.
 */
import { ScrollView } from 'react-native';
import { RoutesList } from '../../app/router/paths';
import { screenPath } from '../../app/router/screenPath';
import { useOpenScreen } from '../../app/router/useOpenScreen';
import { aboveHomeBar } from '../../ui/aboveHomeBar';
import { LoadingScreen } from '../../ui/LoadingScreen';
import { MemberErrorScreen } from '../../ui/MemberErrorScreen';
import { NothingThere } from './NothingThere';
import { SubscriptionItem } from './SubscriptionItem';
import type { SubscriptionList } from './useSubscriptions';

/** What a subscription's page is opened with. The record itself stays with the user's list. */
export interface SubscriptionRouteState {
  /**
   * `ManagePayments` looks this up in its list, so the page shows the current record and closes
   * when it is gone.
   */
  subscriptionId: string;
}

/** The same for all of them. */
const PAGE = screenPath(RoutesList.FULLSCREEN_SUBSCRIPTION, { subscription: 'subscription' });

export function MangeSubscription({ subscriptions, loading, error, reload }: SubscriptionList) {
  const openScreen = useOpenScreen();
  if (error)
    return <MemberErrorScreen loginReason="Log in to see your subscriptions" onRefresh={reload} />;
  // A null list counts as still loading; only an empty one says that there is no subscription.
  if (loading || !subscriptions) return <LoadingScreen />;
  if (!subscriptions.length) return <NothingThere text="No Active Subscription" />;
  return (
    <ScrollView {...aboveHomeBar}>
      {subscriptions.map((subscription) => {
        const state: SubscriptionRouteState = { subscriptionId: subscription.id };
        return (
          <SubscriptionItem
            key={subscription.id}
            {...subscription}
            onPress={() => openScreen(PAGE, state)}
          />
        );
      })}
    </ScrollView>
  );
}
