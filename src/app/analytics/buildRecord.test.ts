/*
 * Checks which source wins when an event brings fields that the module fills in as well, and what
 * is left when hardly anything is known. `rival` collides with the module's names on purpose, and
 * the order of the spreads in each expected record mirrors the order of precedence.
 */
import { buildRecord, type Moment, type RecordKind } from './buildRecord';

const known: Moment = {
  now: 1000,
  clientType: 'ios',
  updateLabel: 'v7',
  user: { userId: 'u1', sessionId: 's1', deviceId: '', appVersion: '23.1', userTenant: 'zubi' },
  balances: { inflowBalance: 50, outflowBalance: null },
};
// An event with fields of its own under every name that the module fills in as well.
const rival = {
  eventId: 785,
  eventType: 9,
  memberId: 'own',
  sessionId: 'own',
  hostId: 'h1',
  tenant: 'own',
  cheers_balance: 1,
  t: 1,
};
/**
 * Both times equal `now` here, and `i` repeats the event's own id.
 */
const stamp = { i: 785, t: 1000, ntp_eventRecordTime: 1000, ntp_eventDispatchTime: 1000 };
/**
 * Leaves out `hostId`, which is taken from the event itself and so comes with `rival`.
 */
const source = { clientType: 'ios', sessionId: 's1', deviceId: null, appVersion: '23.1' };

test.each<[RecordKind, object]>([
  ['host', { ...source, ...rival, code_push_version: 'v7', cpVersion: 'v7', mints_balance: null }],
  [
    'queued',
    {
      ...rival,
      ...source,
      ...stamp,
      code_push_version: 'v7',
      cpVersion: 'v7',
      mints_balance: null,
    },
  ],
  ['secondGeneration', { ...rival, ...source, ...stamp, code_push_version: 'v7' }],
  [
    'template',
    {
      ...rival,
      ...source,
      memberId: 'u1',
      code_push_version: 'v7',
      tenant: 'zubi',
      cheers_balance: 50,
      mints_balance: null,
    },
  ],
])('whose fields win in a record of the kind "%s"', (kind, expected) => {
  expect(buildRecord(kind, rival, known)).toEqual(expected);
});

test.each<[RecordKind, object]>([
  ['host', { eventType: 3 }],
  ['template', { memberId: null, code_push_version: null }],
])('what a record of the kind "%s" says before the user is known', (kind, own) => {
  const record = buildRecord(kind, { eventId: 5 }, { now: 1, clientType: 'android' });
  const nulls = { sessionId: null, deviceId: null, appVersion: null, hostId: null };
  // The way through JSON drops undefined fields. So a `host` record has no `memberId` at all,
  // where a `template` record says null.
  expect(JSON.parse(JSON.stringify(record))).toEqual({
    eventId: 5,
    clientType: 'android',
    ...nulls,
    ...own,
  });
});
