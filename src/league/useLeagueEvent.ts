import { EventModule } from '../app/analytics/EventModule';
import { isAndroid } from '../app/constants';
import { useLivestreamData } from '../app/hooks/useLivestreamData';
import { useReferrer } from '../app/router/referrer';
import type { LeaguePage } from './constants';
import type { Tier } from './types';

const LEAGUE = 849249625;

type Action =
  | 'Enter Onboarding'
  | 'Onboarding Next'
  | 'Exit Onboarding'
  | 'FAQ'
  | 'Open Tournament Details Page'
  | 'Toggle Tournament Details'
  | 'Expand Leaderboard';

/** What events tell about a tournament, as the server sent it. */
export interface TournamentFacts {
  tournamentId?: string | null;
  tournamentName?: string | null;
  joiningMintsValue?: number | null;
  poolPrize?: number | null;
  tournamentTier?: Tier | null;
}

/** Tells what happens on a page of the league, or on a part of it. */
export function useLeagueEvent(page: LeaguePage) {
  const { livestreamId, hostId, iosEventData } = useLivestreamData();
  const { currentScreen } = useReferrer();

  return (action: Action, tournament?: TournamentFacts) => {
    const event = {
      eventId: LEAGUE,
      livestreamId,
      hostId,
      referrerComponent: page,
      currentScreen,
      action,
      ...tournament,
      ...(!isAndroid && iosEventData),
    };
    EventModule.trackWhereItHappens({ livestreamId }, event);
  };
}
