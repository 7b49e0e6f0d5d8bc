import { useEffect, useReducer } from 'react';
import { useLatest } from '../../app/hooks/useLatest';
import { onReturnToApp } from '../../app/host/onReturnToApp';
import { countCoins } from '../../gifting/data/countCoins';
import { timeUntil } from '../serverClock';
import { showHeldBids } from './bids';
import { stopAnimations } from './board/boardMotion';
import { playDraw } from './board/draw';
import { pulse } from './board/idlePulse';
import { type Deadline, deadlinesOf, nextRound, type RoundEvent } from './rounds';
import { sendBids } from './sendBids';
import { GamesService } from './service';
import { type Showing, useGreedyGameStore, useShowing } from './showing';
import type { GreedyGameStoreApi } from './state';
import type { LoadGame } from './useGreedyGame';

/** How long the winner is in view before the result covers the board. */
const WINNERS_MOMENT = 1400;

/** Runs the timers, the animations and the sounds of the game that is shown. */
export function useRounds(load: LoadGame) {
  const showing = useShowing();
  const latestLoad = useLatest(load);
  const gameState = useGreedyGameStore((game) => game.gameState);
  const gameResultState = useGreedyGameStore((game) => game.gameResultState);
  const [wakeUps, wake] = useReducer((count: number) => count + 1, 0);

  // Timers have stood still while the phone was locked.
  useEffect(
    () =>
      onReturnToApp(async () => {
        const isDemo = showing.store.getState().gameState?.isStepWiseOnboardingEnabled;
        if (!isDemo && !(await latestLoad.current('return'))) wake();
      }),
    [showing],
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: after a wake-up the clock counts anew
  useEffect(() => {
    const steps: Record<Deadline['step'], () => void> = {
      'send bids': () => sendBids(showing.store, true),
      'end bidding': () => tell(showing.store, { type: 'end bidding' }),
      'look ahead': () => lookAhead(showing.store),
      'show result': () => showResult(showing),
      'count coins': countCoins,
      load: () => latestLoad.current('next'),
    };
    const timers = deadlinesOf({ gameState, gameResultState }).map(({ at, step }) =>
      setTimeout(steps[step], timeUntil(at, gameState?.serverTimeOffset ?? 0)),
    );
    return () => timers.forEach(clearTimeout);
  }, [showing, gameState, gameResultState, wakeUps]);

  // Whoever leaves has still made their last bids.
  useEffect(() => () => void sendBids(showing.store, true), [showing]);

  const gameId = gameState?.gameId;
  const phase = gameState?.phaseStatus;
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each phase of each game
  useEffect(() => playPhase(showing), [showing, gameId, phase]);
}

const tell = (store: GreedyGameStoreApi, event: RoundEvent) =>
  store.setState(nextRound(store.getState(), event));

/** Reads the result early, so that the highlight can stop at the winner. */
async function lookAhead(store: GreedyGameStoreApi) {
  const { biddingAmounts } = store.getState();
  // When it fails, the end of the phase asks again.
  const game = await GamesService.fetchGame({ isQuiet: true }).catch(() => null);
  if (!game) return;
  tell(store, { type: 'look ahead', game });
  showHeldBids(store, game, biddingAmounts);
}

function showResult({ store, sounds }: Showing) {
  sounds.playFromStart('RESULT_SCREEN');
  tell(store, { type: 'show result' });
}

/** Yields what ends it. */
function playPhase(showing: Showing): (() => void) | undefined {
  const { store, board } = showing;
  const { gameState } = store.getState();
  if (!gameState || gameState.isStepWiseOnboardingEnabled) return;
  const { phaseStatus, items = [] } = gameState;

  if (phaseStatus === 'BIDDING_PHASE') {
    stopAnimations(board);
    const stop = pulse(board, items.length);
    const unsubscribe = store.subscribe((now, before) => {
      if (now.selectedMultiplier !== before.selectedMultiplier) stop();
    });
    return () => {
      unsubscribe();
      stop();
    };
  }
  if (phaseStatus === 'WAITING_PHASE') {
    stopAnimations(board);
    store.setState({ selectedMultiplier: null });
    return playDraw(showing, {
      count: items.length,
      isWinner(place) {
        const winner = store.getState().gameResultState?.currentGame?.item;
        return winner !== undefined && winner.itemId === items[place]?.itemId;
      },
      rest: WINNERS_MOMENT,
      onEnd: () => showResult(showing),
    });
  }
}
