import { useRef } from 'react';
import type { ScrollView, View } from 'react-native';

/** Between the part and the lower edge of the page. */
const MARGIN = 16;

/** Scrolls a page down to a part that has come up below the edge, unless the person has scrolled. */
export function useInSight() {
  const page = useRef<ScrollView>(null);
  const part = useRef<View>(null);
  const isScrolled = useRef(false);

  const show = () =>
    part.current?.measureInWindow((_x, top, _width, height) =>
      page.current?.getNativeScrollRef()?.measureInWindow((_pageX, pageTop, _pageWidth, room) => {
        const hidden = top + height + MARGIN - (pageTop + room);
        if (hidden > 0 && !isScrolled.current) page.current?.scrollTo({ y: hidden });
      }),
    );

  return {
    page: {
      ref: page,
      onScroll() {
        isScrolled.current = true;
      },
    },
    part: { ref: part, onLayout: show },
  };
}
