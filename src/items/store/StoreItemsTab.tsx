/*
 * Shows one category as a grid of three columns and asks the store for further pages. New items go
 * into the store and come back through `tabData`, so nothing is collected here. `useNextPage`
 * supplies the list events that lead to a request, and each cell adds its place in the catalogue
 * to the gift before `StoreItem` gets it.
 */
import { memo, useCallback } from 'react';
import { ActivityIndicator, FlatList, type ListRenderItemInfo, View } from 'react-native';
import { screenWidth } from '../../app/device';
import { aboveHomeBar } from '../../ui/aboveHomeBar';
import { CustomEmptyScreen } from '../../ui/CustomEmptyScreen';
import { ListRow } from '../../ui/lists/ListRow';
import { useNextPage } from '../../ui/lists/useNextPage';
import { tw } from '../../ui/tw';
import { StoreItem } from './StoreItem';
import { useZubiStore } from './store';
import type { StoreCategory, StoreGift, StoreOffer } from './types';

interface StoreItemsTabProps {
  tabData: StoreCategory;
  /** The category's place in the catalogue. */
  tabIndex: number;
  onBuyStoreItem: (item: StoreOffer) => Promise<void>;
}

/** The items of a category. More of them come as the user nears the end. */
export const StoreItemsTab = memo(function StoreItemsTab({
  tabData: { category, giftList, pageNo, hasStalled = false },
  tabIndex,
  onBuyStoreItem,
}: StoreItemsTabProps) {
  // One flag for the whole store, so the spinner also turns here while another category loads.
  const isLoading = useZubiStore((state) => state.fetchMoreLoading);
  // After a lost or an empty page, reaching the end asks for nothing more until the user drags the
  // list.
  const listEvents = useNextPage<StoreGift>(
    { data: giftList, isRefreshing: isLoading, hasFailed: hasStalled },
    () => useZubiStore.getState().fetchMoreStoreItemsData({ category, pageNo, index: tabIndex }),
  );

  // The category and the two indexes make a `StoreOffer` of the `StoreGift`, in a new object that
  // leaves the store's own gift unchanged.
  const renderItem = useCallback(
    ({ item, index }: { item: StoreGift; index: number }) => (
      <StoreItem
        item={{ ...item, categoryName: category, categoryIndex: tabIndex, giftIndex: index }}
        onBuyStoreItem={onBuyStoreItem}
      />
    ),
    [category, tabIndex, onBuyStoreItem],
  );
  // Runs for each item, not for each row: with `numColumns` the FlatList groups the cells into
  // rows itself.
  const renderRow = useCallback(
    ({ item, index }: ListRenderItemInfo<StoreGift>) => (
      <ListRow item={item} index={index} renderItem={renderItem} />
    ),
    [renderItem],
  );

  // The least height of a row follows the shelf width: 198 at 360, and 264 at the widest, 480.
  return (
    <FlatList
      {...aboveHomeBar}
      {...listEvents}
      data={giftList}
      numColumns={3}
      renderItem={renderRow}
      keyExtractor={({ giftId }) => giftId}
      initialNumToRender={4}
      onEndReachedThreshold={0.3}
      columnWrapperStyle={{ minHeight: SHELF_WIDTH * (198 / 360) }}
      contentContainerStyle={tw.style('grow w-full self-center px-1', { maxWidth: SHELF_WIDTH })}
      ListEmptyComponent={isLoading ? null : <CustomEmptyScreen bgColor="transparent" />}
      ListFooterComponent={
        // Its height stays, or the last row would jump.
        <View style={tw.style('center-h h-11')}>
          {isLoading && <ActivityIndicator color="white" />}
        </View>
      }
    />
  );
});

// Wider ones would not fit a phone that is held sideways.
const SHELF_WIDTH = Math.min(screenWidth, 480);
