/*
 * Renders the level card and checks its label colours, the movement of its fill and the texts it
 * shows. The fill's position is read from the translateX in the rendered tree, and advancing the
 * timers by 2100 brings it to its end.
 */
import { act, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { playAnimations } from '../../../simulator/playAnimations';
import type { LevelProfile } from '../types';
import { UserLevelProgress } from './UserLevelProgress';

playAnimations();

/**
 * 1960 of 2000 points, which is 98 percent: nearly full, so the finished fill lies under both
 * names.
 */
const profile: LevelProfile = {
  curPoints: 2960,
  curLevel: { name: 'Lv 7', minPoints: 1000 },
  nextLevel: { name: 'Lv 8', minPoints: 3000 },
};
const creator = { ...profile, pointsEarnedAtCurrentLevel: 1500 };

/** How far the fill still is from its place. */
const shift = () => Number(/"translateX":(-?[\d.]+)/.exec(JSON.stringify(screen.toJSON()))?.[1]);

test('a name can be read also before the fill has grown under it', () => {
  render(<UserLevelProgress profile={profile} />);
  const colours = () =>
    ['Lv 7', 'Lv 8'].map((name) => StyleSheet.flatten(screen.getByText(name).props.style).color);
  // At the start the fill counts as 4 percent: it ends under the left name, which is grey, and is
  // far from the right one, which is white.
  expect(colours()).toEqual(['#A4A4A4', '#fff']);
  act(() => jest.advanceTimersByTime(2100));
  expect(colours()).toEqual(['#000000', '#000000']);
});

test('the bar fills once, and shows a new level as it is', () => {
  render(<UserLevelProgress profile={profile} />);
  // The fill is Math.round(195 * 0.98) = 191 long and starts with 7 showing: 7 - 191 = -184.
  expect(shift()).toBe(-184);
  act(() => jest.advanceTimersByTime(2100));
  expect(shift()).toBeCloseTo(0);

  const risen = {
    curPoints: 3200,
    curLevel: profile.nextLevel,
    nextLevel: { name: 'Lv 9', minPoints: 5000 },
  };
  screen.rerender(<UserLevelProgress profile={risen} />);
  expect(shift()).toBeCloseTo(0);
  // 3200 - 1000 would be wrong here: the base is now 3000, so 200 of 2000 make 10 percent.
  expect(screen.getByRole('progressbar')).toHaveAccessibilityValue({ now: 10 });
  expect(screen.getByText('Lv 9')).toBeOnTheScreen();
});

// A profile with only a level name has no share, so the bar and its names vanish while the earning
// hint stays. The highest level shows its own name alone. Creators see amounts only with
// showMintsLevel.
test.each<[Parameters<typeof UserLevelProgress>[0], string[]]>([
  [{ profile }, ['Lv 7', 'Lv 8', '1', 'Spent = 10XP', '1960 / 2000 XP']],
  [{ profile: { curLevel: { name: 'Lv 1' } } }, ['1', 'Spent = 10XP']],
  [{ profile: { ...profile, isCurrentLevelHighest: true } }, ['Lv 7']],
  [{ profile: creator, isCreatorLevel: true }, ['Lv 7', 'Lv 8']],
  [
    { profile: creator, isCreatorLevel: true, showMintsLevel: true },
    ['Lv 7', 'Lv 8', '1000', '3000'],
  ],
  [
    {
      profile: { ...creator, pointsRequiredForNextLevel: 250_000 },
      isCreatorLevel: true,
      showMintsLevel: true,
    },
    ['Lv 7', 'Lv 8', '1500 / 250K'],
  ],
])('%j reads %j', (card, texts) => {
  render(<UserLevelProgress {...card} />);
  // The pattern needs one character, so the empty left label of a highest level is skipped.
  expect(screen.getAllByText(/./).map(({ props }) => String(props.children))).toEqual(texts);
});
