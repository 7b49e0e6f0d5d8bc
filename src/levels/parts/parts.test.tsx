/*
 * Checks three parts of the levels pages on their own: the reward strip, the carousel and the icon
 * of the active items. The strip is watched through its store and the tracked events, the carousel
 * through its scrolling, and the icon through fake timers, so that no test has to wait.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import type { ComponentProps } from 'react';
import { FlatList, ScrollView, Text } from 'react-native';
import { trackedEvents } from '../../../simulator/host/openScreen';
import { startHost } from '../../../simulator/host/startHost';
import type { GamificationReward } from '../../items/types';
import { selectedRewardAtom } from '../../items/values';
import { AnimatedActiveItemsIcon } from './AnimatedActiveItemsIcon';
import { ITEM_LENGTH, LevelCarousel } from './LevelCarousel';
import { LevelRewardStrip } from './LevelRewardStrip';

beforeEach(() => startHost('android'));

describe('the rewards of a level', () => {
  const frame: GamificationReward = { rewardId: 'frame-1', rewardName: 'Golden Frame' };
  // A store for each call, so a reward selected in one test isn't there in the next. Props given
  // here override the defaults before them.
  function open(props: Partial<ComponentProps<typeof LevelRewardStrip>>) {
    const store = createStore();
    render(
      <Provider store={store}>
        <LevelRewardStrip rewardsList={[frame]} nextLevelId={7} {...props} />
      </Provider>,
    );
    return store;
  }

  // An empty heading counts as none, so the level's number decides.
  test.each([
    ['', 7, 'Level 7 Rewards'],
    ['', undefined, 'Rewards'],
    ["Top Supporter's Rewards", 7, "Top Supporter's Rewards"],
  ])('under the heading "%s", for level %s, it reads "%s"', (heading, nextLevelId, shown) => {
    open({ heading, nextLevelId });
    expect(screen.getByText(shown)).toBeOnTheScreen();
  });

  test.each([true, false])('a press selects a copy whose popup tells the goal: %s', (tells) => {
    const store = open({ showGoalProgressTextPopup: tells, userXp: 950, userLevel: 'Lv 6' });
    fireEvent.press(screen.getByText('Golden Frame'));
    // The flag is on the selected copy only. The reward in the list has to stay as it was, since
    // other strips may show the same object with another flag.
    expect(store.get(selectedRewardAtom)).toEqual({ ...frame, showGoalProgressTextPopup: tells });
    expect(frame).not.toHaveProperty('showGoalProgressTextPopup');
    expect(trackedEvents(1284)).toMatchObject([
      { widgetClicked: 'Reward', widgetMeta: 'frame-1', userXp: 950, userLevel: 'Lv 6' },
    ]);
  });
});

test('a tap centres a level, the nearest one is selected, and one without a picture keeps its place', () => {
  // Mocked, so nothing really scrolls and only the offset asked for is checked.
  const scrollTo = jest.spyOn(FlatList.prototype, 'scrollToOffset').mockReturnValue();
  const setSelectedItem = jest.fn();
  const levels = [{ name: 'one', iconUrl: 'a' }, { name: 'two' }, { name: 'three', iconUrl: 'c' }];
  render(
    <LevelCarousel
      data={levels}
      setSelectedItem={setSelectedItem}
      renderItemContent={({ name }) => <Text>{name}</Text>}
    />,
  );
  // Its content isn't drawn, but its place remains: the third item is still centred at twice the
  // item's length, and not at one.
  expect(screen.queryByText('two')).toBeNull();
  fireEvent.press(screen.getByText('three'));
  expect(scrollTo).toHaveBeenCalledWith({ offset: 2 * ITEM_LENGTH });

  const size = { width: 800, height: 200 };
  // In places, 0.4 is still nearest to the first item, which is in the middle already, so nothing
  // is reported. 0.6 rounds to the second and 1.6 to the third, which makes two calls. The second
  // is reported although it has no picture.
  for (const places of [0.4, 0.6, 1.6]) {
    fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), {
      nativeEvent: {
        contentOffset: { x: places * ITEM_LENGTH, y: 0 },
        contentSize: size,
        layoutMeasurement: size,
      },
    });
  }
  expect(setSelectedItem.mock.calls).toEqual([[levels[1]], [levels[2]]]);
});

describe('the icon of the active items', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  const icon = () => screen.getByLabelText('Active Items');
  // Tells the moving picture from the still one by its address.
  const moves = () => icon().props.source.uri.includes('animation');
  const open = () => {
    const openActiveRewards = jest.fn();
    render(<AnimatedActiveItemsIcon openActiveRewards={openActiveRewards} />);
    return openActiveRewards;
  };

  test('moves for three seconds from when it is there', () => {
    open();
    // A whole minute changes nothing, because the three seconds are counted from the end of
    // loading and not from the first render.
    act(() => jest.advanceTimersByTime(60_000));
    expect(moves()).toBe(true);
    // The still one stands in for it until then.
    expect(screen.getAllByRole('image')).toHaveLength(2);
    fireEvent(icon(), 'loadEnd');
    expect(screen.getAllByRole('image')).toHaveLength(1);
    // One millisecond short of the 3000, and the next step completes them.
    act(() => jest.advanceTimersByTime(2999));
    expect(moves()).toBe(true);
    act(() => jest.advanceTimersByTime(1));
    expect(moves()).toBe(false);
  });

  test('stands still once it is pressed, and opens the items', () => {
    const openActiveRewards = open();
    fireEvent.press(icon());
    expect(moves()).toBe(false);
    // The items open in the next animation frame, not in the press itself. Twenty milliseconds are
    // enough for one frame of about sixteen.
    act(() => jest.advanceTimersByTime(20));
    expect(openActiveRewards).toHaveBeenCalledTimes(1);
  });
});
