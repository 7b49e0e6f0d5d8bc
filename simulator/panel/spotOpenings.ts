/*
 * A table of ready starting points for the spot screens, as plain data keyed by title.
 */
import type { spotDesk } from '../api/spot';
import type { Opening, Openings } from './opening';

const fromProfile: Pick<Opening, 'place' | 'componentData'> = {
  place: 'home',
  componentData: { referer: 'profile' },
};

const insights = (desk: Partial<typeof spotDesk> = {}): Opening => ({
  ...fromProfile,
  path: '/zubi-spot/insights',
  servers: { spotDesk: desk },
});

/**
 * A `componentData` given after the spread replaces the profile's whole object, so the older spot
 * has no `referer`. The live payments name no `place`, for which `prepare` falls back to the live
 * room.
 */
export const spotOpenings: Openings = {
  'Spot insights': insights(),
  'Spot insights, none': insights({ spots: 0 }),
  'Spot insights, one': insights({ spots: 1 }),
  'Spot insights, live': insights({ status: 'LIVE' }),
  'Spot insights, falling': insights({ isFalling: true }),
  'Spot insights, older spot': { ...insights(), componentData: { spotId: 'spot-1' } },
  'Spot insights, iPhone': { ...insights(), phone: { platform: 'ios' } },
  'Spot payments': { ...fromProfile, path: '/zubi-spot/transaction-history?referrer=profile' },
  'Live spot payments': { path: '/live-spot/transaction-history?referrer=live_spot' },
};
