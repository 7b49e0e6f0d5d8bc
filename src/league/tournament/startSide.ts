import { checkIfLiveScreen } from '../entry';
import { SIDES, type Side } from '../sides';

interface Opening {
  /** The side that the user looked at before, by its name in the query text. */
  currentUser: string | null;
  currentScreen: string;
  /** Of the live stream that the page is opened over. */
  isHost: boolean;
  creatorAccess?: boolean;
}

/** The side that a tournament shows at first. */
export function startSide({ currentUser, currentScreen, isHost, creatorAccess }: Opening): Side {
  if (currentUser) return currentUser === SIDES.hosts.user ? 'hosts' : 'gifters';
  const isForHosts = checkIfLiveScreen(currentScreen) ? isHost : creatorAccess;
  return isForHosts ? 'hosts' : 'gifters';
}
