/*
 * Checks that log entries hide the tokens of a user and still show the rest, and that an upload of
 * events is split into one entry for each event. The exchange helper fills in a plain answered
 * request, so a case states only what it changes.
 */
import type { Exchange } from '../api/network';
import { hostUserRecord } from '../host/users';
import { callEntry, exchangeEntries } from './logEntries';

/**
 * A JSON text and not an object, so the tokens sit inside a nested string. It is made for ios
 * while the log gathers tokens for android, so the cases also rely on both platforms giving the
 * same ones.
 */
const secrets = JSON.stringify(hostUserRecord('asha', 'ios'));

const exchange = (change: Partial<Exchange>): Exchange => ({
  id: 1,
  method: 'POST',
  path: '/users',
  query: {},
  sent: null,
  status: 200,
  received: {},
  isAnswerLost: false,
  ...change,
});

test.each([
  ['a host call', () => callEntry({ name: 'Launcher.launch', args: [secrets] })],
  ['a request', () => exchangeEntries(exchange({ sent: { secrets } }))],
  ['an answer', () => exchangeEntries(exchange({ received: { secrets } }))],
  [
    'an error report',
    () => exchangeEntries(exchange({ path: '/errors/v1', sent: { message: `Error: ${secrets}` } })),
  ],
])('the log leaves credentials out of %s', (_, read) => {
  const shown = JSON.stringify(read());
  // Guards against passing by showing nothing: the user's id has to survive.
  expect(shown).toContain('1001');
  expect(shown).not.toMatch(/simulated-(session|access)/);
});

test('an upload of events shows each of them', () => {
  // One record has only an id and the other only a name, which covers both forms of the title.
  const requestArray = [{ eventId: 779 }, { eventName: 'seen' }];
  const sent = { message: { batchRequest: 1, requestArray } };
  const entries = exchangeEntries(exchange({ path: '/requestType16', sent }));
  expect(entries.map(({ kind, title }) => [kind, title])).toEqual([
    ['server', '200 POST /requestType16'],
    ['event', 'Event 779'],
    ['event', 'seen'],
  ]);
});
