import type { ReactNode } from 'react';
import type { FlatListProps } from 'react-native';
import { screenWidth } from '../../app/device';

/** The width of one place in the carousel, in points. */
export const ITEM_LENGTH = screenWidth / 2 - 10;

type PassedOn = 'keyExtractor' | 'onEndReached' | 'onScrollBeginDrag' | 'onViewableItemsChanged';

interface LevelCarouselProps<Item> extends Pick<FlatListProps<Item>, PassedOn> {
  data: readonly Item[];
  /** Where it begins. */
  firstIndex?: number;
  /** Hears of every other item that comes to the middle. */
  setSelectedItem?: (item: Item) => void;
  renderItemContent: (item: Item) => ReactNode;
}

/** Pictures side by side. The one in the middle is half as large again. */
export function LevelCarousel<Item>(_: LevelCarouselProps<Item>) {
  return null;
}
