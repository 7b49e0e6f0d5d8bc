import type { UserData } from '../user/types';

/** What a screen sends: its own fields beside the id. */
export interface AnalyticsEvent {
  eventId: number;
  [field: string]: unknown;
}

export interface Balances {
  inflowBalance: number;
  outflowBalance: number | null;
}

export type EventRecord = Record<string, unknown>;

/** What is known of the moment at which an event happens. */
export interface Moment {
  now: number;
  clientType: 'android' | 'ios';
  /** "v" and the label of the running script. */
  updateLabel?: string;
  user?: Partial<UserData> | null;
  /** Only for the events that ask for them. */
  balances?: Balances;
}

/**
 * - `host`: for the host's own analytics;
 * - `queued`: the same event where it goes through our queue;
 * - `secondGeneration`: the newer, shorter record, always through our queue;
 * - `template`: for a web page that sends the event itself.
 */
export type RecordKind = 'host' | 'queued' | 'secondGeneration' | 'template';

/** Every analytics record is laid together from these parts; of equal fields the last one wins. */
export function buildRecord(kind: RecordKind, event: AnalyticsEvent, moment: Moment): EventRecord {
  const { now, clientType, updateLabel, user, balances } = moment;

  const type = { eventType: 3 };
  const member = { memberId: user?.userId, code_push_version: updateLabel };
  const memberOrNull = { memberId: user?.userId ?? null, code_push_version: updateLabel ?? null };
  const source = {
    clientType,
    sessionId: user?.sessionId || null,
    deviceId: user?.deviceId || null,
    appVersion: user?.appVersion || null,
    hostId: event.hostId || null,
  };
  const version = { cpVersion: updateLabel };
  const tenant = { tenant: user?.userTenant };
  const coins = balances && {
    cheers_balance: balances.inflowBalance,
    mints_balance: balances.outflowBalance,
  };
  const times = { t: now, ntp_eventRecordTime: now, ntp_eventDispatchTime: now };
  const stamp = { i: event.eventId, ...times, ...source };

  const parts = {
    host: [type, member, source, version, tenant, coins, event],
    queued: [type, member, source, version, tenant, coins, event, stamp],
    secondGeneration: [type, member, event, stamp],
    template: [event, memberOrNull, source, tenant, coins],
  };
  return Object.assign({}, ...parts[kind]);
}
