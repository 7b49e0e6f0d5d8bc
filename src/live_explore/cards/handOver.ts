/*
 * Takes a live stream's link and moves the viewer into the host's feed through one of two host
 * calls, chosen by what the host offers. One call brings a visit back when the viewer returns, the
 * other is given the neighbouring live streams and the session as one JSON text. The banner's way
 * in passes no card id, so no tapped card is found and its neighbour list is empty.
 */
import { LIVE_EXPLORE_REFERRAL } from '../../app/constants';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { hostHas } from '../../app/host/callHost';
import { LivestreamModule } from '../../app/host/LivestreamModule';
import { Toast } from '../../app/host/Toast';
import { liveExploreOpenedEvent } from '../events';
import type { LiveExploreStore } from '../feed/createLiveExploreStore';
import { neighboursOf } from './neighbours';

/**
 * The way into the host's live feed. From a live stream's own card the viewer can swipe on to those
 * around it.
 */
export async function handOver(
  { data, category, readVisit }: LiveExploreStore,
  liveStreamLink: string,
  cardId?: string,
) {
  const { networkType, liveSessionId, liveSessionTimeSpent, live_feed_sync } = readVisit();
  try {
    if (hostHas('LiveStream', 'navigateToLiveStream')) {
      // Waits until the viewer comes back. The network type and session id read before leaving are
      // spread in last below, so they win over fields of the same name in the answer.
      const visit = await LivestreamModule.navigateFromLiveExploreToFeedV1(
        liveStreamLink,
        LIVE_EXPLORE_REFERRAL,
        LIVE_EXPLORE_REFERRAL,
      );
      // The viewer is back.
      liveExploreOpenedEvent({ ...visit, networkType, liveSessionId });
      return;
    }
    const { liveStreamList, activeIndex } = neighboursOf(data, cardId, live_feed_sync);
    LivestreamModule.navigateFromLiveExploreToFeedV2(
      JSON.stringify({
        liveStreamLink,
        referrer: LIVE_EXPLORE_REFERRAL,
        currentScreen: LIVE_EXPLORE_REFERRAL,
        liveStreamList,
        extraParam: { liveCategory: category.name, liveCategoryFeedType: category.type },
        activeIndex,
        liveSessionId: liveSessionId ?? '',
        liveSessionTimeSpent,
      }),
    );
  } catch (error) {
    // What fails inside the try ends here as a toast and a report, so a caller that does not wait
    // for the promise gets no rejection from it.
    Toast.show('Something Went Wrong', Toast.SHORT);
    ErrorHandler.reportStringError('Live Explore navigateToLive error', error);
  }
}

/** For a live stream that has no card of its own. */
export function openLiveStreamFromBanner(feed: LiveExploreStore, liveStreamLink?: string) {
  if (liveStreamLink) handOver(feed, liveStreamLink);
  else Toast.show('LiveStream link not found', Toast.SHORT);
}
