import { useEffectEvent, useLayoutEffect } from 'react';
import { useHistory } from '../../app/router/Router';

/**
 * Runs the callback when the caller is first shown, mostly to tell that a screen was opened. Coming
 * back to a screen doesn't open it again.
 */
export function useEventOnMount(callback: () => void) {
  const history = useHistory();

  const onMount = useEffectEvent(() => {
    if (history.action !== 'POP') callback();
  });
  // Before the effects of all that stands on the screen: it is opened before one of its tabs is chosen.
  useLayoutEffect(() => onMount(), []);
}
