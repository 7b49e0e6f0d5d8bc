import type { ComponentData } from '../componentData';
import type { ScreenRequest } from '../host/hostEventParams';
import { safeJsonParse } from '../json';
import { addReferrer } from '../router/referrer';

/** What the host starts a root view with. Any part may be missing. */
export interface LaunchData {
  isDebug?: boolean;
  buildEnvironment?: string;
  /** The first screen. Without one the root view waits for the host to open a screen. */
  screenData?: { eventParams?: ScreenRequest };
}

export function firstScreen({ screenData }: LaunchData): ScreenRequest {
  return screenData?.eventParams ?? {};
}

/** Takes apart what the host says about a screen that it opens, at the start and later. */
export function readScreenRequest({ pathName, routeState, componentData }: ScreenRequest) {
  const data = safeJsonParse<ComponentData>(componentData);
  const [path = '', ownQuery] = (pathName ?? '').split('?');
  const referrer = data?.referer || 'unknown';
  const search = addReferrer(referrer, data?.currentScreen || 'unknown');
  return {
    /** "" when the host has named none. */
    path,
    /** The query text: where the user comes from, then what the host's path held itself. */
    search: ownQuery ? `${search}&${ownQuery}` : search,
    referrer,
    routeState,
    componentData: data,
  };
}
