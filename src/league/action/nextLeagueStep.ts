import { SCREEN_REFERRERS } from '../constants';
import { type LeagueUser, SIDES } from '../sides';

export interface LeaguePress {
  /** Whether it stands somewhere else than on the page of its tournament. */
  hasDetails: boolean;
  /** The way into the league. */
  currentScreen: string;
  /** Whether it may lead to where a creator takes part. */
  creatorAccess: boolean;
  /** The side that the user looks at, where that counts. */
  selectedStatus?: LeagueUser;
  /** Whether the live stream under the league is the user's own. */
  isHost: boolean;
  isLoggedIn: boolean;
}

export type LeagueStep = 'go live' | 'close' | 'details' | 'live feed' | 'log in';

const { profile, deepLink } = SCREEN_REFERRERS;

/**
 * Where a press on a tournament's button leads. A creator takes part by going live, a gifter by
 * sending gifts in live streams.
 */
export function nextLeagueStep(press: LeaguePress): LeagueStep {
  const { currentScreen } = press;
  if (press.creatorAccess && press.selectedStatus !== SIDES.gifters.user) {
    if (currentScreen === profile || currentScreen === deepLink) return 'go live';
    if (press.isHost) return 'close';
  }
  if (press.hasDetails) return 'details';
  if (currentScreen === profile) return 'live feed';
  return press.isLoggedIn ? 'close' : 'log in';
}
