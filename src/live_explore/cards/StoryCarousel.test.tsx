import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { FlatList, Text } from 'react-native';
import { playAnimations } from '../../../simulator/playAnimations';
import { StoryCarousel } from './StoryCarousel';

playAnimations();

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
const WIDTH = 168;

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
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { width: WIDTH, height: 254 } } });
  const scroll = (event: string, to: number) =>
    fireEvent(screen.UNSAFE_getByType(FlatList), event, {
      nativeEvent: { contentOffset: { x: to * WIDTH } },
    });
  return {
    turns,
    renderItem,
    scroll,
    setPlaying: (isPlaying: boolean) => rerender(carousel(isPlaying)),
  };
}

test('stories take turns without end, and draw nothing again for it', () => {
  const { turns, renderItem } = open('a', 'b', 'c');
  wait(100);
  const drawn = renderItem.mock.calls.length;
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
  scroll('scrollEndDrag', 0.6);
  scroll('momentumScrollEnd', 1);
  wait(4900);
  expect(turns).toEqual(['a', 'b']);
  wait(200);
  // Also the carousel's own turns end so.
  scroll('momentumScrollEnd', 2);
  expect(turns).toEqual(['a', 'b', 'c']);

  // Nothing glides on from here.
  scroll('scrollBeginDrag', 2);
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
