import { address } from '../../app/api/address';
import { facade } from '../../app/api/facade';
import { getUserId } from '../../app/user/identity';
import type { SpinWheelGame } from './types';

const GAMES = '/livestream-vg-service/public/v1/games';

/** One request each. Failures are the caller's to handle. */
export const SpinwheelService = {
  /** Quiet when no user has asked. */
  getSpinwheelData: ({ isQuiet = false } = {}) =>
    facade.get<SpinWheelGame>(
      GAMES + address`?gameType=WEXO_SPIN_WHEEL&entityId=${getUserId()}&entity=USERS`,
      { awaitsRecord: true, isQuiet },
    ),

  /**
   * Takes the player's spin: the server draws the prize. When the answer gets lost, the caller asks
   * for the game, which holds it.
   */
  getResult: (gameId: string) =>
    facade.put<SpinWheelGame>(
      GAMES + address`/${gameId}/result`,
      {},
      { awaitsRecord: true, isQuiet: true },
    ),
};
