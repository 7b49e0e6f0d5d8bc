import { EventModule } from '../app/analytics/EventModule';

interface BoardView {
  livestreamId: string;
  currentScreen: string;
  referrerComponent: string;
  leaderboard_name: string;
  /** The viewer's own place; absent without one. */
  leaderboard_position?: string;
  leaderboard_metric_value?: string | number;
  [field: string]: unknown;
}

/** Somebody looks at a board. What else is told, and on which platform, differs from board to board. */
export function trackBoardView(view: BoardView) {
  EventModule.trackEventWithBalances({ eventId: 1018, user_role: 'User', ...view });
}
