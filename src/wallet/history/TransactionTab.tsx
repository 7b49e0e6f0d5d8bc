/*
 * Shows one currency's transactions below a button that names the filter in force. The button
 * opens the sheet of filters, and the list loads its pages through transactionHistory. List, sheet
 * and button meet in the list store, so this component has to be drawn inside a Provider.
 */
import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import type { ListStoreRequest } from '../../ui/lists/listStore';
import { useStore } from '../../ui/lists/Provider';
import { tw } from '../../ui/tw';
import type { CurrencyTab } from '../currencyTabs/useEnabledCurrencyTabsData';
import { loadTransactions } from './loadTransactions';
import { SelectionBottomModal } from './SelectionBottomModal';
import { TransactionList } from './TransactionList';

/** What was done in one currency. The list store around it is its own. */
export function TransactionTab({ currency: { key: currency } }: { currency: CurrencyTab }) {
  // Comes from the store and not from the sheet, so a filter that is picked but not yet applied
  // leaves the label as it was.
  const filterName = useStore((list) => list.currentFilter.name);
  const [isFilterOpen, setIsFilterOpen] = useState(false);

  // The list supplies offset and filter, the tab adds its currency. The filter's id is sent as the
  // category, its name is only shown.
  function transactionHistory({ offset, filter }: ListStoreRequest) {
    return loadTransactions(offset, { currency, category: filter.id });
  }

  return (
    <View style={tw.style('flex-1')}>
      <Pressable
        accessibilityRole="button"
        style={tw.style('self-start center-h gap-1 h-8 px-3 mx-4 my-2 rounded-full bg-surface')}
        hitSlop={{ top: 8, bottom: 8 }}
        onPress={() => setIsFilterOpen(true)}
      >
        <Text style={tw.style('subHeadBold capitalize')}>{filterName}</Text>
        <Icon iconUrl={ImageUrls.CHEVRON_DOWN} iconSize="4" />
      </Pressable>
      <TransactionList service={transactionHistory} currency={currency} />
      <SelectionBottomModal
        modalOpen={isFilterOpen}
        onRequestClose={() => setIsFilterOpen(false)}
      />
    </View>
  );
}
