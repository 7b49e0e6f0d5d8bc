/*
 * Reports a path that matched no route, together with where the user came from, and offers a
 * button that leads back or out.
 */
import { useEffect } from 'react';
import { ErrorScreen } from '../../ui/ErrorScreen';
import { ErrorHandler } from '../errors/ErrorHandler';
import { useLocation } from '../router/Router';
import { useReferrer } from '../router/referrer';
import { useBackHandler } from '../router/useBackHandler';

/** For a path that no screen has. */
export function NotFoundRootScreen() {
  const { closeOrBack } = useBackHandler();
  const { pathname } = useLocation();
  const { referrer, currentScreen } = useReferrer();

  // Reporting in an effect keeps it out of drawing. Another draw with the same path and referrer
  // values reports nothing more; a change in one of them does.
  useEffect(() => {
    ErrorHandler.reportStringError(
      `wrong screen location ${pathname} referrer ${referrer} currentScreen ${currentScreen}`,
    );
  }, [pathname, referrer, currentScreen]);

  return (
    <ErrorScreen
      subtitle="You landed on wrong screen"
      btnText="Go back"
      onRefresh={() => closeOrBack()}
    />
  );
}
