/*
 * Runs the carousel on fake timers and checks where it sends itself, read from the indices that
 * reach FlatList's scrollToIndex. No real scrolling answers those calls, so each test plays the
 * platform's part: it calls the list's handlers by name to report a swipe or the items in view.
 * The carousel's own position then decides the next index.
 */
import { act, render, screen } from '@testing-library/react-native';
import { FlatList, Text } from 'react-native';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { AutoScrollList, type AutoScrollListProps } from './AutoScrollList';

const scrollToIndex = jest.spyOn(FlatList.prototype, 'scrollToIndex');
const targets = () => scrollToIndex.mock.calls.map(([{ index }]) => index);

beforeEach(() => {
  jest.useFakeTimers();
  scrollToIndex.mockReset();
});
afterEach(() => jest.useRealTimers());

/**
 * The act wrapper also runs the effects that follow a state change, so a timer they start counts
 * from the end of this wait.
 */
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
const renderItem = ({ item }: { item: string }) => <Text>{item}</Text>;

function open(props: Partial<AutoScrollListProps<string>> = {}) {
  const list = (changed: typeof props) => (
    <AutoScrollList
      testID="carousel"
      data={ABC}
      renderItem={renderItem}
      keyExtractor={(item) => item}
      {...props}
      {...changed}
    />
  );
  const { rerender } = render(list({}));
  // Looks the list up for each call, so that after a rerender the newest handlers are the ones
  // called.
  const event = (name: string, ...values: unknown[]) =>
    act(() => screen.getByTestId('carousel').props[name](...values));
  return {
    event,
    rerender: (changed: typeof props) => rerender(list(changed)),
    /** The platform's list says which items fill it. */
    show: (...indices: number[]) =>
      event('onViewableItemsChanged', { viewableItems: indices.map((index) => ({ index })) }),
  };
}
const ABC = ['a', 'b', 'c'];

test('moves on every three seconds, from the item that was swiped to, and starts over', () => {
  const { event, show } = open();
  wait(3000);
  show(1);
  wait(3000);
  show(2);
  wait(3000);
  show(0);
  expect(targets()).toEqual([1, 2, 0]);

  const flung = { nativeEvent: { velocity: { x: 2, y: 0 } } };
  event('onScrollBeginDrag', flung);
  wait(9000);
  // The end of the drag releases the list, but the momentum holds it again before any time passes,
  // so the next nine seconds bring no step.
  event('onScrollEndDrag', flung);
  event('onMomentumScrollBegin', flung);
  wait(9000);
  show(2);
  event('onMomentumScrollEnd', flung);
  // The release starts a whole new interval: nothing at 2999 ms, a step at 3000. From item 2 of
  // three that step wraps to 0.
  wait(2999);
  expect(targets()).toHaveLength(3);
  wait(1);
  expect(targets()).toEqual([1, 2, 0, 0]);
});

test('reaches every card where several fit side by side', () => {
  const { show } = open();
  // Item 0, where the list was sent, is among those in view and stays the position, so the next
  // target is 1 and not 2.
  show(0, 1);
  wait(3000);
  show(1, 2);
  wait(3000);
  // The last card can't be scrolled to the start, so nothing new comes into view.
  wait(3000);
  expect(targets()).toEqual([1, 2, 0]);
});

test('without tracking it counts its own steps', () => {
  open({ onViewRefEnabled: false });
  wait(12_000);
  expect(targets()).toEqual([1, 2, 0, 1]);
});

test('items with times of their own', () => {
  const { event } = open({
    isAutoPlayCustomEnabled: true,
    customScrollIntervals: [2000, 0, 7000],
  });
  // Momentum would hold the common interval, but the timer for single items pays no heed to it.
  event('onMomentumScrollBegin', {});
  // Item 1 has a time of 0, which counts as none given and falls back to 5000 ms.
  for (const [time, count] of [
    [1999, 0],
    [1, 1],
    [4999, 1],
    [1, 2],
    [6999, 2],
    [1, 3],
  ] as const) {
    wait(time);
    expect(targets()).toHaveLength(count);
  }
  expect(targets()).toEqual([1, 2, 0]);
});

test.each([
  ['an empty list', { data: [] }],
  ['an empty list with its own times', { data: [], isAutoPlayCustomEnabled: true }],
  ['a list told to stay', { isAutoPlayEnabled: false }],
])('%s stands still', (_, props) => {
  open(props);
  wait(30_000);
  expect(targets()).toEqual([]);
});

test('goes on from the start when the list has become shorter', () => {
  const { show, rerender } = open();
  show(2);
  rerender({ data: ['a'] });
  // The position is still 2, past the end of the one-item list, so the step goes to 0.
  wait(3000);
  expect(targets()).toEqual([0]);
});

test('a failed jump goes to the caller, else into a report', () => {
  const report = jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation(() => {});
  const onScrollToIndexFailed = jest.fn();
  const info = { index: 2, highestMeasuredFrameIndex: 0, averageItemLength: 1 };
  const { event, rerender } = open();
  event('onScrollToIndexFailed', info);
  expect(report.mock.calls).toEqual([
    ['onScrollToIndexFailed in AutoScrollList at index:2 and data length:3'],
  ]);
  rerender({ onScrollToIndexFailed });
  event('onScrollToIndexFailed', info);
  expect(onScrollToIndexFailed).toHaveBeenCalledWith(2, info);
  expect(report).toHaveBeenCalledTimes(1);
});
