import { mayHaveActed } from '../../app/api/outcome';
import { serverMessage } from '../../app/api/serverMessage';
import { Toast } from '../../app/host/Toast';
import { translate } from '../../app/texts';
import { getUserId } from '../../app/user/identity';
import { askUntil } from '../../app/waits';
import { timeUntil } from '../serverClock';
import { areSame, toBids } from './amounts';
import { greedyDocument } from './document';
import { GamesService } from './service';
import type { BiddingAmounts, GreedyGameStoreApi } from './state';
import type { Bids, GameRoundRecord } from './types';

/** Whether the server has let go of the bids; if not, what to tell the player. */
export type Withdrawal = { isWithdrawn: true } | { isWithdrawn: false; message: string };

/** Whoever logs in opens a game of their own, and nothing happens in their name in this one. */
export const isTheirs = (store: GreedyGameStoreApi) => getUserId() === store.getState().userId;

/**
 * When the server may hold other bids than it was sent last: these may stand all the same, or those
 * of a tap before.
 */
export async function checkBids(store: GreedyGameStoreApi, sent: Bids, error: unknown) {
  const isRefused = Boolean(error) && !mayHaveActed(error);
  if (isRefused) tellFailure();
  const held = await askForBids(store, isRefused || !error);
  if (!isRefused && held && !areSame(held, sent)) tellFailure();
}

const tellFailure = () => Toast.show(greedyDocument().placeBidFailedText, Toast.SHORT);

/** Gives the player their coins back, as long as the server allows it. */
export async function withdrawBids(store: GreedyGameStoreApi): Promise<Withdrawal> {
  const { gameId } = store.getState().biddingAmounts;
  if (!gameId) return { isWithdrawn: true };
  try {
    await GamesService.cancelBid(gameId);
  } catch (error) {
    if (!mayHaveActed(error)) {
      return { isWithdrawn: false, message: serverMessage(error) || translate('genericError') };
    }
    const held = await askForBids(store);
    if (!held) return { isWithdrawn: false, message: UNKNOWN };
    return Object.keys(held).length
      ? { isWithdrawn: false, message: STILL_STAND }
      : { isWithdrawn: true };
  }
  const { biddingAmounts, resetBid } = store.getState();
  if (biddingAmounts.gameId === gameId) resetBid(gameId);
  return { isWithdrawn: true };
}

const STILL_STAND = 'Your bids could not be withdrawn. They are still in the game.';
const UNKNOWN = 'We could not find out whether your bids were withdrawn. Your balance will tell.';

/**
 * Which bids the server holds, once it answers; the board shows them then. Nothing when the player
 * has changed theirs meanwhile, or when nobody could tell before the game was decided.
 */
async function askForBids(store: GreedyGameStoreApi, isQuiet = false): Promise<Bids | undefined> {
  const { gameState, biddingAmounts } = store.getState();
  if (!gameState) return;
  const isWanted = () => store.getState().biddingAmounts === biddingAmounts && isTheirs(store);
  const isOpen = () =>
    timeUntil(gameState.phases.waitingPhaseEndTimestamp, gameState.serverTimeOffset) > 0;

  let isTold = isQuiet;
  function ask() {
    const answer = GamesService.fetchGame({ isQuiet: isTold }).catch(() => null);
    // Once is enough to hear that there is no internet.
    isTold = true;
    return answer;
  }
  const game = await askUntil(ask, Boolean, () => isWanted() && isOpen());
  if (!game || !isWanted() || game.gameId !== biddingAmounts.gameId) return;
  showHeldBids(store, game, biddingAmounts);
  return toBids(game.bids);
}

/** Corrects the board, unless the player has changed it since the server was asked. */
export function showHeldBids(
  store: GreedyGameStoreApi,
  { gameId, phaseStatus, bids }: GameRoundRecord,
  asked: BiddingAmounts,
) {
  const { biddingAmounts, bidsOnTheirWay, setBids } = store.getState();
  // They may still arrive, until the server takes no more of them.
  const isTooEarly = bidsOnTheirWay && phaseStatus === 'BIDDING_PHASE';
  if (gameId !== asked.gameId || biddingAmounts !== asked || isTooEarly) return;
  const isHeld = areSame(toBids(bids), asked.biddings);
  if (bidsOnTheirWay && !isHeld) tellFailure();
  if (bidsOnTheirWay || !isHeld) setBids(bids, gameId);
}
