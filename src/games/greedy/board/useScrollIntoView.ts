import { useRef } from 'react';
import type {
  LayoutChangeEvent,
  LayoutRectangle,
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollView,
} from 'react-native';

const MARGIN = 6;

/** Scrolls a strip to one of its cells, and just as far as it must: the cell may lie under a thumb. */
export function useScrollIntoView() {
  const strip = useRef<ScrollView>(null);
  const measured = useRef({ x: 0, width: 0, cell: { x: 0, width: 0 } });

  function scroll() {
    const { x, width, cell } = measured.current;
    if (!width) return;
    const end = cell.x + cell.width + MARGIN;
    const shown = Math.max(0, Math.min(Math.max(x, end - width), cell.x - MARGIN));
    if (shown !== x) strip.current?.scrollTo({ x: shown, animated: false });
  }

  return {
    show(cell: LayoutRectangle) {
      measured.current.cell = cell;
      scroll();
    },
    scrollProps: {
      ref: strip,
      scrollEventThrottle: 16,
      onLayout({ nativeEvent }: LayoutChangeEvent) {
        measured.current.width = nativeEvent.layout.width;
        scroll();
      },
      onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
        measured.current.x = nativeEvent.contentOffset.x;
      },
    },
  };
}
