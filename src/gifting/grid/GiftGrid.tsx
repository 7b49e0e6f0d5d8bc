/*
 * Lays out one category in rows of four and reports what the user does with the list. Reaching the
 * end goes to `useNextPage`, the gifts in view go to `useSeenGifts`, and any scroll puts out the
 * hint about theme gifts. The category is a prop, so new pages arrive from above as a longer
 * `giftList`.
 */
import { useSetAtom } from 'jotai';
import { useMemo } from 'react';
import { FlatList, View } from 'react-native';
import { tw } from '../../ui/tw';
import { BANNER } from '../data/constants';
import { hasMoreGifts, withoutBanners } from '../data/giftPages';
import type { GiftData, GiftingSheetCategory } from '../data/types';
import { GiftComponent } from '../tile/GiftComponent';
import { showThemeGiftsOnboardingAtom } from '../trayValues';
import type { Tray } from '../useTray';
import { GiftBanners } from './GiftBanners';
import { LoadingFooter } from './LoadingFooter';
import { useNextPage } from './useNextPage';
import { useSeenGifts } from './useSeenGifts';

/**
 * The cells are a quarter wide by their style, so the two must change together.
 */
export const GIFTS_IN_ROW = 4;
/** Of a tile with its margins. */
export const ROW_HEIGHT = 108;

export interface GiftGridProps {
  item: GiftingSheetCategory;
  /** The category's place in the tray. */
  index: number;
  tray: Tray;
  isLiveGoalsSelectGift?: boolean;
}

/** The gifts of a category. More of them come as the user nears the end. */
export function GiftGrid({
  item: category,
  index: categoryIndex,
  tray,
  isLiveGoalsSelectGift = false,
}: GiftGridProps) {
  // The hooks and the list below all take `item`, not `category`, so that places and banner count
  // belong to the same list. The memo keeps the object the same between renders.
  const item = useMemo(
    () => (isLiveGoalsSelectGift ? withoutBanners(category) : category),
    [isLiveGoalsSelectGift, category],
  );
  const showThemeHint = useSetAtom(showThemeGiftsOnboardingAtom);
  const fetchNextPage = useNextPage(item, categoryIndex, tray);
  const onViewableItemsChanged = useSeenGifts(item, tray);

  // The banners take up a cell of their own but do not count as a gift: with one such cell, the
  // gift at place 3 gets `giftIndex` 2.
  const renderCell = (gift: GiftData, place: number) =>
    gift.giftId === BANNER ? (
      <GiftBanners banners={gift.banners ?? []} />
    ) : (
      <GiftComponent
        data={gift}
        categoryName={item.category}
        categoryIndex={categoryIndex}
        giftIndex={place - item.numOfBannersInGiftList}
        isLiveGoalsSelectGift={isLiveGoalsSelectGift}
        storeFunnelId={tray.storeFunnelId}
      />
    );

  // With several columns the list counts rows, so the first render of 3 draws up to 12 cells.
  return (
    <FlatList
      data={item.giftList}
      numColumns={GIFTS_IN_ROW}
      keyExtractor={({ giftId }) => giftId}
      renderItem={({ item: gift, index }) => (
        <View style={tw.style('w-1/4 p-0.5')}>{renderCell(gift, index)}</View>
      )}
      // A tray shows two rows, and some of the third.
      initialNumToRender={3}
      persistentScrollbar
      contentContainerStyle={tw.style('p-1')}
      ListFooterComponent={hasMoreGifts(item) ? LoadingFooter : null}
      onEndReached={fetchNextPage}
      onEndReachedThreshold={0.3}
      onScroll={() => showThemeHint(false)}
      onViewableItemsChanged={onViewableItemsChanged}
      viewabilityConfig={WHOLLY_IN_VIEW}
    />
  );
}

/**
 * A gift counts as seen when all of it is in view, and nothing is reported before the user has
 * touched the list.
 */
const WHOLLY_IN_VIEW = { itemVisiblePercentThreshold: 100, waitForInteraction: true };
