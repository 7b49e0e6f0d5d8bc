/*
 * Runs neighboursOf over lists spelled as strings, where each letter becomes a card whose id and
 * item id carry its place. The expected text names the places that should remain, so a banner that
 * slipped in would show up as an extra number.
 */
import type { ExploreCard } from '../types';
import { neighboursOf } from './neighbours';

/** "L" is a live stream's card and "B" a banner. */
const cardsOf = (types: string) =>
  [...types].map(
    (type, place): ExploreCard => ({
      cardId: `card-${place}`,
      cardType: type === 'L' ? 'LIVESTREAM_CARD' : 'STATIC_BANNER',
      cardItems: [{ itemId: `${place}`, itemMeta: { livestreamMeta: { livestreamType: 'LIVE' } } }],
    }),
  );

/**
 * The live streams stand at places 2, 3, 5, 6, 8, 9 and 10.
 */
const MIXED = 'BBLLBLLBLLL';

// First row: place 5 is index 2 among the live streams, so the list starts at index 1 and ends
// with index 1 + 3 = 4, which gives places 3, 5, 6 and 8.
test.each([
  ['some before and some behind, without banners', MIXED, 5, [3, 1], '3 5 6 8', 1],
  ['the first one has none before it', MIXED, 2, [3, 1], '2 3 5 6', 0],
  ['none before is wanted', MIXED, 5, [2, 0], '5 6 8', 0],
  ['the list ends', MIXED, 9, [9, 1], '8 9 10', 1],
  ['all those before it fill the total', 'LLLLLLLLL', 7, [3, 5], '2 3 4 5 6 7', 5],
  ['fewer before it leave room behind', 'LLLLLLLLL', 2, [3, 5], '0 1 2 3', 2],
  ['the host wants none', MIXED, 5, [0, 1], '', 0],
  ['the card has left the list', MIXED, 99, [3, 1], '', 0],
])('%s', (_, types, tapped, [total, before], expected, activeIndex) => {
  const wanted = { total_lives_cnt: total as number, prev_lives_cnt: before as number };
  const neighbours = neighboursOf(cardsOf(types), `card-${tapped}`, wanted);
  expect(neighbours.liveStreamList.map(({ itemId }) => itemId).join(' ')).toBe(expected);
  expect(neighbours.activeIndex).toBe(activeIndex);
});
