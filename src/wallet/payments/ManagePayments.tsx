/*
 * Shows saved methods and subscriptions as two tabs and lays a subscription's page over them while
 * the route asks for it. The subscription list is held here, above both the tab and the page, so a
 * cancel started on the page changes what the tab shows. The page's record is looked up in that
 * list by the id in the route state; when none is found, the page is left.
 */
import { type ReactNode, useLayoutEffect } from 'react';
import { Text } from 'react-native';
import { RoutesList } from '../../app/router/paths';
import { useHistory, useLocation, useMatch } from '../../app/router/Router';
import { screenPath } from '../../app/router/screenPath';
import { Header } from '../../ui/Header';
import { BlackPage } from '../../ui/shells/BlackPage';
import { GenericTabsContainer } from '../../ui/tabs/GenericTabsContainer';
import type { TabItem, TabTitle } from '../../ui/tabs/GenericTabsHeader';
import type { RenderTab } from '../../ui/tabs/LazyTab';
import { tw } from '../../ui/tw';
import { ManagePaymentsBody } from './ManagePaymentsBody';
import { MangeSubscription, type SubscriptionRouteState } from './MangeSubscription';
import { SubscriptionPage } from './SubscriptionPage';
import { useSubscriptions } from './useSubscriptions';

/**
 * A tab carries its own content, so `renderTab` has nothing to choose.
 */
interface Tab extends TabItem {
  content: ReactNode;
}

const renderTitle = ({ title }: TabTitle<Tab>) => (
  <Text style={tw.style('body2Bold')}>{title}</Text>
);
const renderTab: RenderTab<Tab> = ({ item }) => item.content;

/**
 * Built once, outside the component: React gets the same element each time and needn't draw this
 * tab again when the subscriptions change.
 */
const methods: Tab = { key: 'methods', title: 'Methods', content: <ManagePaymentsBody /> };

/** What the user pays with, and pays for regularly. */
export function ManagePayments() {
  const list = useSubscriptions();
  const subscriptions: Tab = {
    key: 'subscriptions',
    title: 'Subscriptions',
    content: <MangeSubscription {...list} />,
  };

  const { state } = useLocation<SubscriptionRouteState | undefined>();
  const isPageOpen = useMatch(RoutesList.FULLSCREEN_SUBSCRIPTION) !== null;
  // Undefined without a route state, for an id that is no longer listed, and while the list is
  // null.
  const subscription = list.subscriptions?.find(({ id }) => id === state?.subscriptionId);
  const leavePage = useLeavePage();
  // The host may have named its path, or it is no longer listed.
  const isPageEmpty = isPageOpen && !subscription;
  // Without dependencies it checks after each render, and as a layout effect it acts before the
  // empty page is painted.
  useLayoutEffect(() => {
    if (isPageEmpty) leavePage();
  });

  return (
    <BlackPage underHomeBar>
      <Header title="Manage Payment" />
      <GenericTabsContainer
        data={[methods, subscriptions]}
        renderHeader={renderTitle}
        renderTab={renderTab}
      />
      {isPageOpen && subscription && (
        <SubscriptionPage
          subscription={subscription}
          cancelling={list.cancelling}
          onCancel={async () => {
            // `leavePage` comes from the render in which the page was showing, so an answer that
            // arrives after the user has moved on does nothing.
            if (await list.cancel(subscription)) leavePage();
          }}
        />
      )}
    </BlackPage>
  );
}

/** Leads back to the list, but only from the page that was shown when it was drawn. */
function useLeavePage() {
  const history = useHistory();
  const shown = useLocation();
  return () => {
    // Compares the location objects, not their paths: the same page opened anew is another
    // location.
    if (history.location !== shown) return;
    // At index 0 the page was opened directly and has nothing beneath it. Replacing it with the
    // list keeps the query and leaves no entry for the page to come back to.
    if (history.index > 0) history.goBack();
    else history.replace(screenPath(RoutesList.FULLSCREEN_MANAGE_PAYMENTS) + shown.search);
  };
}
