/*
 * Pins the action for an approved, two rejected and one waiting status.
 */
import { rowAction } from './rowRules';

test.each([
  ['APPROVED', 'share'],
  ['REJECTED', 'delete'],
  ['AUTO_REJECTED', 'delete'],
  ['IN_REVIEW', null],
])('a schedule that is %s offers: %s', (status, action) => expect(rowAction(status)).toBe(action));
