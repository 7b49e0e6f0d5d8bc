import { EventModule } from '../../app/analytics/EventModule';

const CHALLENGES = 1996179779;

export const trackChallenges = (
  clicked: 'Tab' | 'Task' | 'Reward',
  meta: string | number | undefined,
  /** A tab's key, or the kind of a challenge. */
  tab: string | undefined,
) =>
  EventModule.trackEvent({
    eventId: CHALLENGES,
    widget_clicked: clicked,
    widget_meta: meta,
    Tab: tab,
    user_role: '',
  });
