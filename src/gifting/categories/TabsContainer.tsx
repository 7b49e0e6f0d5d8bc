import { useSetAtom } from 'jotai';
import { useEffect } from 'react';
import { View } from 'react-native';
import { LoadingScreen } from '../../ui/LoadingScreen';
import { tw } from '../../ui/tw';
import { useVgStore } from '../store';
import { CategoryPages, type CategoryPagesProps } from './CategoryPages';
import { setSelectedTabAtom } from './currentTab';
import { ThemeOnboarding } from './ThemeOnboarding';

/** The gifts to choose from, a page for each category. */
export function TabsContainer(props: Omit<CategoryPagesProps, 'categories'>) {
  const categories = useVgStore((state) =>
    props.isFeedVg ? state.giftingSheetDataFeed : state.giftingSheetData,
  );
  const setDefaultCategory = useVgStore((state) => state.setDefaultCategory);
  const setCurrentTab = useSetAtom(setSelectedTabAtom);

  useEffect(
    () => () => {
      setDefaultCategory(null);
      setCurrentTab(0);
    },
    [setDefaultCategory, setCurrentTab],
  );

  return (
    // Takes the room that the sheet has left, and asks for none of its own.
    <View style={tw.style('grow shrink', { flexBasis: 0 })}>
      <ThemeOnboarding categories={categories} />
      {categories ? <CategoryPages categories={categories} {...props} /> : <LoadingScreen />}
    </View>
  );
}
