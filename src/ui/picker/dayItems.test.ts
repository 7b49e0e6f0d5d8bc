/*
 * Checks which days the wheel lists for given bounds, comparing only their texts.
 */
import { runInThisContext } from 'node:vm';
import { getDayArray } from './dayItems';

const texts = (...bounds: Parameters<typeof getDayArray>) =>
  getDayArray(...bounds).map(({ text }) => text);
const at = (...parts: [number, number, number, number]) => new Date(...parts).getTime();

test('a maximum earlier in the day than the minimum leaves its own day out', () => {
  const minimum = at(2024, 2, 5, 10);
  const days = ['Tue, 5 Mar', 'Wed, 6 Mar', 'Thu, 7 Mar'];
  // From the 5th at 10:00 to the 8th at 9:00 are two whole days, and the first makes three; an
  // hour later it is three and one.
  expect(texts(minimum, at(2024, 2, 8, 9))).toEqual(days);
  expect(texts(minimum, at(2024, 2, 8, 10))).toEqual([...days, 'Fri, 8 Mar']);
  // A maximum 25 hours before the minimum counts as -1 day, and adding the first gives 0.
  expect(texts(minimum, at(2024, 2, 4, 9))).toEqual([]);
});

test('without bounds there are ten days on each side of today', () => {
  expect(texts()).toHaveLength(21);
});

test('no day comes twice when the clocks change', () => {
  // Jest gives tests a copy of the environment; only the real one moves the clock's zone.
  const setZone = (zone?: string) =>
    runInThisContext(zone ? `process.env.TZ = '${zone}'` : 'delete process.env.TZ');
  const before = process.env.TZ;
  setZone('Europe/Berlin');
  try {
    // 27 October has 25 hours here, so steps of 24 hours from midnight would land on it twice.
    expect(texts(at(2024, 9, 26, 12), at(2024, 9, 28, 12))).toEqual([
      'Sat, 26 Oct',
      'Sun, 27 Oct',
      'Mon, 28 Oct',
    ]);
    // Proves that the zone took effect; in one without a clock change the list above would pass
    // regardless.
    expect(new Date(2024, 6, 1).getTimezoneOffset()).toBe(-120);
  } finally {
    setZone(before);
  }
});
