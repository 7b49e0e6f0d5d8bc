/*
 * Lays out the header of names and the pager of gift pages, and keeps the two in step. A press on
 * a name scrolls the pager; the pager writes its page to currentCategoryAtom, which CategoryEvent
 * reads, and centres the name when it rests. A default category from the store moves the pages
 * once the sheet has had time to open.
 */
import { useSetAtom } from 'jotai';
import { useEffect, useRef } from 'react';
import { Text, View } from 'react-native';
import { GenericTabsHeader, type GenericTabsHeaderHandle } from '../../ui/tabs/GenericTabsHeader';
import { Pager } from '../../ui/tabs/Pager';
import { usePager } from '../../ui/tabs/usePager';
import { tw } from '../../ui/tw';
import { useVgStore } from '../data/store';
import type { GiftingSheetCategory } from '../data/types';
import { FlashSaleStrip } from '../grid/FlashSaleStrip';
import { Tabs } from '../grid/Tabs';
import { LensGiftToast } from '../tile/LensGiftToast';
import { CategoryEvent } from './CategoryEvent';
import { currentCategoryAtom } from './currentCategoryAtom';
import { ThemeHint } from './ThemeHint';

/** Lets a sheet that has just opened come to rest before its pages move. */
const OPENING = 300;

export interface CategoryPagesProps {
  /**
   * Each category serves as the key of its name and its page, so it must be unique.
   */
  categories: GiftingSheetCategory[];
  /** The gifts go to a short video. */
  isFeedVg?: boolean;
  /**
   * Leaves out the theme hint and the border above the pages, and makes the header transparent.
   */
  isLiveGoalsSelectGift?: boolean;
  storeFunnelId?: string;
}

/** The names of the categories above their pages. */
export function CategoryPages({
  categories,
  isFeedVg,
  isLiveGoalsSelectGift,
  storeFunnelId,
}: CategoryPagesProps) {
  const pager = usePager();
  const names = useRef<GenericTabsHeaderHandle>(null);
  const setCurrentCategory = useSetAtom(currentCategoryAtom);
  const defaultCategory = useVgStore((state) => state.defaultCategory);

  // biome-ignore lint/correctness/useExhaustiveDependencies: more gifts must not move the pages
  useEffect(() => {
    // Nothing to scroll for 0, where the pages start, nor for -1, a category that is not in the
    // list.
    const index = categories.findIndex(({ category }) => category === defaultCategory);
    if (index <= 0) return;
    // Cleared on unmount or when the default changes, so an outdated scroll never runs.
    const opening = setTimeout(() => pager.scrollToIndex({ index }), OPENING);
    return () => clearTimeout(opening);
  }, [defaultCategory]);

  // With a single category there is no header, so the ref is null and this does nothing.
  const centreName = (index: number) => names.current?.centre(index);
  return (
    <>
      <CategoryEvent data={categories} />
      <LensGiftToast />
      {categories.length > 1 && (
        <GenericTabsHeader
          ref={names}
          data={categories.map(({ category, displayName }) => ({
            key: category,
            title: displayName,
          }))}
          renderHeader={({ title }) => <Text style={tw.style('subHeadBold')}>{title}</Text>}
          styles={pager.titleStyle}
          setCurrentTabAtom={centreName}
          scrollToPanel={(index) => pager.scrollToIndex({ index })}
          headerStyle={tw.style('h-10 border-b-0', isLiveGoalsSelectGift && 'bg-transparent')}
        />
      )}
      {isFeedVg && <FlashSaleStrip />}
      <View style={tw.style('flex-1', !isLiveGoalsSelectGift && 'border-t border-surface')}>
        <Pager
          pager={pager}
          data={categories}
          keyExtractor={({ category }) => category}
          renderPage={({ item, i, isNear }) => (
            <Tabs
              item={item}
              index={i}
              shouldRender={isNear}
              isLiveGoalsSelectGift={isLiveGoalsSelectGift}
              storeFunnelId={storeFunnelId}
            />
          )}
          onPageChange={setCurrentCategory}
          onRest={centreName}
        />
        {!isLiveGoalsSelectGift && <ThemeHint />}
      </View>
    </>
  );
}
