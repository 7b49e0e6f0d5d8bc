import { useSetAtom } from 'jotai';
import { useEffect, useRef } from 'react';
import { Text, View } from 'react-native';
import { LoadingScreen } from '../../ui/LoadingScreen';
import { GenericTabsHeader, type GenericTabsHeaderHandle } from '../../ui/tabs/GenericTabsHeader';
import { Pager } from '../../ui/tabs/Pager';
import { usePager } from '../../ui/tabs/usePager';
import { tw } from '../../ui/tw';
import { Tabs } from '../grid/Tabs';
import { useVgStore } from '../store';
import { LensGiftToast } from '../tile/LensGiftToast';
import type { GiftingSheetCategory } from '../types';
import { CategoryEvent } from './CategoryEvent';
import { setSelectedTabAtom } from './currentTab';
import { ThemeOnboarding } from './ThemeOnboarding';

interface TabsContainerProps {
  isFeedVg?: boolean;
  isLiveGoalsSelectGift?: boolean;
  storeFunnelId?: string;
}

/** The gifts to choose from, a page for each category. */
export function TabsContainer({ isFeedVg = false, ...page }: TabsContainerProps) {
  const categories = useVgStore((state) =>
    isFeedVg ? state.giftingSheetDataFeed : state.giftingSheetData,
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
    <View style={tw.style('flex-1')}>
      {categories ? <Categories categories={categories} {...page} /> : <LoadingScreen />}
      <ThemeOnboarding categories={categories} />
    </View>
  );
}

interface CategoriesProps extends Omit<TabsContainerProps, 'isFeedVg'> {
  categories: GiftingSheetCategory[];
}

function Categories({ categories, isLiveGoalsSelectGift, storeFunnelId }: CategoriesProps) {
  const pager = usePager();
  const titles = useRef<GenericTabsHeaderHandle>(null);
  const setCurrentTab = useSetAtom(setSelectedTabAtom);
  const defaultCategory = useVgStore((state) => state.defaultCategory);

  // biome-ignore lint/correctness/useExhaustiveDependencies: more gifts must not move the pages
  useEffect(() => {
    const index = categories.findIndex(({ category }) => category === defaultCategory);
    if (index <= 0) return;
    const opening = setTimeout(() => pager.scrollToIndex({ index }), 300);
    return () => clearTimeout(opening);
  }, [defaultCategory]);

  const centreTitle = (index: number) => titles.current?.centre(index);
  return (
    <>
      <CategoryEvent data={categories} />
      <LensGiftToast />
      {categories.length > 1 && (
        <GenericTabsHeader
          ref={titles}
          data={categories.map(({ category, displayName }) => ({
            key: category,
            title: displayName,
          }))}
          renderHeader={({ title }) => <Text style={tw.style('subHeadBold')}>{title}</Text>}
          styles={pager.titleStyle}
          setCurrentTabAtom={centreTitle}
          scrollToPanel={(index) => pager.scrollToIndex({ index })}
          headerStyle={tw.style('h-10 border-b-0')}
        />
      )}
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
        onPageChange={setCurrentTab}
        onRest={centreTitle}
        style={tw.style(!isLiveGoalsSelectGift && 'border-t border-surface')}
      />
    </>
  );
}
