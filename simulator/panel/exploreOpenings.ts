/*
 * Describes the ready openings of the live explore page as data. Each starts from one basic
 * opening, a visit from the home page, and names only what differs: the phone, the servers or the
 * data from the host. The helpers return new objects on each call, so the entries share nothing
 * that could be changed by accident.
 */
import type { ComponentData, LiveExploreData } from '../../src/app/componentData';
import type { Opening, Openings } from './opening';

/** A visit that began at the app's home page. */
const visit = (more?: LiveExploreData): ComponentData => ({
  referer: 'home',
  liveExploreData: {
    exploreUniqueId: 'simulated-explore',
    liveSessionId: 'session-1',
    liveSessionTimeSpent: 0,
    networkType: 'wifi',
    live_feed_sync: { total_lives_cnt: 6, prev_lives_cnt: 2 },
    ...more,
  },
});

/**
 * The spread is shallow and comes last, so a given componentData replaces the basic one whole.
 * Entries that want one more field therefore build it with visit, which keeps exploreUniqueId and
 * the rest.
 */
const explore = (more?: Partial<Opening>): Opening => ({
  path: '/live-explorer/home',
  place: 'home',
  componentData: visit(),
  ...more,
});

/**
 * The keys are the names shown to the user, and have to be unique within the group.
 */
export const exploreOpenings: Openings = {
  'Live explore': explore(),
  'Live explore, iPhone': explore({ phone: { platform: 'ios' } }),
  'Live explore, from the live icon': explore({
    componentData: visit({ exploreFeedFromLiveIcon: true }),
  }),
  'Live explore, after the live feed': explore({
    componentData: visit({ liveStreamList: ['live-7', 'live-8', 'live-9'] }),
  }),
  'Live explore, no categories': explore({ servers: { exploreDesk: { hasCategories: false } } }),
  'Live explore, nobody is live': explore({ servers: { exploreDesk: { pages: 0 } } }),
  'Live explore, logged out': explore({ phone: { user: 'nobody' } }),
};
