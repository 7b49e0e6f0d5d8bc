/*
 * Runs the carousel on Jest's timers and plays the part of the platform: layouts and scroll events
 * are fired by hand, as no real list scrolls here. The `open` helper mounts it, gives it a size
 * and collects in `turns` each story that onChange reports, which most tests compare with the time
 * that has passed.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { FlatList, Text } from 'react-native';
import { playAnimations } from '../../../simulator/playAnimations';
import { StoryCarousel } from './StoryCarousel';

playAnimations();

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
/** On a phone with three pixels to a point. */
const WIDTH = 184.66667175;
/**
 * The width is 554 pixels of a third of a point, so page 1 lies at 184.666…, a hair less than
 * WIDTH. The carousel must still take that for a whole page.
 */
const inPixels = (points: number) => Math.round(points * 3) / 3;

function open(...stories: string[]) {
  const turns: string[] = [];
  const renderItem = jest.fn((story: string) => <Text>{story}</Text>);
  const carousel = (isPlaying: boolean) => (
    <StoryCarousel
      data={stories}
      idExtractor={(story) => story}
      renderItem={renderItem}
      onChange={(story) => turns.push(story)}
      isPlaying={isPlaying}
    />
  );
  const { rerender } = render(carousel(true));
  const setWidth = (width: number) =>
    fireEvent(screen.root, 'layout', { nativeEvent: { layout: { width, height: 254 } } });
  // Until a layout gives it a width the carousel draws no list, and no story gets its turn.
  setWidth(WIDTH);
  const scroll = (event: string, to: number) =>
    fireEvent(screen.UNSAFE_getByType(FlatList), event, {
      nativeEvent: { contentOffset: { x: inPixels(to * WIDTH) } },
    });
  return {
    turns,
    renderItem,
    scroll,
    setWidth,
    setPlaying: (isPlaying: boolean) => rerender(carousel(isPlaying)),
  };
}

test('stories take turns without end, and draw nothing again for it', () => {
  const { turns, renderItem } = open('a', 'b', 'c');
  wait(100);
  const drawn = renderItem.mock.calls.length;
  // With the 100 before it that makes 15 300 ms: turns begin at 0, 5000, 10 000 and 15 000, so the
  // first story comes round again.
  wait(15_200);
  expect(turns).toEqual(['a', 'b', 'c', 'a']);
  expect(renderItem).toHaveBeenCalledTimes(drawn);
});

test('a story waits for the finger, and goes on from where that has put it', () => {
  const { turns, scroll } = open('a', 'b', 'c');
  wait(3000);
  scroll('scrollBeginDrag', 0);
  wait(9000);
  expect(turns).toEqual(['a']);
  // 0.6 is far from a whole page, so the story isn't settled until the glide ends at 1.
  scroll('scrollEndDrag', 0.6);
  scroll('momentumScrollEnd', 1);
  // The time counts from the landing: 4900 ms is just short of the 5000, and the next 200 go past
  // it.
  wait(4900);
  expect(turns).toEqual(['a', 'b']);
  wait(200);
  // Also the carousel's own turns end so.
  scroll('momentumScrollEnd', 2);
  expect(turns).toEqual(['a', 'b', 'c']);

  // Nothing glides on from here.
  scroll('scrollBeginDrag', 2);
  // A drag that ends right on a page gets no momentum event, so this event alone must start the
  // story.
  scroll('scrollEndDrag', 1);
  wait(5100);
  expect(turns).toEqual(['a', 'b', 'c', 'b', 'c']);
});

test('out of sight it rests, and then its story has the whole time again', () => {
  const { turns, setPlaying } = open('a', 'b');
  wait(5100);
  setPlaying(false);
  wait(20_000);
  expect(turns).toEqual(['a', 'b']);
  setPlaying(true);
  wait(4900);
  expect(turns).toEqual(['a', 'b', 'b']);
  wait(200);
  expect(turns.at(-1)).toBe('a');
});

test('a story that glides into its place out of sight waits there', () => {
  const { turns, scroll, setPlaying } = open('a', 'b', 'c');
  scroll('scrollBeginDrag', 0);
  scroll('scrollEndDrag', 0.6);
  setPlaying(false);
  // The place is remembered, but onChange stays silent until the carousel plays again.
  scroll('momentumScrollEnd', 1);
  wait(20_000);
  expect(turns).toEqual(['a']);
  setPlaying(true);
  expect(turns).toEqual(['a', 'b']);
});

test('on a phone that is turned the story comes back into its place', () => {
  const { turns, setWidth } = open('a', 'b');
  wait(5100);
  const scrollToIndex = jest.spyOn(FlatList.prototype, 'scrollToIndex');
  // The bars grow from about 80 to 173 points, which runs the carousel's effect again. It scrolls
  // to the story that had its turn and reports it once more.
  setWidth(2 * WIDTH);
  expect(scrollToIndex).toHaveBeenCalledWith({ index: 1 });
  expect(turns).toEqual(['a', 'b', 'b']);
});
