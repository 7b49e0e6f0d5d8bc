/*
 * Passes a named event and its data, as JSON, to the host, unless either one is missing.
 */
import { callHost } from '../host/callHost';
import { attempt } from './lostEvents';

export const Analytics = {
  firebaseEventLogger(eventName: string, eventData: unknown) {
    if (!eventName || !eventData) return;
    attempt(eventName, () =>
      callHost('Analytics', 'logFirebaseEventWithParams', eventName, JSON.stringify(eventData)),
    );
  },
};
