/*
 * Checks that only the code of the bought coins picks their value: an unknown code, or none,
 * yields "earned".
 */
import { ofCurrency } from './perCurrency';

test.each([
  ['DORUZ', 'bought'],
  ['ZODA', 'earned'],
  ['GEMS', 'earned'],
  [undefined, 'earned'],
])('%s are %s coins', (code, kind) => {
  const kinds = { inFlowCurrency: 'bought', outFlowCurrency: 'earned' };
  const codes = { inFlowCurrency: 'DORUZ', outFlowCurrency: 'ZODA' };
  expect(ofCurrency(code, kinds, codes)).toBe(kind);
});
