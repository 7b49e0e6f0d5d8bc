import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { timeUntil } from '../serverClock';
import { toList } from './amounts';
import { checkBids, isTheirs } from './bids';
import { LAST_MOMENTS } from './rounds';
import { GamesService } from './service';
import type { GameState, GreedyGameStoreApi } from './state';

/**
 * Sends all that stands on the board, in place of what was sent before. Two sets on their way could
 * arrive in the wrong order: the board waits for the answer to the last one, and leaves as it is by
 * then. It doesn't wait when this may be its last chance.
 */
export async function sendBids(store: GreedyGameStoreApi, isLastChance = false): Promise<void> {
  const { gameState, biddingAmounts, bidsOnTheirWay: others } = store.getState();
  const { gameId, biddings, successfulBiddings } = biddingAmounts;
  // Not by what they say: after a lost answer, the same bids as before must leave again.
  const isSent = biddings === (others ?? successfulBiddings);
  if (!gameState || !gameId || isSent || !isTheirs(store)) return;
  if (others && !isLastChance && !isAlmostOver(gameState)) return;

  store.setState({ bidsOnTheirWay: biddings });
  const sentAt = Date.now();
  const error: unknown = await GamesService.placeBid({ gameId, bids: toList(biddings) }).then(
    () => null,
    (reason) => reason,
  );
  const { bidsOnTheirWay: lastSent, biddingAmounts: now } = store.getState();
  // By then they can be withdrawn, or this is the next game, or the next user's phone.
  if (!lastSent || now.gameId !== gameId || !isTheirs(store)) return;

  const held = error ? now.successfulBiddings : biddings;
  const isNewest = now.biddings === biddings;
  store.setState({
    bidsOnTheirWay: lastSent === biddings ? null : lastSent,
    biddingAmounts: { gameId, biddings: isNewest ? held : now.biddings, successfulBiddings: held },
  });
  if (!isNewest) return sendBids(store);
  if (error) reportFailure(error, gameState, sentAt);
  if (error || others) await checkBids(store, biddings, error);
}

const isAlmostOver = ({ phases, serverTimeOffset }: GameState) =>
  timeUntil(phases.biddingPhaseEndTimestamp, serverTimeOffset) <= LAST_MOMENTS;

function reportFailure(error: unknown, { phases, serverTimeOffset }: GameState, sentAt: number) {
  const now = Date.now();
  ErrorHandler.reportStringError(
    `placing bid, Diff: ${now - sentAt}, ReqTime: ${sentAt}, RespTime: ${now}, BiddingPhaseEndTimeStamp: ${phases.biddingPhaseEndTimestamp}, TimerDiff: ${-serverTimeOffset}`,
    error,
  );
}
