import { useRef } from 'react';
import { EventModule } from '../../app/analytics/EventModule';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { useLivestreamData } from '../../app/hooks/useLivestreamData';
import { LivestreamService } from '../../app/LivestreamService';
import { useBackHandler } from '../../app/router/useBackHandler';

const ENTRY_EFFECT_POPUP = 1665409714;

/**
 * How a user leaves the sheet. The first way counts: the countdown may end in the same moment, or
 * while the sheet still slides out, and would play an effect that nobody wants.
 */
export function useWaysOut() {
  const { livestreamId, hostId } = useLivestreamData();
  const { closeAction } = useBackHandler({ registerBackHandler: false });
  const isLeaving = useRef(false);

  function startLeaving() {
    const isFirst = !isLeaving.current;
    isLeaving.current = true;
    return isFirst;
  }
  function close(action: string) {
    EventModule.trackEvent({ eventId: ENTRY_EFFECT_POPUP, action, livestreamId, hostId });
    closeAction();
  }

  return {
    /** Tells a late answer that the user is about to be gone. */
    isLeaving,
    startLeaving,
    dismiss: () => close('Popup Dismissed'),
    cancel: () => startLeaving() && close('Entry Effect cancelled'),
    /** Nobody waits for the answer: by then the user looks at the live room. */
    play(trackingId = '') {
      if (!startLeaving()) return;
      LivestreamService.playEntryEffect({ livestreamId, trackingId }).catch((error) =>
        ErrorHandler.reportStringError('LivestreamService.playEntryEffect API failed: ', error),
      );
      close('Entry Effect triggered');
    },
  };
}
