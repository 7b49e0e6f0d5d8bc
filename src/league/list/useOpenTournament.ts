import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { RoutesList } from '../../app/router/paths';
import { addReferrer, useReferrer } from '../../app/router/referrer';
import { screenPath } from '../../app/router/screenPath';
import { useOpenScreen } from '../../app/router/useOpenScreen';
import { LIST_PAGE } from '../constants';
import { SIDES, type Side } from '../sides';
import type { LeagueTournament } from '../types';
import { type TournamentFacts, useLeagueEvent } from '../useLeagueEvent';

/** Opens the page of a tournament from the list. What follows tells the page how to begin. */
export function useOpenTournament() {
  const { currentScreen } = useReferrer();
  const trackLeague = useLeagueEvent(LIST_PAGE);
  const openScreen = useOpenScreen();

  return useOneAtATime((tournament: TournamentFacts, start: string) => {
    const { tournamentId } = tournament;
    // Without an id it has no page.
    if (!tournamentId) return;
    trackLeague('Open Tournament Details Page', tournament);
    const path = screenPath(RoutesList.ZUBI_LIVE_LEAGUE_TOURNAMENT, { tournamentId });
    openScreen(path + addReferrer(LIST_PAGE, currentScreen) + start);
  });
}

export const startOn = (side: Side) => `&currentUser=${SIDES[side].user}`;

/** One that hasn't begun: nobody can enter it yet. */
export const WITHOUT_BUTTONS = '&hideCta=true';

export const factsOf = ({ id, name, cheersRequired, poolPrize, tier }: LeagueTournament) => ({
  tournamentId: id,
  tournamentName: name,
  joiningMintsValue: cheersRequired,
  poolPrize,
  tournamentTier: tier,
});
