import axios from 'axios';
import { outcomeOf } from '../../app/api/outcome';
import { serverMessage } from '../../app/api/serverMessage';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { Toast } from '../../app/host/Toast';
import { translate } from '../../app/texts';
import { getUserId } from '../../app/user/identity';
import { timeUntil } from '../serverClock';
import { askUntil } from '../waits';
import { areSame, toBids, toList } from './amounts';
import { greedyDocument } from './document';
import { GamesService } from './service';
import type { BiddingAmounts, GreedyGameStoreApi } from './state';
import type { Bids, GameRoundRecord } from './types';

/** Whether the server has let go of the bids; if not, what to tell the player. */
export type Withdrawal = { isWithdrawn: true } | { isWithdrawn: false; message: string };

/** Sends all that stands on the board, in place of what was sent before. */
export async function sendBids(store: GreedyGameStoreApi): Promise<void> {
  const { gameState, biddingAmounts, bidRequest } = store.getState();
  const { gameId, biddings } = biddingAmounts;
  const isOpen = gameState?.phaseStatus === 'BIDDING_PHASE';
  if (!gameId || !isOpen || gameState.isStepWiseOnboardingEnabled) return;

  bidRequest?.cancel();
  const request = axios.CancelToken.source();
  store.setState({ bidRequest: request });
  const userId = getUserId();
  /** Not after another tap, in the next game, or for the next user. */
  const isWanted = () => store.getState().bidRequest === request && getUserId() === userId;
  const change = (part: Partial<BiddingAmounts>) =>
    store.setState({
      bidRequest: null,
      biddingAmounts: { ...store.getState().biddingAmounts, ...part },
    });

  const sentAt = Date.now();
  try {
    await GamesService.placeBid({ gameId, bids: toList(biddings) }, request.token);
    if (isWanted()) change({ successfulBiddings: biddings });
  } catch (error) {
    if (!isWanted()) return;
    const now = Date.now();
    const { phases, serverTimeOffset } = gameState;
    ErrorHandler.reportStringError(
      `placing bid, Diff: ${now - sentAt}, ReqTime: ${sentAt}, RespTime: ${now}, BiddingPhaseEndTimeStamp: ${phases.biddingPhaseEndTimestamp}, TimerDiff: ${-serverTimeOffset}`,
      error,
    );
    change({ biddings: store.getState().biddingAmounts.successfulBiddings });

    const isRefused = outcomeOf(error) === 'refused';
    if (isRefused) tellFailure();
    // These bids may stand all the same, or those of a tap before.
    const held = await askForBids(store, isRefused);
    if (!isRefused && held && !areSame(held, biddings)) tellFailure();
  }
}

const tellFailure = () => Toast.show(greedyDocument().placeBidFailedText, Toast.SHORT);

/** Gives the player their coins back, as long as the server allows it. */
export async function withdrawBids(store: GreedyGameStoreApi): Promise<Withdrawal> {
  const { gameId } = store.getState().biddingAmounts;
  if (!gameId) return { isWithdrawn: true };
  try {
    await GamesService.cancelBid(gameId);
  } catch (error) {
    if (outcomeOf(error) === 'refused') {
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
  const userId = getUserId();
  const isWanted = () =>
    store.getState().biddingAmounts === biddingAmounts && getUserId() === userId;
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
  const { biddingAmounts, bidRequest, setBids } = store.getState();
  // Bids on their way may still arrive, until the server takes no more of them.
  const isTooEarly = bidRequest && phaseStatus === 'BIDDING_PHASE';
  if (gameId !== asked.gameId || biddingAmounts !== asked || isTooEarly) return;
  const isHeld = areSame(toBids(bids), asked.biddings);
  if (bidRequest && !isHeld) tellFailure();
  if (bidRequest || !isHeld) setBids(bids, gameId);
}
