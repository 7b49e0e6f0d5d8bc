/*
 * Describes the ready openings of the family pages as data. Most come from one helper that sets
 * the path, the place and the referrer, and takes wishes for the family server; entries that
 * differ elsewhere spread its result and then override a field.
 */
import type { familyDesk } from '../api/families';
import type { Opening, Openings } from './opening';

/**
 * Already carries a query, so further parameters are added with an ampersand, as the full screen
 * entry does.
 */
const lions = '/zubi-family/home/lions?referrer=profile';

/**
 * Its argument reaches only the server: family({ role: 'MEMBER' }) gives servers: { familyDesk: {
 * role: 'MEMBER' } }. Changes to the phone or the path must be spread over the result, after it,
 * or the basic values would win.
 */
const family = (desk: Partial<typeof familyDesk> = {}): Opening => ({
  path: lions,
  place: 'home',
  componentData: { referer: 'profile' },
  servers: { familyDesk: desk },
});

/** The phone remembers who has closed the onboarding: "Forget hints" of the panel lets it show again. */
export const familyOpenings: Openings = {
  Family: family(),
  'Family, full screen': { ...family(), path: `${lions}&fullscreen=true` },
  'Family, owner': { ...family(), phone: { user: 'ravi' } },
  'Family, member': family({ role: 'MEMBER' }),
  'Family, in review': family({ isInReview: true }),
  'Family, joins at once': family({ joining: 'at once' }),
  'Family, slow second': family({ isSecondSlow: true }),
  'Family, empty': family({ isEmpty: true }),
  'Family, live room': { path: '/zubi-family/home/lions?referrer=livestream' },
  'Family, iPhone': { ...family(), phone: { platform: 'ios' } },
  'Family leaderboard': {
    path: '/zubi-family-leaderboard?referrer=profile',
    place: 'home',
    componentData: { referer: 'profile' },
  },
};
