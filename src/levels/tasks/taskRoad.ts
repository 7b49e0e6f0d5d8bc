import settings from '../../../settings.json';
import { getURLParams } from '../../app/urls';
import type { LevelTask } from '../types';

/** Where a task can be done. */
export type TaskRoad =
  /** The host's screen from which a creator goes live. */
  | { to: 'go live' }
  /** The live stream that the page lies over. */
  | { to: 'live stream' }
  /** The host's live streams. */
  | { to: 'live feed' }
  | { to: 'web page'; url?: string }
  /** Whatever the phone opens the link with. */
  | { to: 'link'; url: string }
  /** Another screen of this module. */
  | { to: 'screen'; path: string };

interface Visit {
  isAndroid: boolean;
  /** Not from a live stream. */
  isFromProfile: boolean;
  /** The page is about a creator's level. */
  isCreator: boolean;
}

const ANY_LIVE_STREAM = `${settings.websiteUrl}live`;

/** The way to a task. `link` is what the server names when it is asked; a task may have its own. */
export function taskRoad(
  { actionMeta, redirection }: LevelTask,
  link: string | undefined,
  { isAndroid, isFromProfile, isCreator }: Visit,
): TaskRoad {
  if (isCreator) return { to: isFromProfile ? 'go live' : 'live stream' };

  const actionType = actionMeta?.actionType;
  if (actionType === 'WEB_LINK') return { to: 'web page', url: redirection };

  const ownLink = actionType === 'LIVESTREAM_RN_LINK' && redirection;
  const url = ownLink || link || ANY_LIVE_STREAM;
  // The iOS host takes no link from us.
  if (isFromProfile) return isAndroid ? { to: 'link', url } : { to: 'live feed' };
  const path = isAndroid && getURLParams(url).path;
  return path ? { to: 'screen', path } : { to: 'live stream' };
}
