/*
 * Runs profiles through levelShare and barFill together, as the card does, and checks the finished
 * bar for a width of 195. A last test checks the outline's path.
 */
import type { LevelProfile } from '../types';
import { barFill, barOutline } from './barFill';
import { levelShare } from './levelShare';

/**
 * 500 of 2000 points: 25 percent, and 48.75 rounds to a length of 49.
 */
const profile: LevelProfile = {
  curPoints: 1500,
  curLevel: { minPoints: 1000 },
  nextLevel: { minPoints: 3000 },
};

const WHITE = 'text-white';
const GREY = 'text-[#A4A4A4]';
const BLACK = 'text-black';

// 1070 gives 3.5 percent, rounded to 4, the least that is drawn. 900 lies below the level's start,
// so the share is negative and there is no bar.
test.each<[string, LevelProfile, object | null]>([
  ['a quarter', {}, { percentage: 25, length: 49, leftLabel: BLACK, rightLabel: WHITE }],
  ['next to nothing', { curPoints: 1020 }, { percentage: 1, length: 0, leftLabel: WHITE }],
  ['the shortest fill', { curPoints: 1070 }, { percentage: 4, length: 7, leftLabel: GREY }],
  ['the end under a label', { curPoints: 2700 }, { percentage: 85, rightLabel: GREY }],
  ['nearly all', { curPoints: 2950 }, { percentage: 98, length: 190, rightLabel: BLACK }],
  [
    'points that came after the answer’s level',
    { curPoints: 5000 },
    { percentage: 100, length: 195 },
  ],
  ['no points named', { curPoints: undefined }, { percentage: 0, length: 0 }],
  ['points of a lower level', { curPoints: 900 }, null],
  ['the highest level', { nextLevel: undefined }, { percentage: 100, length: 195 }],
  ['a highest level from the start', { nextLevel: undefined, curLevel: {} }, null],
])('%s', (_, changes, fill) => {
  const { gained, needed } = levelShare({ ...profile, ...changes });
  const drawn = barFill(gained, needed, 195);
  if (fill) expect(drawn).toMatchObject(fill);
  else expect(drawn).toBeNull();
});

// The length less 7 is written before a fixed ".9", so it must be a whole number, which barFill's
// rounding ensures.
test('the outline is as long as it is told', () => {
  expect(barOutline(195)).toContain('h188.9c');
  expect(barOutline(7)).toContain('h0.9c');
});
