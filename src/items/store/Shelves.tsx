/*
 * Reads the catalogue from the store and shows one of four views: loading, failure, empty, or a
 * tab for each category. A press on an item goes through `StoreItemsTab` up to the
 * `onBuyStoreItem` of the parent, so nothing is bought here.
 */
import { useCallback, useMemo } from 'react';
import { Text } from 'react-native';
import { CustomEmptyScreen } from '../../ui/CustomEmptyScreen';
import { ErrorScreen } from '../../ui/ErrorScreen';
import { LoadingScreen } from '../../ui/LoadingScreen';
import { GenericTabsContainer } from '../../ui/tabs/GenericTabsContainer';
import type { TabTitle } from '../../ui/tabs/GenericTabsHeader';
import { tw } from '../../ui/tw';
import { StoreItemsTab } from './StoreItemsTab';
import { useZubiStore } from './store';
import type { StoreCategory, StoreOffer } from './types';

interface CategoryTab {
  key: string;
  value: string;
  title: string;
  tabData: StoreCategory;
}

/** The catalogue, a tab for each category, or what stands there without one. */
export function Shelves({
  onBuyStoreItem,
}: {
  onBuyStoreItem: (item: StoreOffer) => Promise<void>;
}) {
  // Separate selectors keep other changes in the store, such as `fetchMoreLoading`, from rendering
  // the shelves.
  const catalogue = useZubiStore((state) => state.storeItemsData);
  const isLoading = useZubiStore((state) => state.loading);
  const hasFailed = useZubiStore((state) => state.error);

  // Stays undefined while there is no catalogue, which the length check below treats like an empty
  // one.
  const tabs = useMemo(
    () =>
      catalogue?.map((tabData): CategoryTab => {
        const { category, displayName } = tabData;
        return { key: category, value: category, title: displayName, tabData };
      }),
    [catalogue],
  );
  // Tabs are mapped one to one from the catalogue, so `i` is also the category's index there,
  // which the tab needs to ask for more.
  const renderTab = useCallback(
    ({ item: { tabData }, i }: { item: CategoryTab; i: number }) => (
      <StoreItemsTab tabData={tabData} tabIndex={i} onBuyStoreItem={onBuyStoreItem} />
    ),
    [onBuyStoreItem],
  );

  // Comes first, so loading hides an earlier failure as well as the empty screen.
  if (isLoading) return <LoadingScreen bgColor="transparent" />;
  if (hasFailed) {
    const { fetchStoreItemsData } = useZubiStore.getState();
    return <ErrorScreen bgColor="transparent" onRefresh={fetchStoreItemsData} />;
  }
  if (!tabs?.length) return <CustomEmptyScreen bgColor="transparent" />;
  return (
    <GenericTabsContainer
      data={tabs}
      renderHeader={renderTitle}
      renderTab={renderTab}
      headerStyle="bg-transparent border-b-0"
    />
  );
}

const renderTitle = ({ title }: TabTitle<CategoryTab>) => (
  <Text style={tw.style('body2Bold text-white')}>{title}</Text>
);
