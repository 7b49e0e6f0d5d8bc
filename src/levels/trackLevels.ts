import { EventModule } from '../app/analytics/EventModule';
import type { LevelProfile } from './types';

const LEVELS = 1284;

/** The user's points and the name of their level, as events tell them. */
export interface Standing {
  userXp?: number | null;
  userLevel?: string | null;
}

export const standingOf = (profile?: LevelProfile): Standing => ({
  userXp: profile?.curPoints || null,
  userLevel: profile?.curLevel?.name || null,
});

type LevelsAct =
  | { widgetClicked: 'Task' | 'Reward'; widgetMeta?: string | number }
  | { widgetClicked: 'active_items_icon' }
  /** Whether a greeting was shown, or gave way to the onboarding. */
  | { onboardingEnabled: boolean; onboardingType: 'level_up' };

export const trackLevels = (act: LevelsAct, { userXp, userLevel }: Standing) =>
  EventModule.trackEvent({ eventId: LEVELS, ...act, userXp, userLevel });
