/*
 * Checks that a value put into an address stays within its place, in the path as well as in the
 * query.
 */
import { address } from './address';

test.each([
  ['an ordinary id', 'live_1-2.3', '/lives/live_1-2.3/gifts?of=live_1-2.3'],
  ['a number', 20, '/lives/20/gifts?of=20'],
  ['an id that wants to go elsewhere', '../a?b#c', '/lives/..%2Fa%3Fb%23c/gifts?of=..%2Fa%3Fb%23c'],
])('%s keeps its place', (_, id, expected) => {
  expect(address`/lives/${id}/gifts?of=${id}`).toBe(expected);
});

// Dots step through folders only before the question mark, so the query takes them.
test.each(['.', '..'])('"%s" may be a value, but not a step of the path', (id) => {
  expect(() => address`/lives/${id}/gifts`).toThrow('must not be');
  expect(() => address`/lives/${id}`).toThrow('must not be');
  expect(address`/lives?of=${id}`).toBe(`/lives?of=${id}`);
});
