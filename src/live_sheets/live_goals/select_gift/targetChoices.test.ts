/*
 * Checks that the host app's list for the same slab wins, as numbers, over the usual one.
 */
import { targetChoices } from './targetChoices';

const USUAL = [1, 11, 21, 51, 101];

test.each([
  ['2', { slab2: [5, 10, '50'] }, [5, 10, 50]],
  ['3', { slab2: [5, 10, 50] }, USUAL],
  ['2', undefined, USUAL],
])('a gift of slab %s, when the host app says %j', (slab, config, choices) => {
  expect(targetChoices(slab, config)).toEqual(choices);
});
