/*
 * Lists the level and challenge screens for viewers and creators. Each entry picks one of three
 * base paths or a variant with another referrer, then spreads in fragments: fromProfile for where
 * it is opened, desk for the state of the level server. The fragments set different fields, so
 * they combine in any order.
 */
import type { Opening, Openings } from './opening';

const viewer = '/user/levels?referrer=livestream';
const creator = '/creator/levels?referrer=livestream';
const challenges = '/user/challenges/Daily?referrer=livestream';

/**
 * Needed wherever the path carries a profile referrer: without it the screen would still get the
 * live room as its place and component data.
 */
const fromProfile: Partial<Opening> = { place: 'home', componentData: { referer: 'profile' } };
/**
 * Returns a whole servers field, so desk({ level: 30 }) gives { servers: { levelDesk: { level: 30
 * } } }. Two of these spread into one entry would not merge, as the later servers replaces the
 * earlier; put all the settings into one call.
 */
const desk = (levelDesk: object) => ({ servers: { levelDesk } });

export const levelOpenings: Openings = {
  'Mission Zubi': { path: viewer },
  'Mission Zubi, onboarding': { path: viewer, ...desk({ onboardings: 1000 }) },
  'Mission Zubi, profile': { path: '/user/levels?referrer=Profile options', ...fromProfile },
  'Mission Zubi, level 1': { path: viewer, ...desk({ level: 1 }) },
  'Mission Zubi, highest level': { path: viewer, ...desk({ level: 30 }) },
  'Mission Zubi, express pass': { path: viewer, ...desk({ hasPass: true }) },
  'Mission Zubi, next season': { path: viewer, ...desk({ hasVideo: true }) },
  'Mission Zubi, level up': { path: viewer, ...desk({ popup: 'collect' }) },
  'Mission Zubi, level up, plain': { path: viewer, ...desk({ popup: 'plain' }) },
  'Mission Zubi, iPhone': { path: viewer, phone: { platform: 'ios' } },

  'Creator level': { path: creator, phone: { user: 'ravi' } },
  'Creator level, viewer': { path: creator },
  'Creator level, profile': {
    path: '/creator/levels?referrer=Profile options',
    ...fromProfile,
    phone: { user: 'ravi' },
  },
  'Creator level, level up': {
    path: creator,
    ...desk({ popup: 'collect' }),
    phone: { user: 'ravi' },
  },
  'Creator levels FAQ': { path: '/creator/levels/creatorLevelsViewerFAQ?referrer=livestream' },

  Challenges: { path: challenges },
  'Challenges, weekly': { path: '/user/challenges/Weekly?referrer=livestream' },
  'Challenges, none': { path: challenges, ...desk({ hasChallenges: false }) },
  'Challenges, profile': {
    path: '/user/challenges/Daily?referrer=profile-section',
    ...fromProfile,
  },
  'Challenges, iPhone': { path: challenges, phone: { platform: 'ios' } },
};
