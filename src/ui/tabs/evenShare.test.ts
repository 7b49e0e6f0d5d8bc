/*
 * Checks evenShare for rows that fit and rows that don't.
 */
import { evenShare } from './evenShare';

// In the third, 180 and 70 come off 300, leaving 50.
test.each([
  ['all fit', [60, 100, 80], 100],
  ['one needs a little more', [60, 80, 110], 95],
  ['one leaves too little for the next', [40, 180, 70], 50],
  ['they are too wide together', [160, 90, 120], 0],
])('%s', (_, needs, share) => {
  expect(evenShare(300, needs)).toBe(share);
});
