import { createContext, useContext, useEffect, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useLatest } from '../../app/hooks/useLatest';

type Listener = (isByHand: boolean) => void;

/** Tells the lists that lie on a scrolling page at full length when the end of the page is near. */
class PageEnd {
  listeners = new Set<Listener>();
  private height = 0;
  private length = 0;
  private offset = 0;

  measure(change: { height?: number; length?: number; offset?: number }) {
    Object.assign(this, change);
    this.tell(false);
  }

  tell(isByHand: boolean) {
    const isNear = this.length - this.offset < 1.2 * this.height;
    if (isNear) for (const listener of [...this.listeners]) listener(isByHand);
  }
}

export const PageEndContext = createContext<PageEnd | null>(null);

/** For the page: a value for the context around its content, and what its scroll view has to tell. */
export function usePageEnd() {
  const [pageEnd] = useState(() => new PageEnd());
  const [events] = useState(() => ({
    onLayout: ({ nativeEvent }: LayoutChangeEvent) =>
      pageEnd.measure({ height: nativeEvent.layout.height }),
    onContentSizeChange: (_width: number, length: number) => pageEnd.measure({ length }),
    onScrollBeginDrag: () => pageEnd.tell(true),
  }));
  const [onOffset] = useState(() => (offset: number) => pageEnd.measure({ offset }));
  return { pageEnd, events, onOffset };
}

/** For a list on the page. */
export function useNearPageEnd(listener: Listener, isEnabled: boolean) {
  const pageEnd = useContext(PageEndContext);
  const latest = useLatest(listener);
  useEffect(() => {
    if (!pageEnd || !isEnabled) return;
    const hear: Listener = (isByHand) => latest.current(isByHand);
    pageEnd.listeners.add(hear);
    return () => {
      pageEnd.listeners.delete(hear);
    };
  }, [pageEnd, isEnabled]);
}
