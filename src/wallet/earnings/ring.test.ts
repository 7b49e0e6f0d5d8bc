/*
 * Checks how shares become arcs on the ring, and that a record without sources gives none.
 */
import { arcsOf, sourcesOf } from './ring';

/**
 * The length of the whole ring, about 587.5, from the radius the chart uses.
 */
const WHOLE = 2 * Math.PI * 93.5;

// Shares, then start and length of each arc. Of 50 percent, 293.7, the gap takes 22 and leaves
// 271.7; the next arc starts at 293.7.
test.each<[number[], [start: number, length: number][]]>([
  [[100], [[0, WHOLE]]],
  // Alone it needs no gap.
  [[40, 0], [[0, WHOLE * 0.4]]],
  [
    [50, 30, 20],
    [
      [0, WHOLE * 0.5 - 22],
      [WHOLE * 0.5, WHOLE * 0.3 - 22],
      [WHOLE * 0.8, WHOLE * 0.2 - 22],
    ],
  ],
  // Too small to be seen, it is a dot with a gap after it.
  [
    [1, 0, 99],
    [
      [0, 0],
      [22, WHOLE * 0.99 - 22],
    ],
  ],
  [[0, 0], []],
])('shares of %j percent', (shares, arcs) => {
  const sources = shares.map((share, place) => ({
    key: String(place),
    label: '',
    amount: 1,
    share,
    colour: 'red',
  }));
  const drawn = arcsOf(sources);
  // Comes first, since the loop below wouldn't notice a missing arc.
  expect(drawn).toHaveLength(arcs.length);
  drawn.forEach(({ start, length }, place) => {
    expect(start).toBeCloseTo(arcs[place]?.[0] as number);
    expect(length).toBeCloseTo(arcs[place]?.[1] as number);
  });
});

test('a new creator has earned nothing from anywhere', () => {
  expect(sourcesOf({ totalEarnings: 0, totalEarningsInINR: 0 })).toEqual([]);
});
