import { isAndroid } from '../constants';
import { callHost, hostHas } from '../host/callHost';
import { safeJsonParse } from '../json';
import { useUserStore } from '../user/userStore';
import { type AnalyticsEvent, type Balances, buildRecord, type RecordKind } from './buildRecord';
import { eventsCache } from './EventsCache';
import { attempt } from './lostEvents';

let readBalances = (): Balances => ({ inflowBalance: 0, outflowBalance: null });

/** The balances belong to a feature, which this folder must not know. */
export function connectBalances(read: () => Balances) {
  readBalances = read;
}

function recordNow(kind: RecordKind, event: AnalyticsEvent, balances?: Balances) {
  const { userData: user, codePushData } = useUserStore.getState();
  return buildRecord(kind, event, {
    now: Date.now(),
    clientType: isAndroid ? 'android' : 'ios',
    updateLabel: codePushData?.label,
    user,
    balances,
  });
}

/** The Android host collects events itself; the iOS host leaves them to our queue. */
function track(event: AnalyticsEvent, module: 'Analytics' | 'LiveStream', balances?: Balances) {
  if (!isAndroid) {
    eventsCache.log(recordNow('queued', event, balances));
  } else if (hostHas(module, 'trackEvent')) {
    attempt(event.eventId, () => {
      const json = JSON.stringify(recordNow('host', event, balances));
      const args = module === 'LiveStream' ? [json, event.eventId] : [json];
      callHost(module, 'trackEvent', ...args);
    });
  }
}

/** Where every screen sends its events. Nothing here waits, or fails towards the sender. */
export const EventModule = {
  trackEvent(event: AnalyticsEvent) {
    track(event, 'Analytics');
  },

  trackEventWithBalances(event: AnalyticsEvent) {
    track(event, 'Analytics', readBalances());
  },

  /** For events inside a live stream, and, with `isFeedVg`, for gifts to short videos. */
  trackLivestreamEvents(event: AnalyticsEvent, isFeedVg = false) {
    track(event, isFeedVg ? 'Analytics' : 'LiveStream', readBalances());
  },

  /** For what also happens outside of live streams, where the stream's id is "unknown". */
  trackWhereItHappens({ livestreamId }: { livestreamId: string }, event: AnalyticsEvent) {
    if (livestreamId === 'unknown') EventModule.trackEvent(event);
    else EventModule.trackLivestreamEvents(event);
  },

  trackEventV2(event: AnalyticsEvent) {
    eventsCache.log(recordNow('secondGeneration', event));
  },

  /** For events that are wanted of some users only. */
  trackGroupEvent(groupName?: string, event?: AnalyticsEvent) {
    if (!groupName || !event) return;
    eventsCache.logGroupEvent(groupName, recordNow('secondGeneration', event));
  },

  /** The whole record, for a web page that sends the event itself. */
  getEventData(event: AnalyticsEvent) {
    return recordNow('template', event, readBalances());
  },

  /** What the live room adds to the events about it. */
  async getLiveStreamAnalyticsInfo(): Promise<Record<string, unknown> | null> {
    const answer = await callHost<Promise<string>>('LiveStream', 'getLiveStreamAnalyticsInfo');
    return answer ? safeJsonParse(answer) : {};
  },
};
