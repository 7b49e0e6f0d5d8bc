/*
 * Describes the ready openings of the store, the active items, the entry effects and the express
 * pass as data. The helpers each fill one part of an opening: fromProfile the place and referrer,
 * storeData the data from the host, and effects the wishes for storeDesk. Entries spread them
 * beside a path, and may add a phone or other servers as long as the same field isn't set twice.
 */
import { inLiveRoom } from './hostScreens';
import type { Opening, Openings } from './opening';

/**
 * A common beginning: a section is added behind it, as in /active-items/frames, and then the
 * referrer as a query.
 */
const items = '/active-items';
const effect = '/livestream/entry-effect';
/**
 * One checkout path serves all entries for effects, since the item is not in the path but in the
 * storeItemId of the host's data.
 */
const checkout = '/store/entry-effect/preview';

/**
 * Sets componentData, so it suits only entries that bring none of their own; the live spot entry
 * writes out its own place and referrer instead.
 */
const fromProfile: Partial<Opening> = { place: 'home', componentData: { referer: 'profile' } };

/**
 * Adds the store's data to that of the live room. Called without an item, it leaves storeItemId
 * undefined but keeps the funnel and the nudge, which is how "no item" shows a checkout that was
 * opened for nothing in particular.
 */
const storeData = (storeItemId?: string) => ({
  ...inLiveRoom,
  storeData: { storeItemId, storeFunnelId: 'nudge-1', nudgeType: 'Comment Nudge' },
});

/**
 * The parameter is a plain object, so the compiler does not check the field names here: a misspelt
 * wish would go unnoticed. The result holds the whole servers field, so wishes for another desk
 * can't be spread beside it.
 */
const effects = (storeDesk: object) => ({ servers: { storeDesk } });

/**
 * The small room spreads on two levels, because replacing liveStreamData outright would lose the
 * host and the stream. Only viewersCount changes there, from 1284 to 12.
 */
export const itemOpenings: Openings = {
  Store: { path: '/store?referrer=livestream' },
  'Store, full screen': {
    path: '/store?referrer=profile',
    routeState: { isFullScreen: true },
    ...fromProfile,
  },
  'Store, logged out': { path: '/store?referrer=livestream', phone: { user: 'nobody' } },
  'Store, empty': { path: '/store', servers: { storeDesk: { isEmpty: true } } },
  'Store, iPhone': { path: '/store', phone: { platform: 'ios' } },

  'Active items': { path: `${items}?referrer=livestream` },
  'Active items, profile': { path: `${items}?referrer=profile-section`, ...fromProfile },
  'Active items, frames': { path: `${items}/frames?referrer=livestream` },
  'Active items, boosters': { path: `${items}/special_items?referrer=livestream` },
  'Active items, live spot': {
    path: `${items}/special_items?referrer=live_spot`,
    place: 'home',
    componentData: { referer: 'live_spot', liveSpotTrackingId: 'booster-1' },
    servers: { itemDesk: { boosterLasts: 20 } },
  },
  'Active items, none': { path: items, servers: { itemDesk: { isEmpty: true } } },
  'Active items, iPhone': { path: items, phone: { platform: 'ios' } },

  'Entry effect': { path: effect },
  'Entry effect, strip below': { path: effect, ...effects({ effects: 'variant-2' }) },
  'Entry effect, no strip': { path: effect, ...effects({ effects: 'control' }) },
  'Entry effect, small room': {
    path: effect,
    componentData: {
      ...inLiveRoom,
      liveStreamData: { ...inLiveRoom.liveStreamData, viewersCount: 12 },
    },
  },
  'Entry effect, none owned': { path: effect, ...effects({ ownsEffects: false }) },
  'Entry effect, nothing at all': {
    path: effect,
    ...effects({ ownsEffects: false, sellsEffects: false }),
  },
  'Entry effect, iPhone': { path: effect, phone: { platform: 'ios' } },
  'Entry effect checkout': { path: checkout, componentData: storeData('golden-gate') },
  'Entry effect checkout, too dear': {
    path: checkout,
    componentData: storeData('royal-entrance'),
    servers: { coinTill: { tooFewCoins: 5001 } },
  },
  'Entry effect checkout, no item': { path: checkout, componentData: storeData() },

  'Express pass': {
    path: '/store/express-pass/preview?referrer=live_express_pass',
    componentData: storeData('express-pass'),
  },
  'Express pass, iPhone': {
    path: '/store/express-pass/preview?referrer=live_express_pass',
    componentData: storeData('express-pass'),
    phone: { platform: 'ios' },
  },
};
