/*
 * Checks the texts around an effect, mostly at their edges.
 */
import { invitation, nameOf, usesLeft, writeTerm } from './effectTexts';

test.each([
  [{ maxUseCount: 5, currUseCount: 2 }, 'Comet  (3 / 5 left)'],
  [{ maxUseCount: 5 }, 'Comet  (5 / 5 left)'],
  [{ maxUseCount: 0, currUseCount: 2 }, 'Comet'],
  [{ itemMeta: {}, extraMeta: { animationName: 'Tail' } }, 'Tail'],
])('the title of %j', (effect, title) => {
  // The row comes last, so its empty `itemMeta` removes "Comet" and the other name steps in.
  const comet = { itemMeta: { itemName: 'Comet' }, ...effect };
  expect(nameOf(comet) + usesLeft(comet)).toBe(title);
});

// Only the largest unit is kept, rounded down: 90 minutes give "1H", half a minute "0M".
test.each([
  [604_800_000, '7D'],
  [5_400_000, '1H'],
  [3_540_000, '59M'],
  [30_000, '0M'],
])('%i milliseconds are written %s', (ms, text) => {
  expect(writeTerm(ms)).toBe(text);
});

test('a full room is named by its viewers, a small one by its host', () => {
  expect(invitation(51, 'ravi')).toBe('Make a stylish entrance for the 51 viewers');
  expect(invitation(50, 'ravi')).toBe('Enter @ravi live in style');
});
