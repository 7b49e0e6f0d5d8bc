/*
 * Lists the ways into the league, its tournaments and its FAQ. Plain entries start from the live
 * room defaults, while those made by from start at home with a profile referer and name the
 * calling page in the query. What an entry passes as its second argument is spread last and so
 * wins.
 */
import type { Opening, Openings } from './opening';

const league = '/live-league';

/** How the host's own pages open the league. */
const from = (currentScreen: string, more?: Partial<Opening>): Opening => ({
  path: `${league}?referrer=host&currentScreen=${currentScreen}`,
  place: 'home',
  componentData: { referer: 'profile' },
  ...more,
});

/**
 * 'Tournament, link' hands from a whole path, which replaces the built one; only the home screen
 * and the profile referer remain from the helper.
 */
export const leagueOpenings: Openings = {
  'League, viewer': { path: league },
  'League, streamer': { path: league, phone: { user: 'ravi' } },
  'League, profile settings': from('Profile settings page', { phone: { user: 'ravi' } }),
  'League, before going live': from('Pre go live page', { phone: { user: 'ravi' } }),
  'League, onboarding': { path: league, servers: { leagueDesk: { onboarding: 2 } } },
  'League, no tournaments': {
    path: league,
    servers: { leagueDesk: { hasTournaments: false, hasBanners: false } },
  },
  'League, iPhone': from('Profile settings page', { phone: { platform: 'ios' } }),
  Tournament: { path: `${league}/city-cup` },
  'Tournament, streamer': { path: `${league}/city-cup`, phone: { user: 'ravi' } },
  'Tournament, link': from('Deeplink', {
    path: `${league}/stars-of-the-night?referrer=link&currentScreen=Deeplink`,
  }),
  'Tournament, slow': { path: `${league}/slow-cup` },
  'Tournament, unknown': { path: `${league}/nowhere-cup` },
  'Tournament, iPhone': { path: `${league}/city-cup`, phone: { platform: 'ios' } },
  'League FAQ': { path: `${league}/faq` },
};
