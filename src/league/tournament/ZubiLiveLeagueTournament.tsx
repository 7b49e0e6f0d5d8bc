/*
 * Loads the tournament that the route names and shows it below the league's header, or a loading
 * or error screen in its place. The config that comes with the answer goes into the league store,
 * from which the header's title is read, while the details stay in this component. Header and body
 * get the same facts for their events.
 */
import { useFetchData } from '../../app/hooks/useFetchData';
import { useParams } from '../../app/router/Router';
import { LoadingScreen } from '../../ui/LoadingScreen';
import { DETAILS_PAGE } from '../constants';
import { LeagueErrorScreen } from '../parts/LeagueErrorScreen';
import { LeagueHeader } from '../parts/LeagueHeader';
import { useHeaderFade } from '../parts/useHeaderFade';
import { Wrapper } from '../parts/Wrapper';
import { LiveLeagueService } from '../service';
import { useLeagueStore } from '../store';
import { Tournament } from './Tournament';

export function ZubiLiveLeagueTournament() {
  const { tournamentId = '' } = useParams();
  const title = useLeagueStore((state) => state.config.leaguePageTitle);
  const setConfig = useLeagueStore((state) => state.setConfig);
  // Its own, and not in the store: the live room may show another tournament over this page.
  const { loading, data: details } = useFetchData(LiveLeagueService.getTournamentDetails, {
    fetchParams: tournamentId,
    onSuccessCall: ({ config }) => setConfig(config),
  });

  const { onScroll, opacity } = useHeaderFade();
  // Built on each render, also before the details are there or when they failed to load: until
  // then the name is empty, the prize 0, and the other two are undefined.
  const tournamentEventDetails = {
    tournamentId,
    tournamentName: details?.name ?? '',
    joiningMintsValue: details?.cheersRequired,
    poolPrize: details?.prizePool ?? 0,
    tournamentTier: details?.tier,
  };

  // The header stands outside the three cases, which exclude each other, so the way back remains
  // while loading and after a failure.
  return (
    <Wrapper>
      <LeagueHeader
        floats
        backdrop={opacity}
        title={title}
        page={DETAILS_PAGE}
        tournamentEventDetails={tournamentEventDetails}
      />
      {loading && <LoadingScreen />}
      {!loading && !details && <LeagueErrorScreen />}
      {!loading && details && (
        <Tournament
          tournamentId={tournamentId}
          details={details}
          tournamentEventDetails={tournamentEventDetails}
          onScroll={onScroll}
        />
      )}
    </Wrapper>
  );
}
