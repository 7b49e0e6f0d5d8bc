/*
 * Joins the betting, wheel and host-led endpoints into one list, and answers the shared games
 * address by the gameType in the query.
 */
import { bettingGame, readGame } from './bettingGame';
import type { Endpoint } from './endpoint';
import { hostLedGames } from './hostLedGames';
import { readWheel, spinWheel } from './spinWheel';

export const games: Endpoint[] = [
  [
    'GET',
    '/livestream-vg-service/public/v1/games',
    (request) =>
      request.query.gameType === 'WEXO_SPIN_WHEEL' ? readWheel(request) : readGame(request),
  ],
  ...bettingGame,
  ...spinWheel,
  ...hostLedGames,
];
