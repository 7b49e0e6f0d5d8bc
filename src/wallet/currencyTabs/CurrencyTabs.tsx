/*
 * Shows the wallet's currency tabs with their titles and reports to analytics when the user swipes
 * to one. The container does the showing, while the owner supplies the tabs, the one to begin with
 * and the way a tab's page is drawn. The key of the tab decides which action is reported.
 */
import { Text } from 'react-native';
import { useCurrency } from '../../app/hooks/useCurrency';
import { useReferrer } from '../../app/router/referrer';
import { GenericTabsContainer } from '../../ui/tabs/GenericTabsContainer';
import type { RenderTab } from '../../ui/tabs/LazyTab';
import { tw } from '../../ui/tw';
import { ofCurrency, type PerCurrency } from '../perCurrency';
import { WalletEventsTracking } from '../WalletEventsTracking';
import type { CurrencyTab } from './useEnabledCurrencyTabsData';

/** For analytics. */
const SELECT_ACTIONS: PerCurrency<string> = {
  inFlowCurrency: 'select_doruz_tab',
  outFlowCurrency: 'select_zoda_tab',
};

interface CurrencyTabsProps {
  tabs: CurrencyTab[];
  defaultIndex: number;
  /** The page that they stand on, for analytics. */
  page: 'faq_page' | 'transaction_history_page';
  /** Keep it outside of the component. */
  renderTab: RenderTab<CurrencyTab>;
}

/** A page of the wallet for each currency. */
export function CurrencyTabs({ tabs, defaultIndex, page, renderTab }: CurrencyTabsProps) {
  const { referrer } = useReferrer();
  // Goes to ofCurrency together with the tab's key, to choose between the two actions above.
  const currencies = useCurrency();
  return (
    <GenericTabsContainer
      data={tabs}
      defaultIndex={defaultIndex}
      renderHeader={renderTitle}
      renderTab={renderTab}
      onHorizontalSwipe={({ key }) =>
        WalletEventsTracking.trackFAQTransactionHistoryEvent(
          ofCurrency(key, SELECT_ACTIONS, currencies),
          referrer,
          page,
        )
      }
    />
  );
}

/**
 * Stands outside the component, so the container gets the same function at each render. It may be
 * declared below its use, because it is read only during a render, when the module has loaded.
 */
const renderTitle = ({ item }: { item: CurrencyTab }) => (
  <Text style={tw.style('body2Bold')}>{item.value}</Text>
);
