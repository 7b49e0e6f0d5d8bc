/*
 * Replays one fixed series of calls under each choice of options, and compares which calls ran and
 * at what fake time.
 */
import { debounce } from './debounce';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// Calls at 0, 60 and 120 ms are one burst, the call at 400 ms is another.
test.each([
  ['at the end by default', undefined, ['c@220', 'd@500']],
  ['at the start', { leading: true }, ['a@0', 'd@400']],
  ['at both, but a single call once', { leading: true, trailing: true }, ['a@0', 'c@220', 'd@400']],
  ['never', {}, []],
])('a burst runs %s', (_case, options, expected) => {
  const start = Date.now();
  const runs: string[] = [];
  const call = debounce((name: string) => runs.push(`${name}@${Date.now() - start}`), 100, options);
  // Each pause follows its call: c comes at 120 and runs at 220, d comes at 400 and runs at 500,
  // or at 400 when leading.
  for (const [name, pause] of [
    ['a', 60],
    ['b', 60],
    ['c', 280],
    ['d', 200],
  ] as const) {
    call(name);
    jest.advanceTimersByTime(pause);
  }
  expect(runs).toEqual(expected);
});
