/*
 * Yields the action for a press by someone logged out. On a full-screen page it shows only a toast
 * and the game stays; elsewhere it launches the login and then closes the game.
 */
import { useOneAtATime } from '../../../app/hooks/useOneAtATime';
import { AuthModule, LOGIN_REFERRER_NUDGES } from '../../../app/host/AuthModule';
import { Toast } from '../../../app/host/Toast';
import { useBackHandler } from '../../../app/router/useBackHandler';
import { useIsGameFullScreen } from '../fullScreen';

/** One for all foods: two of them pressed at once ask once. */
export function useAskToLogIn() {
  const isFullScreen = useIsGameFullScreen();
  const { closeAction } = useBackHandler({ registerBackHandler: false });
  return useOneAtATime(() => {
    if (isFullScreen) return Toast.show('Please login to continue..', Toast.SHORT);
    AuthModule.launchLogin(LOGIN_REFERRER_NUDGES.LOGIN_NUDGE_FOR_GREEDY_GAME);
    closeAction();
  });
}
