import settings from '../../settings.json';
import { ImageUrls } from '../ui/ImageUrls';
import type { LeagueConfig, LeagueFaqBlock, LeagueFaqs } from './types';

/** The pages, as analytics and the next screen know them. */
export const LIST_PAGE = 'Tournament List Page';
export const DETAILS_PAGE = 'Tournament Details Page';
export type LeaguePage = typeof LIST_PAGE | typeof DETAILS_PAGE;

export const DEFAULT_CONFIG: LeagueConfig = {
  tournamentsPageTitle: 'Tournaments',
  leaguePageTitle: 'Zubi Live League',
  tierColors: { bottom: '#08ACB7', mid: '#0F80E8', top: '#264494' },
  tierCardColors: {
    bottom: ['#04AFD4', '#33D0D0', '#1ECAD4'],
    mid: ['#769DFE', '#0F80E8', '#1ECAD4'],
    top: ['#0E2133', '#194E7E', '#1ECAD4'],
  },
  tierBadges: {
    bottom: ImageUrls.LEAGUE_BATCH,
    mid: ImageUrls.LEAGUE_BATCH_MID,
    top: ImageUrls.LEAGUE_BATCH_TOP,
  },
};

/** The `currentScreen` texts of the ways in that don't lead through a live stream. */
export const SCREEN_REFERRERS = {
  profile: 'Profile settings page',
  varIz: 'Pre go live page',
  deepLink: 'Deeplink',
} as const;

/** What the list page shares. */
export const SHARE_LINK = `${settings.websiteUrl}live-league`;

const SPOILS = 'Winners will receive special frames and chat bubbles for a whole day.';
const HOW_TO_WIN: LeagueFaqBlock = {
  heading: 'How can you win?',
  list: [
    'Leaderboard freezes everyday at 12:00 AM to declare the winners.',
    'The winners who have sent maximum gifts will appear in leaderboard.',
  ],
};

/** Stands there until the server has answered for the first time. */
export const DEFAULT_FAQS: LeagueFaqs = {
  hosts: [
    { heading: 'Top 3 Hosts!', description: SPOILS },
    { heading: 'Top 3 Winners!', description: SPOILS },
    HOW_TO_WIN,
  ],
  gifters: [
    { heading: 'Top 3 Winners!', description: SPOILS },
    { heading: 'Top 3 Winners!', description: SPOILS },
    HOW_TO_WIN,
  ],
};
