import { memo, useLayoutEffect, useRef, useState } from 'react';
import { Text, View } from 'react-native';
import { InSight } from '../../ui/modals/ModalTapShield';
import { GenericTabsHeader, type GenericTabsHeaderHandle } from '../../ui/tabs/GenericTabsHeader';
import { tw } from '../../ui/tw';
import { LiveExploreStoreProvider } from '../feed/feedStore';
import { LiveExplorerBody } from '../list/LiveExplorerBody';
import type { FeedCategory } from '../types';

interface CategoryPagesProps {
  categories: FeedCategory[];
  /** The place of the one that is open at first. */
  first: number;
}

/** A tab for each category, and below them the page of the chosen one. */
export function CategoryPages({ categories, first }: CategoryPagesProps) {
  const [active, setActive] = useState(first);
  const titles = useRef<GenericTabsHeaderHandle>(null);
  useLayoutEffect(() => titles.current?.centre(first), [first]);

  return (
    <>
      <GenericTabsHeader
        ref={titles}
        data={categories.map(({ name }) => ({ key: name, title: name }))}
        renderHeader={({ i, title }) => (
          <Text style={tw.style('body2Bold', i === active ? 'text-white' : 'text-disabled')}>
            {title}
          </Text>
        )}
        current={active}
        setCurrentTabAtom={setActive}
        scrollToPanel={(index) => titles.current?.centre(index)}
        headerStyle="h-[48.5px] border-b-0 border-t-[1.5px]"
      />
      <View style={tw.style('flex-1')}>
        {categories.map((category) => (
          <CategoryPage
            key={category.name}
            category={category}
            isActive={category.index === active}
          />
        ))}
      </View>
    </>
  );
}

interface CategoryPageProps {
  category: FeedCategory;
  isActive: boolean;
}

/** Stands from the first visit on, so that the viewer finds the list again where they left it. */
const CategoryPage = memo(function CategoryPage({ category, isActive }: CategoryPageProps) {
  const [isVisited, setIsVisited] = useState(isActive);
  if (isActive && !isVisited) setIsVisited(true);
  if (!isVisited) return null;
  return (
    <View
      // A page without a place on the screen would forget how far it was scrolled.
      style={tw.style('absolute inset-0', !isActive && 'opacity-0')}
      pointerEvents={isActive ? 'auto' : 'none'}
      aria-hidden={!isActive}
    >
      <LiveExploreStoreProvider category={category}>
        <InSight value={isActive}>
          <LiveExplorerBody isActive={isActive} />
        </InSight>
      </LiveExploreStoreProvider>
    </View>
  );
});
