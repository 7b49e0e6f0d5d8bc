/*
 * Drives the senders of EventModule and the Firebase logger against a simulated host, and reads
 * the outcome in two places: the calls the host recorded and the shared queue. On Android a
 * tracked event should reach the host and leave the queue empty; on iOS, and for trackEventV2 on
 * both platforms, it should wait in the queue. Later cases bring events that can't be written as
 * JSON, hosts that throw or lack a method, and odd answers from the live room.
 */
import { host } from '../../../simulator/host/host';
import { startHost } from '../../../simulator/host/startHost';
import { ErrorHandler } from '../errors/ErrorHandler';
import { Analytics } from './Analytics';
import { connectBalances, EventModule } from './EventModule';
import { eventsCache } from './EventsCache';

const event = { eventId: 781, giftId: 'rose' };
const inQueue = expect.objectContaining({ i: 781, giftId: 'rose' });

beforeEach(() => {
  // The queue is one object shared by these tests, and get() hands out its own array, so cutting
  // the length empties it in place.
  eventsCache.get().length = 0;
  jest.restoreAllMocks();
  connectBalances(() => ({ inflowBalance: 50, outflowBalance: 7 }));
});

const senders = {
  trackEvent: () => EventModule.trackEvent(event),
  trackEventWithBalances: () => EventModule.trackEventWithBalances(event),
  'trackLivestreamEvents in a stream': () => EventModule.trackLivestreamEvents(event),
  'trackLivestreamEvents for a video': () => EventModule.trackLivestreamEvents(event, true),
  trackEventV2: () => EventModule.trackEventV2(event),
};

test.each<[keyof typeof senders, string | null, number | undefined]>([
  ['trackEvent', 'Analytics', undefined],
  ['trackEventWithBalances', 'Analytics', 50],
  ['trackLivestreamEvents in a stream', 'LiveStream', 50],
  ['trackLivestreamEvents for a video', 'Analytics', 50],
  ['trackEventV2', null, undefined],
])('%s goes to the Android host or into the queue', (sender, module, coins) => {
  startHost('android');
  senders[sender]();
  // The first argument is the record as JSON. What follows it stays in rest, because LiveStream
  // also gets the event id on its own, as in ['LiveStream.trackEvent', 781, 50, 781].
  const calls = host.calls.map(({ name, args: [json, ...rest] }) => {
    const { eventId, cheers_balance } = JSON.parse(String(json));
    return [name, eventId, cheers_balance, ...rest];
  });
  const id = module === 'LiveStream' ? [781] : [];
  expect(calls).toEqual(module ? [[`${module}.trackEvent`, 781, coins, ...id]] : []);
  expect(eventsCache.get()).toEqual(module ? [] : [inQueue]);

  startHost('ios');
  eventsCache.get().length = 0;
  senders[sender]();
  expect(host.calls).toEqual([]);
  expect(eventsCache.get()).toEqual([inQueue]);
  expect(eventsCache.get()[0]?.cheers_balance).toBe(coins);
});

const cycle: Record<string, unknown> = {};
cycle.self = cycle;
const badFields = {
  'a cycle': cycle,
  'a BigInt': 1n,
  'a failing toJSON': {
    toJSON() {
      throw new Error('gone');
    },
  },
};

test.each([
  ['android', 'a cycle'],
  ['ios', 'a cycle'],
  ['ios', 'a BigInt'],
  ['ios', 'a failing toJSON'],
] as const)('on %s an event with %s is lost alone', (platform, name) => {
  const report = jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation();
  startHost(platform);
  EventModule.trackEvent({ eventId: 5, details: badFields[name] });
  EventModule.trackEvent(event);
  expect(report.mock.calls).toEqual([['Analytics event 5 is lost', expect.any(Error)]]);
  // The bad event came first, so a length of 1 means that the good one after it still got through.
  expect(platform === 'ios' ? eventsCache.get() : host.calls).toHaveLength(1);
});

test('an event may change after it was sent', () => {
  startHost('ios');
  const details: Record<string, unknown> = { giftId: 'rose' };
  EventModule.trackEvent({ eventId: 5, details });
  // Closes a cycle only after the call. The queue holds a copy made through JSON, so it still
  // shows the plain field.
  details.self = details;
  expect(eventsCache.get()[0]?.details).toEqual({ giftId: 'rose' });
});

test('a host that refuses an event stops nobody', () => {
  const report = jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation();
  startHost('android');
  const refuse = () => {
    throw new Error('Too long');
  };
  Object.assign(host.modules.Analytics ?? {}, {
    trackEvent: refuse,
    logFirebaseEventWithParams: refuse,
  });
  EventModule.trackEvent(event);
  Analytics.firebaseEventLogger('screen_view', {});
  expect(report).toHaveBeenCalledTimes(2);
});

test('an Android host without the method gets nothing, and the queue neither', () => {
  startHost('android');
  // hostHas is false from here on, and track has no fallback to the queue on Android.
  delete host.modules.Analytics;
  EventModule.trackEvent(event);
  expect(host.calls).toEqual([]);
  expect(eventsCache.get()).toEqual([]);
});

// An empty answer is falsy and skips the parsing, which yields {}; a lone brace is parsed, fails
// and yields null.
test.each([
  ['{"networkType":"4g"}', { networkType: '4g' }],
  ['', {}],
  ['{', null],
])('the live room answers %j', async (answer, info) => {
  startHost('android');
  Object.assign(host.modules.LiveStream ?? {}, { getLiveStreamAnalyticsInfo: async () => answer });
  expect(await EventModule.getLiveStreamAnalyticsInfo()).toEqual(info);
});
