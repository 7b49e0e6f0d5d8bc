import { createRef, type RefObject, useState } from 'react';
import { Animated, Dimensions } from 'react-native';

export interface PagerHandle {
  /** An index without a page leads to the nearest one that has one. */
  scrollToIndex: (target: { index: number; animated?: boolean }) => void;
}

/** What ties a row of titles to the pages below it. */
export interface PagerLink extends PagerHandle {
  firstPage: number;
  /** How far the pages are scrolled, and how wide one is. */
  offset: Animated.Value;
  width: Animated.Value;
  firstWidth: number;
  pages: RefObject<PagerHandle | null>;
  /** A title is full while its page is in view; it fades and shrinks as that page moves away. */
  titleStyle: (index: number) => {
    opacity: Animated.AnimatedInterpolation<number>;
    transform: { scale: Animated.AnimatedInterpolation<number> }[];
  };
}

/** Give the result to a `Pager`, and its `titleStyle` to the titles. */
export function usePager(firstPage = 0): PagerLink {
  const [link] = useState(() => createLink(firstPage));
  return link;
}

function createLink(firstPage: number): PagerLink {
  // Most pagers are as wide as the window; the others measure themselves at once.
  const firstWidth = Dimensions.get('window').width;
  const offset = new Animated.Value(firstPage * firstWidth);
  const width = new Animated.Value(firstWidth);
  const pages = createRef<PagerHandle>();
  // Counted in pages, so that the titles need not know how wide one is.
  const position = Animated.divide(offset, width);

  return {
    firstPage,
    offset,
    width,
    firstWidth,
    pages,
    scrollToIndex: (target) => pages.current?.scrollToIndex(target),
    titleStyle(index) {
      const whenAway = (value: number) =>
        position.interpolate({
          inputRange: [index - 1, index, index + 1],
          outputRange: [value, 1, value],
          extrapolate: 'clamp',
        });
      return { opacity: whenAway(0.5), transform: [{ scale: whenAway(0.9) }] };
    },
  };
}
