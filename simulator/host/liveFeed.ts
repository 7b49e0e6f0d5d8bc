/*
 * Simulates the host's feed of live streams. Either entry puts a 'live feed' page in the host's
 * view, and leaveFeed takes it down and reports back in the way that belongs to the entry used.
 */
import type { FeedEntry, LiveFeed, SimulatedHost } from './SimulatedHost';

/** What the viewer did there. */
export interface FeedVisit {
  /** Seconds. */
  liveFeedTimeSpent: number;
  noOfSwipes: number;
}

/** A host has one of these ways into its feed. */
export const feedEntries = (host: SimulatedHost): Record<FeedEntry, unknown> => ({
  // The promise stays pending while the feed is open: its resolver travels in the page as
  // `answer`.
  navigateToLiveStream: (link: string) =>
    new Promise<string>((answer) =>
      host.show({ page: { kind: 'live feed', link, lives: [], activeIndex: 0, answer } }),
    ),

  navigateToLiveFeed(json: string) {
    const { liveStreamLink: link, liveStreamList, activeIndex } = JSON.parse(json);
    const lives = liveStreamList.map(({ itemId }: { itemId: string }) => itemId);
    host.show({ page: { kind: 'live feed', link, lives, activeIndex } });
  },
});

/** Brings the viewer back to the explore page. */
export function leaveFeed(
  host: SimulatedHost,
  { lives, answer }: LiveFeed,
  visit: FeedVisit = { liveFeedTimeSpent: 5, noOfSwipes: 0 },
) {
  host.show({ page: null });
  const known = { exploreUniqueId: 'simulated-explore-2', referrer: 'live_feed' };
  // A page from navigateToLiveFeed has no `answer`, so its visit is reported by the event below.
  if (answer) {
    answer(JSON.stringify(known));
    return;
  }
  host.send('UPDATE_EXPLORE_LIST_ON_FEED_CLOSE', {
    ...known,
    ...visit,
    userLanguage: 'English',
    liveSessionTimeSpent: visit.liveFeedTimeSpent,
    liveStreamList: lives,
  });
}
