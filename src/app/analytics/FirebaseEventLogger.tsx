import { useEffect } from 'react';
import { codepushLabel } from '../config';
import { FIREBASE_EVENT_ACTIONS } from '../constants';
import { useLocation } from '../router/Router';
import { useReferrer } from '../router/referrer';
import { LogFirebaseEvent } from './LogFirebaseEvent';

/** Tells the host which screens are seen. Draws nothing. */
export function FirebaseEventLogger() {
  const { pathname } = useLocation();
  const { referrer } = useReferrer();

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new referrer alone is no new screen
  useEffect(() => {
    const view = { referrer, pathname, codePushVersion: codepushLabel };
    const log = (type: 'screen_view' | 'close_view') =>
      LogFirebaseEvent(FIREBASE_EVENT_ACTIONS.SCREEN_VIEW, { type, ...view });
    log('screen_view');
    return () => log('close_view');
  }, [pathname]);

  return null;
}
