import { callHost } from '../host/callHost';

export const Analytics = {
  firebaseEventLogger(eventName: string, eventData: unknown) {
    if (!eventName || !eventData) return;
    callHost('Analytics', 'logFirebaseEventWithParams', eventName, JSON.stringify(eventData));
  },
};
