/*
 * Shows the questions in one tab for each enabled currency, starting from the tab the path names.
 */
import { ErrorScreen } from '../../ui/ErrorScreen';
import { Header } from '../../ui/Header';
import { BlackPage } from '../../ui/shells/BlackPage';
import { CurrencyTabs } from '../currencyTabs/CurrencyTabs';
import {
  type CurrencyTab,
  useEnabledCurrencyTabsData,
} from '../currencyTabs/useEnabledCurrencyTabsData';
import { usePageOpenEvent } from '../usePageOpenEvent';
import { FAQTab } from './FAQTab';

/** What users ask about the wallet's currencies. */
export function VGFAQScreen() {
  // With no currency enabled there is nothing to load again, so the error screen gets no refresh.
  const currencies = useEnabledCurrencyTabsData();
  usePageOpenEvent('open_faq_page');
  return (
    <BlackPage underHomeBar>
      <Header title="FAQs" />
      {currencies.tabs.length ? (
        <CurrencyTabs {...currencies} page="faq_page" renderTab={renderTab} />
      ) : (
        <ErrorScreen />
      )}
    </BlackPage>
  );
}

/**
 * Outside the component, so that it is the same function on each render. The tab's key is the
 * currency's code, which the questions are fetched by.
 */
const renderTab = ({ item }: { item: CurrencyTab }) => <FAQTab currency={item.key} />;
