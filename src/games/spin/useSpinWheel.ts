import { useEffect, useReducer, useRef } from 'react';
import { serverMessage } from '../../app/api/serverMessage';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { useIsOpen } from '../../app/hooks/useIsOpen';
import { useLatest } from '../../app/hooks/useLatest';
import { AuthModule, LOGIN_REFERRER_NUDGES } from '../../app/host/AuthModule';
import { onReturnToApp } from '../../app/host/onReturnToApp';
import { Toast } from '../../app/host/Toast';
import { useBackHandler } from '../../app/router/useBackHandler';
import { translate } from '../../app/texts';
import { useUserStore } from '../../app/user/userStore';
import { askUntil } from '../../app/waits';
import { serverTimeOffset, timeUntil } from '../serverClock';
import {
  AT_FIRST,
  drawnItem,
  endOf,
  hasGameInView,
  isSamePhase,
  isSpinning,
  isWheelPhase,
  nextState,
  type SpinWheelState,
  viewOf,
} from './phases';
import { SpinwheelService } from './service';
import type { SpinWheelGame } from './types';
import { useSpinWheelEvents } from './useSpinWheelEvents';

const arrived = (game: SpinWheelGame) => ({
  game,
  serverTimeOffset: serverTimeOffset(game.currentServerTimestamp),
});

const isOver = ({ game, serverTimeOffset }: Pick<SpinWheelState, 'game' | 'serverTimeOffset'>) => {
  const end = endOf(game);
  return Boolean(end && timeUntil(end, serverTimeOffset) <= 0);
};

const report = (error: unknown) =>
  ErrorHandler.reportStringError('Error fetching SpinWheel data', error);

/** The player's game, and all that is asked of the server for it. */
export function useSpinWheel() {
  const [state, dispatch] = useReducer(nextState, AT_FIRST);
  const latest = useLatest(state);
  const send = useSpinWheelEvents();
  const { closeAction } = useBackHandler({ registerBackHandler: false });
  const isOpen = useIsOpen();
  const newest = useRef(0);

  /** Only the answer to what was asked last counts. */
  function ask() {
    newest.current += 1;
    const request = newest.current;
    return () => isOpen.current && request === newest.current;
  }

  async function show(fetchGame: (isWanted: () => boolean) => Promise<SpinWheelGame | undefined>) {
    const isWanted = ask();
    const game = await fetchGame(isWanted);
    if (!game || !isWanted()) return;
    const arrival = arrived(game);
    dispatch({ type: 'show', ...arrival, isOver: isOver(arrival) });
    return game;
  }

  function fetchGameState() {
    dispatch({ type: 'load' });
    return show(async (isWanted) => {
      try {
        return await SpinwheelService.getSpinwheelData();
      } catch (error) {
        report(error);
        if (isWanted()) dispatch({ type: 'fail' });
      }
    });
  }

  /**
   * The old game stays in view until there is news, however long the line is down: its prize may still
   * be claimed.
   */
  function showNews(isNews: (game: SpinWheelGame) => boolean) {
    let hasFailed = false;
    async function fetchQuietly() {
      try {
        return await SpinwheelService.getSpinwheelData({ isQuiet: true });
      } catch (error) {
        if (!hasFailed) report(error);
        hasFailed = true;
      }
    }
    return show((isWanted) =>
      askUntil(fetchQuietly, (game) => Boolean(game && isNews(game)), isWanted),
    );
  }

  function fetchNextGame() {
    const before = latest.current.game;
    return showNews((game) => !isSamePhase(game, before));
  }

  function returnToGame() {
    if (isSpinning(latest.current)) return;
    // Whoever waited for the next game does so again, as its countdown ends anew.
    if (hasGameInView(latest.current) && !isOver(latest.current)) showNews(() => true);
    else fetchGameState();
  }

  /** The player's one spin. Whatever becomes of the answer, they get what the server holds. */
  async function fetchResult() {
    if (!useUserStore.getState().userData?.isLoggedIn) {
      AuthModule.launchLogin(LOGIN_REFERRER_NUDGES.LOGIN_NUDGE_FOR_SPINWHEEL);
      closeAction();
      return;
    }
    const { gameId, items } = latest.current.game ?? {};
    send('Start Spinwheel', gameId || 'NOT_FOUND');
    if (!gameId) {
      ErrorHandler.reportStringError('Error Game Id does not exist');
      Toast.show('Game Id does not exist', Toast.SHORT);
      return;
    }
    const isWanted = ask();
    dispatch({ type: 'ask' });
    let reason = translate('genericError');
    try {
      const answer = await SpinwheelService.getResult(gameId);
      if (!isWanted()) return;
      const item = drawnItem(answer, items);
      if (item) return dispatch({ type: 'turn', item, ...arrived(answer) });
      ErrorHandler.reportStringError(`Winning Item Id does not exist, gameId: ${gameId}`);
    } catch (error) {
      ErrorHandler.reportStringError(
        `Error fetching SpinWheel Result with gameID: ${gameId}`,
        error,
      );
      reason = serverMessage(error) || reason;
    }
    if (!isWanted()) return;
    const game = await fetchGameState();
    // A spin that has counted shows what it brought.
    if (game && isWheelPhase(game)) Toast.show(reason, Toast.SHORT);
  }

  const handleTimeExpired = () => dispatch({ type: 'run out' });

  /** For a press: just after a return the countdown hasn't noticed yet that its time is over. */
  const inTime = (action: () => unknown) => () =>
    isOver(latest.current) ? handleTimeExpired() : action();

  /** The player has seen that they won. */
  function onWinAnimationComplete() {
    const next = nextState(latest.current, { type: 'celebrated' });
    // The server may be slower to hand the prize out than to draw it.
    if (viewOf(next) !== 'result') fetchGameState();
    else dispatch({ type: 'celebrated' });
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: once
  useEffect(() => {
    fetchGameState();
    return onReturnToApp(returnToGame);
  }, []);

  return {
    state,
    fetchGameState,
    fetchNextGame,
    fetchResult,
    showResult: () => dispatch({ type: 'come to rest' }),
    onWinAnimationComplete,
    handleTimeExpired,
    inTime,
    cover: (layer: SpinWheelState['layer']) => dispatch({ type: 'cover', layer }),
  };
}

export type SpinWheel = ReturnType<typeof useSpinWheel>;
