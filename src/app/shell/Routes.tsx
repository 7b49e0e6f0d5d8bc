import { useAtomValue } from 'jotai';
import { useEffect } from 'react';
import { WaitingView } from '../../ui/shells/WaitingView';
import { EventsLogger } from '../analytics/EventsLogger';
import { FirebaseEventLogger } from '../analytics/FirebaseEventLogger';
import { TimeSpentCalculation } from '../analytics/TimeSpentCalculation';
import { isAndroid } from '../constants';
import { ErrorBoundary } from '../errors/ErrorBoundary';
import { ErrorHandler } from '../errors/ErrorHandler';
import { isFirebaseAnalyticsAvailable } from '../host/capabilities';
import { Launcher } from '../host/Launcher';
import { NativeInAppBilling } from '../host/NativeInAppBilling';
import { useHostEventListener } from '../host/useHostEvents';
import { closeRootView } from '../router/closeRootView';
import { useRootView } from '../router/useRootView';
import { screenLoadAtom } from '../screenValues';
import { confirmStart } from '../updates/confirmStart';
import { CurrentScreen } from './CurrentScreen';
import { handleHostEvent } from './handleHostEvent';

/** Follows the host, and shows the screen that it wants open. */
export function Routes() {
  const rootView = useRootView();
  const isScreenOpen = useAtomValue(screenLoadAtom);

  useHostEventListener((event) => handleHostEvent(event, rootView));
  useEffect(() => {
    // Not before the listener above is there: the host may answer with an event at once.
    Launcher.eventListenerRegistered();
    if (isAndroid) settleOldPurchases();
    // Every root view that works comes this far, also one that waits for its first screen.
    confirmStart();
  }, []);

  if (!isScreenOpen) return <WaitingView />;
  return (
    <>
      <ErrorBoundary onFailure={() => closeRootView(rootView)}>
        <CurrentScreen />
      </ErrorBoundary>
      <TimeSpentCalculation />
      {isFirebaseAnalyticsAvailable && <FirebaseEventLogger />}
      <EventsLogger />
    </>
  );
}

async function settleOldPurchases() {
  try {
    await NativeInAppBilling.queryPurchases();
  } catch (error) {
    ErrorHandler.reportStringError('Error while calling queryPurchases', error);
  }
}
