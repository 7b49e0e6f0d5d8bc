import { Text } from 'react-native';
import { useCurrency } from '../../app/hooks/useCurrency';
import { useReferrer } from '../../app/router/referrer';
import { GenericTabsContainer } from '../../ui/tabs/GenericTabsContainer';
import type { RenderTab } from '../../ui/tabs/LazyTab';
import { tw } from '../../ui/tw';
import { WalletEventsTracking } from '../WalletEventsTracking';
import type { CurrencyTab } from './useEnabledCurrencyTabsData';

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
  const { inFlowCurrency } = useCurrency();
  return (
    <GenericTabsContainer
      data={tabs}
      defaultIndex={defaultIndex}
      renderHeader={renderTitle}
      renderTab={renderTab}
      onHorizontalSwipe={({ key }) =>
        WalletEventsTracking.trackFAQTransactionHistoryEvent(
          key === inFlowCurrency ? 'select_doruz_tab' : 'select_zoda_tab',
          referrer,
          page,
        )
      }
    />
  );
}

const renderTitle = ({ item }: { item: CurrencyTab }) => (
  <Text style={tw.style('body2Bold')}>{item.value}</Text>
);
