import { useState } from 'react';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { ENGAGEMENT_EVENT_ACTION_MAP, EVENT_ACTIONS } from '../constants';
import { trackSpot } from '../trackSpot';

/** What lies over the page. A `metric` is a key of `ENGAGEMENT_EVENT_ACTION_MAP`. */
export type OpenSheet =
  | { kind: 'spots' }
  | { kind: 'audience' }
  | { kind: 'goal'; metric: string }
  | { kind: 'users'; metric: string };

/** At most one sheet is open. */
export function useSheet(spotId: string) {
  const [sheet, setSheet] = useState<OpenSheet | null>(null);
  return {
    sheet,
    open: useOneAtATime((next: OpenSheet) => {
      setSheet(next);
      trackSpot(actionOf(next), spotId);
    }),
    close() {
      setSheet(null);
      // Of the goal, events tell both.
      if (sheet?.kind === 'goal') trackSpot(actionOf(sheet), spotId);
    },
  };
}

function actionOf(sheet: OpenSheet): string | undefined {
  switch (sheet.kind) {
    case 'spots':
      return 'ChangeSpotClick';
    case 'audience':
      return EVENT_ACTIONS.GOALS_INFO_CLICK;
    default:
      return ENGAGEMENT_EVENT_ACTION_MAP[sheet.metric];
  }
}
