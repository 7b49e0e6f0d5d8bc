/*
 * Fetches the list, one tournament and the questions from paths under a common root, each with the
 * same demand for a record.
 */
import { address } from '../app/api/address';
import { facade } from '../app/api/facade';
import type { LeagueConfig, LeagueExplorePage, LeagueFaqs, TournamentDetails } from './types';

const TOURNAMENTS = '/livestream-vg-service/public/v1/tournaments';

interface WithConfig {
  config?: Partial<LeagueConfig>;
}

// The pages can't be drawn from anything but a record.
const RECORD = { awaitsRecord: true };

export const LiveLeagueService = {
  getExplorePage: () =>
    facade.get<LeagueExplorePage & WithConfig>(`${TOURNAMENTS}/explore`, RECORD),

  // The tag encodes the id, so `../explore` becomes `..%2Fexplore` and can't lead to another path.
  getTournamentDetails: (tournamentId: string) =>
    facade.get<TournamentDetails & WithConfig>(TOURNAMENTS + address`/${tournamentId}`, RECORD),

  getFaq: () => facade.get<LeagueFaqs>(`${TOURNAMENTS}/faq`, RECORD),
};
