/*
 * Checks the lines shown before a booster starts and the choice among several boosters. Entries
 * hold only the fields a case needs, and `now` is a fixed number, so the real clock plays no part.
 */
import type { UserItemEntry } from '../../types';
import { nextToEnd, popupLines } from './boosterFacts';

/**
 * Takes milliseconds: 1_800_000 are 1800 seconds, or `30:00`, while 999 rounds down to 0 seconds
 * and gives no line.
 */
const lasting = (xpBoosterDuration?: number): UserItemEntry => ({
  storeItem: { itemMeta: { extraMeta: { xpBoosterDuration } } },
});

test.each<[UserItemEntry, Partial<ReturnType<typeof popupLines>>]>([
  [lasting(3_600_000), { duration: '1:00:00' }],
  [lasting(1_800_000), { duration: '30:00' }],
  [lasting(999), { duration: undefined }],
  [lasting(), { duration: undefined, points: undefined, validUntil: undefined }],
  [{ storeItem: { maxUsageLimit: 500 } }, { points: 'Upto : 500 Points' }],
  [
    { storeItem: { maxUsageLimit: 500 }, popup: { pointsDescription: 'Twice the points' } },
    { points: 'Twice the points' },
  ],
])('%j is introduced with its lines', (booster, lines) => {
  expect(popupLines(booster)).toMatchObject(lines);
});

test('of several boosters the next to end is shown, and none whose time is over', () => {
  const [over, soon, later, endless] = [900, 1100, 2000, undefined].map((ownershipExpiresAt) => ({
    storeItem: { ownershipExpiresAt },
  }));
  // 900 is dropped as not after 1000, and 1100 comes before 2000. A missing end counts as
  // infinity, so `endless` wins only when no other is left.
  expect(nextToEnd([later, over, endless, soon] as UserItemEntry[], 1000)).toBe(soon);
  expect(nextToEnd([over, endless] as UserItemEntry[], 1000)).toBe(endless);
  expect(nextToEnd([over] as UserItemEntry[], 1000)).toBeUndefined();
});
