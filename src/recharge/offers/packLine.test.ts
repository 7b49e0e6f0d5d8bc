/*
 * Checks how packLine cuts a description, with the platform's choice passed in as hasMore.
 */
import { packLine } from './packLine';

// Text after a second plus is dropped, and a plus with nothing behind it adds nothing.
test.each([
  ['100 Ririro+10 for free+soon', true, '100 Ririro', '+10 for free'],
  ['100 Ririro+10 for free', false, '100 Ririro', ''],
  ['1000 Ririros', true, '1000 Ririr', ''],
  ['50 coins+', true, '50 coins+', ''],
  [undefined, true, '', ''],
])('%s, with more %s: "%s" and "%s"', (description, hasMore, coins, more) => {
  expect(packLine(description, hasMore)).toEqual({ coins, more });
});
