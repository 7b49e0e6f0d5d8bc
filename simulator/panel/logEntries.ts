/*
 * Turns host calls and server exchanges into entries for the log. Both kinds pass through
 * withoutCredentials before a title or detail is taken from them, so neither can show a token. A
 * host call gives one entry; an exchange gives one too, unless it uploads events, which follow it
 * as entries of their own.
 */
import type { Exchange } from '../api/network';
import type { HostCall } from '../host/SimulatedHost';
import { hostUserRecord, type UserName, users } from '../host/users';

export type LogKind = 'host' | 'event' | 'error' | 'server';

export interface LogEntry {
  kind: LogKind;
  title: string;
  detail: unknown;
  /** The phone got no answer, or a refusal. */
  isTrouble?: boolean;
}

/**
 * Gathered once, on load, from the fields of each user's record whose names end in Token. A
 * credential under another field name would not be hidden.
 */
const credentials = (Object.keys(users) as UserName[]).flatMap((name) =>
  Object.entries(hostUserRecord(name, 'android'))
    .filter(([field]) => field.endsWith('Token'))
    .map(([, value]) => String(value)),
);

/** Whatever is shown passes here: what lets somebody in as a user is left out. */
function withoutCredentials<Value>(value: Value): Value {
  // Working on the serialized text reaches tokens at any depth, even inside strings that hold
  // JSON. The result is a copy, without fields that are undefined.
  const text = JSON.stringify(value);
  // JSON.stringify gives undefined for undefined, which JSON.parse could not read back.
  if (!text) return value;
  return JSON.parse(credentials.reduce((left, secret) => left.replaceAll(secret, '•••'), text));
}

function parsed(value: unknown): unknown {
  // Only text that looks like an array or a record is parsed, so '5' or 'true' stays a string.
  if (typeof value !== 'string' || !/^[[{]/.test(value)) return value;
  try {
    return JSON.parse(value);
  } catch {
    // Text that merely starts with a bracket is shown as it came.
    return value;
  }
}

function eventTitle(record: unknown): string {
  // Object() turns null or undefined into an empty record, so taking it apart cannot throw.
  const { eventId, eventName } = Object(record) as { eventId?: unknown; eventName?: unknown };
  return String(eventName ?? `Event ${eventId}`);
}

/**
 * Looks at the method name after the last dot, whichever module it belongs to.
 */
const CARRIES_EVENT = /\.(trackEvent|trackTimeSpent|logFirebaseEventWithParams)$/;

export function callEntry({ name, args }: HostCall): LogEntry {
  const detail = withoutCredentials(args.map(parsed));
  if (!CARRIES_EVENT.test(name)) return { kind: 'host', title: name, detail };
  // The event is the first argument: either its name as text or a record, already parsed above.
  const [first] = detail;
  const title = typeof first === 'string' ? first : eventTitle(first);
  return { kind: 'event', title, detail };
}

/** A request to a server: some carry events or an error report. */
export function exchangeEntries(exchange: Exchange): LogEntry[] {
  const { method, path, query, sent, status, received, isAnswerLost } =
    withoutCredentials(exchange);
  // A report replaces the server entry, and the first line of its message becomes the title.
  if (path.startsWith('/errors/')) {
    const { message = '' } = Object(sent) as { message?: string };
    return [{ kind: 'error', title: message.split('\n')[0] ?? '', detail: message }];
  }
  // For example '200 POST /users', 'Lost 200 POST /users' or 'No answer POST /users'.
  const request = `${isAnswerLost ? 'Lost ' : ''}${status ?? 'No answer'} ${method} ${path}`;
  const answered: LogEntry = {
    kind: 'server',
    title: request,
    detail: { query, sent, received },
    isTrouble: isAnswerLost || !status || status >= 400,
  };
  if (path !== '/requestType16') return [answered];
  const { message } = Object(sent) as { message?: { requestArray?: unknown[] } };
  const records = message?.requestArray ?? [];
  return [
    answered,
    ...records.map((detail): LogEntry => ({ kind: 'event', title: eventTitle(detail), detail })),
  ];
}
