/*
 * Draws the history page: a header above one tab for each currency that useEnabledCurrencyTabsData
 * offers. Each tab is wrapped in a Provider with a list store of its own, so filtering or loading
 * in one leaves the others alone. renderTab stands outside the component and thus stays the same
 * function between renders.
 */
import { createListStore } from '../../ui/lists/listStore';
import { Provider } from '../../ui/lists/Provider';
import { BlackPage } from '../../ui/shells/BlackPage';
import { CurrencyTabs } from '../currencyTabs/CurrencyTabs';
import {
  type CurrencyTab,
  useEnabledCurrencyTabsData,
} from '../currencyTabs/useEnabledCurrencyTabsData';
import { usePageOpenEvent } from '../usePageOpenEvent';
import { TransactionHistoryHeader } from './TransactionHistoryHeader';
import { TransactionTab } from './TransactionTab';

/** What the user has bought, given, earned and cashed out. */
export function TransactionHistory() {
  usePageOpenEvent('open_transaction_history_page');
  return (
    <BlackPage underHomeBar>
      <TransactionHistoryHeader />
      <CurrencyTabs
        {...useEnabledCurrencyTabsData()}
        page="transaction_history_page"
        renderTab={renderTab}
      />
    </BlackPage>
  );
}

/** Rows and filter belong to the tab. */
const renderTab = ({ item }: { item: CurrencyTab }) => (
  <Provider createStore={createListStore}>
    <TransactionTab currency={item} />
  </Provider>
);
