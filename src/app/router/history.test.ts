/*
 * Drives the in-memory history directly, without a router, and looks at its entries, index and
 * last action after each series of steps.
 */
import { createLocation, MemoryHistory } from './history';

const paths = ({ entries }: MemoryHistory) => entries.map(({ pathname }) => pathname);

test('a push after a step back drops the entries behind it', () => {
  const history = new MemoryHistory(createLocation('/a'));
  history.push('/b');
  history.push('/c');
  history.goBack();
  history.push('/d');
  // Going back to `/b` leaves index 1, and the push keeps only the entries up to there, so `/c` is
  // gone.
  expect(paths(history)).toEqual(['/a', '/b', '/d']);
  expect([history.index, history.action]).toEqual([2, 'PUSH']);

  // Two steps reach index 0; the other three do nothing.
  for (let steps = 0; steps < 5; steps += 1) history.goBack();
  expect([history.location.pathname, history.action]).toEqual(['/a', 'POP']);
});

test('after it was emptied, the next screen is the only entry', () => {
  const history = new MemoryHistory(createLocation('/a'));
  history.push('/b');
  history.clear();
  // `clear` sets the index to 0, so this fills the first slot of an empty list.
  history.replace('/c');
  expect(paths(history)).toEqual(['/c']);
  expect(history.location.pathname).toBe('/c');
});

test('query texts stay as they are written, and states may hold functions', () => {
  const onDone = () => {};
  expect(createLocation('/a?referrer=Welcome Pack%20?x=50%', { onDone })).toEqual({
    pathname: '/a',
    search: '?referrer=Welcome Pack%20?x=50%',
    state: { onDone },
  });
});
