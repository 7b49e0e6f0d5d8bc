import { useEffect, useRef, useState } from 'react';
import { UnreadableAnswer } from '../../app/api/facade';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { useIsOpen } from '../../app/hooks/useIsOpen';
import { useHistory } from '../../app/router/Router';
import { getURLParams } from '../../app/urls';
import { askUntil } from '../../app/waits';
import { countCoins } from '../../gifting/data/countCoins';
import { serverTimeOffset } from '../serverClock';
import { showHeldBids } from './bids';
import { loadGreedyDocument } from './document';
import { chooseOpening, NOTHING, type Opening } from './opening';
import { isOutdated, nextRound } from './rounds';
import { GamesService } from './service';
import { useGreedyGameStore, useShowing } from './showing';
import type { BiddingAmounts, GreedyGameStoreApi } from './state';
import { useGreedyGameTrackingEvent } from './tracking';
import type { GameRoundRecord } from './types';

/**
 * The player opens the game or tries again ("open"), a phase is over, or the phone was locked. Yields
 * false when nothing came.
 */
export type LoadGame = (reason: 'open' | 'next' | 'return') => Promise<boolean>;

/** The server's games, one after another, and what there is to see of them. */
export function useGreedyGame() {
  const { store, sounds } = useShowing();
  const history = useHistory();
  const { trackUserAction } = useGreedyGameTrackingEvent();
  const fetchKey = useGreedyGameStore((game) => game.fetchKey);
  const [view, setView] = useState<'loading' | 'error' | 'game'>('loading');
  const isOpen = useIsOpen();
  const running = useRef<object | null>(null);

  const load: LoadGame = async (reason) => {
    // What was asked before the phone was locked is as old as that.
    if (running.current && reason !== 'return') return true;
    const own = {};
    running.current = own;
    const isWanted = () => isOpen.current && running.current === own;

    const { biddingAmounts } = store.getState();
    const isNews = (game: GameRoundRecord) =>
      reason === 'open' || !isOutdated(store.getState(), game);
    try {
      const [game, document] = await Promise.all([
        askUntil(() => fetchGame(reason === 'return'), isNews, isWanted),
        loadGreedyDocument(),
      ]);
      if (!isPlayable(game)) throw new UnreadableAnswer();
      const isOpening = reason === 'open';
      const opening = isOpening ? await chooseOpening(game, document, isDemoWanted()) : NOTHING;
      if (!isWanted()) return true;
      showGame(store, game, biddingAmounts, opening);
      setView('game');
      if (isOpening) noteOpening(opening);
      return true;
    } catch (error) {
      if (!isWanted()) return true;
      if (reason === 'return') return false;
      ErrorHandler.reportStringError('greedy', error);
      sounds.release();
      setView('error');
      return false;
    } finally {
      if (running.current === own) running.current = null;
    }
  };

  const isDemoWanted = () => getURLParams(history.location.search).demo === 'true';

  function noteOpening({ steps, hasBanner }: Opening) {
    if (steps.length) trackUserAction('onboardingDemo');
    if (hasBanner) trackUserAction('bannerVisible');
    if (!isDemoWanted()) return;
    // Who comes back to this screen has seen the demo.
    const { pathname, search, state } = history.location;
    history.replace(pathname + search.replace('demo=true', 'demo=false'), state);
  }

  const open = () => {
    sounds.load();
    return load('open');
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, and when the player leaves the demo
  useEffect(() => {
    if (!fetchKey) {
      open().then(() => trackUserAction('greedyGameEnter'));
      return;
    }
    store.getState().resetBid();
    store.setState({ selectedAmount: null, selectedMultiplier: null });
    setView('loading');
    load('next');
  }, [fetchKey]);

  useEffect(() => () => sounds.release(), [sounds]);

  return { view, load, reload: open };
}

/** Longer than any answer takes, unless it has waited for somebody to unlock the phone. */
const STALE = 15_000;

/** With the clock of the moment in which it came. */
async function fetchGame(
  isQuiet: boolean,
): Promise<GameRoundRecord & { serverTimeOffset: number }> {
  const askedAt = Date.now();
  const game = await GamesService.fetchGame({ isQuiet });
  if (Date.now() - askedAt > STALE) return fetchGame(isQuiet);
  return { ...game, serverTimeOffset: serverTimeOffset(game.currentServerTimestamp) };
}

const isPlayable = ({ phases, phaseStatus, gameMeta, bidAmount }: GameRoundRecord) =>
  Boolean(phases && (phaseStatus === 'RESULT_PHASE' ? gameMeta : bidAmount));

/** `asked`: the player's bids when the server was asked for the game. */
function showGame(
  store: GreedyGameStoreApi,
  game: Awaited<ReturnType<typeof fetchGame>>,
  asked: BiddingAmounts,
  { steps, hasBanner }: Opening,
) {
  const before = store.getState();
  const isDemo = steps.length > 0;
  const isSame = game.gameId === before.biddingAmounts.gameId;
  if (isDemo) before.resetBid();
  else if (isSame) showHeldBids(store, game, asked);
  else before.setBids(game.bids, game.gameId);

  const { bidAmount: chips = [], socialProof } = game;
  const { selectedAmount } = before;
  const isChipThere = selectedAmount !== null && chips.includes(selectedAmount);
  const gameState = {
    ...game,
    ...(isDemo && { gameId: 'step-onboarding', phaseStatus: 'BIDDING_PHASE' as const }),
    isStepWiseOnboardingEnabled: isDemo,
    onboardingSteps: steps,
    stepNo: 1,
  };
  store.setState({
    ...nextRound(before, { type: 'load', game: gameState }),
    ...(!isDemo && !isChipThere && { selectedAmount: chips[0] ?? null }),
    ...(socialProof && { socialProof }),
    // An open banner goes with the game that it was opened over.
    isPurchaseBannerShown: hasBanner || (isSame && before.isPurchaseBannerShown),
  });
  if (!isDemo) countCoins();
}
