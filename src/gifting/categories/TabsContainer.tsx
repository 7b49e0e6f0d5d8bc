import { useSetAtom } from 'jotai';
import { useEffect, useLayoutEffect } from 'react';
import { View } from 'react-native';
import { LoadingScreen } from '../../ui/LoadingScreen';
import { tw } from '../../ui/tw';
import { useVgStore } from '../data/store';
import { freshGiftsAtom } from '../trayValues';
import { CategoryPages, type CategoryPagesProps } from './CategoryPages';
import { currentCategoryAtom } from './currentCategoryAtom';
import { ThemeOnboarding } from './ThemeOnboarding';

/** The gifts to choose from, a page for each category. */
export function TabsContainer(props: Omit<CategoryPagesProps, 'categories'>) {
  const categories = useVgStore((state) =>
    props.isFeedVg ? state.giftingSheetDataFeed : state.giftingSheetData,
  );
  const setDefaultCategory = useVgStore((state) => state.setDefaultCategory);
  const setCurrentCategory = useSetAtom(currentCategoryAtom);

  const setFreshGifts = useSetAtom(freshGiftsAtom);
  useLayoutEffect(() => {
    if (categories) setFreshGifts(categories);
  }, [categories, setFreshGifts]);

  useEffect(
    () => () => {
      setDefaultCategory(null);
      setCurrentCategory(0);
    },
    [setDefaultCategory, setCurrentCategory],
  );

  return (
    // Takes the room that the sheet has left, and asks for none of its own.
    <View style={tw.style('grow shrink', { flexBasis: 0 })}>
      {/* A live goal has no themes to choose from. */}
      {!props.isLiveGoalsSelectGift && <ThemeOnboarding categories={categories} />}
      {categories ? <CategoryPages categories={categories} {...props} /> : <LoadingScreen />}
    </View>
  );
}
