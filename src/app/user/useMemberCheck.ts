import { useOneAtATime } from '../hooks/useOneAtATime';
import { AuthModule, LOGIN_REFERRER_NUDGES } from '../host/AuthModule';
import { useBackHandler } from '../router/useBackHandler';
import { useUserStore } from './userStore';

/** Only members follow others. A visitor is asked to log in, and the screen makes room for that. */
export function useMemberCheck(): () => boolean {
  const { closeAction } = useBackHandler({ registerBackHandler: false });
  const askToLogIn = useOneAtATime(() => {
    AuthModule.launchLogin(LOGIN_REFERRER_NUDGES.LOGIN_NUDGE_FOR_FOLLOW_USER);
    closeAction();
  });
  return () => {
    const isMember = useUserStore.getState().userData?.isLoggedIn ?? false;
    if (!isMember) askToLogIn();
    return isMember;
  };
}
