import type { AnalyticsEvent } from '../../app/analytics/buildRecord';
import { EventModule } from '../../app/analytics/EventModule';

/** Events of a tray that stands over a live stream go the way of that stream's events. */
export function trackInTray(event: AnalyticsEvent & { livestreamId: string }) {
  if (event.livestreamId === 'unknown') EventModule.trackEvent(event);
  else EventModule.trackLivestreamEvents(event);
}
