/*
 * Checks which status text follows from a user's progress, and how days are placed on the track.
 * Both functions are pure, so plain objects do for a streak.
 */
import type { Streak } from '../types';
import { statusLine, trackDays } from './track';

const uiConfig = {
  pendingStreaks: { subTitle: 'go on' },
  pendingRewards: { subTitle: 'rewards to come' },
  completed: { subTitle: 'all done' },
};

test.each<[string | undefined, NonNullable<Streak['userStreakMeta']>]>([
  ['go on', {}],
  ['go on', { status: 'ONGOING', rewards: [{ status: 'LOCKED' }] }],
  ['rewards to come', { status: 'COMPLETED', rewards: [{ status: 'WON' }, { status: 'LOCKED' }] }],
  ['all done', { status: 'COMPLETED', rewards: [{ status: 'WON' }] }],
])('"%s" follows from %j', (text, userStreakMeta) => {
  expect(statusLine({ uiConfig, userStreakMeta })?.subTitle).toBe(text);
});

// Thirty days are cut to 21. The last has place 20, so x is 50 * 21 = 1050, and 20 % 4 = 0 picks
// the height 70.
test('the track has room for three weeks', () => {
  const historicalMeta = Array.from({ length: 30 }, (_, day) => ({ track: day + 1 }));
  const days = trackDays({ historicalMeta, userStreakMeta: { ongoingTrack: 21 } });
  expect(days).toHaveLength(21);
  expect(days.filter(({ isOngoing }) => isOngoing)).toMatchObject([{ x: 1050, y: 70 }]);
});
