import { useLocation } from '../app/router/Router';
import { rawParams } from '../app/router/referrer';
import { SCREEN_REFERRERS } from './constants';

/** Whether the league was opened over a live stream, as far as its `currentScreen` tells. */
export function checkIfLiveScreen(currentScreen: string): boolean {
  return !Object.values<string>(SCREEN_REFERRERS).includes(currentScreen);
}

/** What the list page hands on to the page of a tournament. */
export function useCurrentUser() {
  const { currentUser, hideCta } = rawParams(useLocation().search);
  return { currentUser: currentUser || null, hideCta: hideCta || null };
}
