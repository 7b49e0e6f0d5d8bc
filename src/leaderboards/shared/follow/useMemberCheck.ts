import { AuthModule, LOGIN_REFERRER_NUDGES } from '../../../app/host/AuthModule';
import { useBackHandler } from '../../../app/router/useBackHandler';
import { useUserStore } from '../../../app/user/userStore';

/** Only members follow others. A visitor is asked to log in, and the screen makes room for that. */
export function useMemberCheck(): () => boolean {
  const { closeAction } = useBackHandler({ registerBackHandler: false });
  return () => {
    if (useUserStore.getState().userData?.isLoggedIn) return true;
    AuthModule.launchLogin(LOGIN_REFERRER_NUDGES.LOGIN_NUDGE_FOR_FOLLOW_USER);
    closeAction();
    return false;
  };
}
