import { host } from '../../../simulator/host/host';
import { startHost } from '../../../simulator/host/startHost';
import { connectBalances, EventModule } from './EventModule';
import { eventsCache } from './EventsCache';

const event = { eventId: 781, giftId: 'rose' };
const inQueue = expect.objectContaining({ i: 781, giftId: 'rose' });

beforeEach(() => {
  eventsCache.get().length = 0;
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

test('an Android host without the method gets nothing, and the queue neither', () => {
  startHost('android');
  delete host.modules.Analytics;
  EventModule.trackEvent(event);
  expect(host.calls).toEqual([]);
  expect(eventsCache.get()).toEqual([]);
});

test.each([
  ['{"networkType":"4g"}', { networkType: '4g' }],
  ['', {}],
  ['{', null],
])('the live room answers %j', async (answer, info) => {
  startHost('android');
  Object.assign(host.modules.LiveStream ?? {}, { getLiveStreamAnalyticsInfo: async () => answer });
  expect(await EventModule.getLiveStreamAnalyticsInfo()).toEqual(info);
});
