import { EventModule } from '../analytics/EventModule';
import { codepushLabel } from '../config';
import { storesReady } from '../storage/persistentStore';
import { getSessionId } from '../user/identity';
import type { UpdateStep } from './loadUpdate';

const UPDATE_EVENT = 1397824909;

/** Waits for the stored user, without whom nobody could tell on which phones an update breaks. */
export async function trackUpdate(
  action: UpdateStep | 'SUCCESSFUL_FIRST_RUN',
  newCodepushLabel = `v${codepushLabel}`,
) {
  await storesReady();
  EventModule.trackEvent({
    eventId: UPDATE_EVENT,
    action,
    sessionId: getSessionId(),
    newCodepushLabel,
  });
}
