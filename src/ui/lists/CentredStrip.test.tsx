/*
 * Checks the strip by the offsets it sends its list to, turned back into item indices. Swipes are
 * played as a drag start followed by scroll events, since the first clears the remembered target
 * and the others move the centred item. Fake timers drive the automatic advance.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentProps, createRef } from 'react';
import { FlatList, Text, VirtualizedList } from 'react-native';
import { CentredStrip, type CentredStripHandle } from './CentredStrip';

const scrollToOffset = jest.spyOn(FlatList.prototype, 'scrollToOffset');
/** Each item has 100 points with its gap. */
const sentTo = () => scrollToOffset.mock.calls.map(([{ offset }]) => offset / 100);

beforeEach(() => {
  jest.useFakeTimers();
  scrollToOffset.mockReset();
});
afterEach(() => jest.useRealTimers());

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

function open(props: Partial<ComponentProps<typeof CentredStrip<string>>> = {}) {
  const handle = createRef<CentredStripHandle>();
  const strip = (changed: typeof props) => (
    <CentredStrip
      ref={handle}
      testID="strip"
      data={['a', 'b', 'c', 'd']}
      itemWidth={90}
      gap={10}
      renderItem={(item) => <Text>{item}</Text>}
      {...props}
      {...changed}
    />
  );
  const { rerender } = render(strip({}));
  const list = () => screen.getByTestId('strip');
  return {
    list,
    showNext: () => act(() => handle.current?.showNext()),
    swipe: (...offsets: number[]) => {
      // Must come before the offsets: it makes the strip forget its target and ends the automatic
      // advance.
      fireEvent(list(), 'scrollBeginDrag');
      for (const x of offsets) {
        fireEvent.scroll(list(), { nativeEvent: { ...SIZES, contentOffset: { x, y: 0 } } });
      }
    },
    rerender: (changed: typeof props) => rerender(strip(changed)),
  };
}

const SIZES = {
  contentSize: { width: 700, height: 100 },
  layoutMeasurement: { width: 400, height: 100 },
};

test('quick presses each count, up to the end, and go on from where a finger left the strip', () => {
  const { showNext, swipe } = open();
  showNext();
  showNext();
  expect(sentTo()).toEqual([1, 2]);
  // Offset 160 rounds to item 2 and 104 back to item 1, so the next press leads to 2. The last
  // press would lead to 4 and is held at 3, the end.
  swipe(160, 104);
  showNext();
  expect(sentTo()).toEqual([1, 2, 2]);
  showNext();
  showNext();
  expect(sentTo()).toEqual([1, 2, 2, 3, 3]);
});

test('tells which item is nearest to the middle, once each', () => {
  const onCentre = jest.fn();
  const { swipe } = open({ onCentre, firstIndex: 1 });
  // From item 1, offsets 104 and 149 change nothing, 151 rounds to 2, 260 to 3 and 140 to 1. The
  // negative offset is held at 0.
  swipe(104, 149, 151, 200, 260, 330, 140, -20);
  expect(onCentre.mock.calls).toEqual([[2], [3], [1], [0]]);
});

test('moves on after the time of each item, rests on the last, and never follows a swipe', () => {
  const times: Record<string, number> = { a: 1000, b: 5000, c: 2000 };
  // The last item would get 1 ms here, yet no timer is started for it, so the long wait adds no
  // call.
  const stayOf = (item: string) => times[item] ?? 1;
  open({ stayOf });
  for (const [time, count] of [
    [999, 0],
    [1, 1],
    [4999, 1],
    [1, 2],
    [2000, 3],
    [60_000, 3],
  ] as const) {
    wait(time);
    expect(sentTo()).toHaveLength(count);
  }
  expect(sentTo()).toEqual([1, 2, 3]);
  screen.unmount();

  const { swipe } = open({ stayOf });
  wait(1000);
  swipe(100);
  wait(60_000);
  // The three calls of the first strip still count; the second adds one before the swipe ends its
  // advance.
  expect(sentTo()).toHaveLength(4);
});

test('a strip that grows stays where it is', () => {
  const jump = jest.spyOn(VirtualizedList.prototype, 'scrollToIndex');
  const { list, rerender } = open();
  rerender({ firstIndex: 3, data: ['a', 'b', 'c', 'd', 'e'] });
  // Growing content is the moment at which the list would jump to a start index. The strip keeps
  // the index of its first drawing, 0, and passes none on.
  fireEvent(list(), 'contentSizeChange', 900, 100);
  expect(jump).not.toHaveBeenCalled();
});
