import { address } from '../../app/api/address';
import { facade } from '../../app/api/facade';
import type { Bid, GameRoundRecord } from './types';

const GAMES = '/livestream-vg-service/public/v1/games';

/** How many foods the board has room for. */
const ITEMS = 8;

const bidsAddress = (gameId: string) => GAMES + address`/${gameId}/bids?noOfItems=${ITEMS}`;

/** One request each. Failures are the caller's to handle. */
export const GamesService = {
  /** The game is the same in every live stream, hence the fixed id. Quiet when no user has asked. */
  fetchGame: ({ isQuiet = false } = {}) =>
    facade.get<GameRoundRecord>(
      `${GAMES}?gameType=HUNGRY_GAME&entityId=ID&entity=ZUBI_PLATFORM&noOfItems=${ITEMS}`,
      { awaitsRecord: true, isQuiet },
    ),

  /**
   * Replaces all bids of the player; an empty list withdraws them. When the answer gets lost, the
   * caller asks which bids stand.
   */
  placeBid: (data: { gameId: string; bids: Bid[] }) =>
    facade.post<unknown>(bidsAddress(data.gameId), data, { isQuiet: true }),

  /** When the answer gets lost, the caller asks which bids stand. */
  cancelBid: (gameId: string) =>
    facade.delete<unknown>(bidsAddress(gameId), undefined, { isQuiet: true }),
};
