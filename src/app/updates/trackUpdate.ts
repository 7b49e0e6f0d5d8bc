import { EventModule } from '../analytics/EventModule';
import { codepushLabel } from '../config';
import { getSessionId } from '../user/identity';
import type { UpdateStep } from './updateClient';

const UPDATE_EVENT = 1397824909;

export function trackUpdate(
  action: UpdateStep | 'SUCCESSFUL_FIRST_RUN',
  newCodepushLabel = `v${codepushLabel}`,
) {
  EventModule.trackEvent({
    eventId: UPDATE_EVENT,
    action,
    sessionId: getSessionId(),
    newCodepushLabel,
  });
}
