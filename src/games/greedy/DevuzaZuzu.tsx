/*
 * Puts the betting game together and decides what its frame shows: loading, an error with a way to
 * try again, or the board. The state lives in a store from the provider, which the parts share.
 * Closing by the back button, from the board or by the empty area above the sheet runs through
 * handleClose. Rounds, demo and volume are driven by hooks that are mounted with the board, so
 * they stop when loading or an error takes its place.
 */
import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { useBackHandler } from '../../app/router/useBackHandler';
import { BottomSheet } from '../../ui/BottomSheet';
import { ErrorScreen } from '../../ui/ErrorScreen';
import { LoadingScreen } from '../../ui/LoadingScreen';
import { SafeAreaViewWrapper } from '../../ui/SafeAreaViewWrapper';
import { FlyingCoins } from './board/FlyingCoins';
import { useDemo } from './demo/useDemo';
import { useIsGameFullScreen } from './fullScreen';
import { GreedyGameBody } from './GreedyGameBody';
import { GameBackground } from './panels/GameBackground';
import { SocialProofs } from './panels/SocialProofs';
import { ShowingProvider, useGreedyGameStore, useShowing } from './showing';
import { type LoadGame, useGreedyGame } from './useGreedyGame';
import { useLeaveGame } from './useLeaveGame';
import { useRounds } from './useRounds';
import { useVolume } from './useVolume';

/** The betting game: players bid on foods, and the server draws one. */
export const DevuzaZuzu = () => (
  <ShowingProvider>
    <Game />
  </ShowingProvider>
);

/**
 * Apart from DevuzaZuzu, because useShowing needs the provider above the component that calls it.
 */
function Game() {
  const { store } = useShowing();
  const { view, load, reload } = useGreedyGame();
  const leave = useLeaveGame();

  /** Whoever has coins in play is asked first, as long as there is a game to ask in. */
  function handleClose() {
    // Read at the moment of closing, so this component doesn't have to follow the store and draw
    // again with each bid.
    const { gameState, biddingAmounts } = store.getState();
    const hasBids = Object.keys(biddingAmounts.biddings).length > 0;
    // In the result phase nobody is asked, even with bids on the board. While no phase is known,
    // bids are enough to ask.
    if (view === 'game' && hasBids && gameState?.phaseStatus !== 'RESULT_PHASE') {
      store.setState({ isLeaveNowBannerShown: true });
    } else {
      leave();
    }
    // By React Native's convention true means that the press is dealt with, also when it has just
    // brought up the question.
    return true;
  }
  useBackHandler({ onBackPressed: handleClose });

  return (
    <>
      <Frame onClose={handleClose}>
        {view === 'loading' && (
          <GameBackground style="grow">
            <LoadingScreen showHeader bgColor="transparent" />
          </GameBackground>
        )}
        {view === 'error' && <ErrorScreen showHeader onRefresh={reload} />}
        {view === 'game' && (
          <>
            <Conductor load={load} />
            <GreedyGameBody onClose={handleClose} />
          </>
        )}
      </Frame>
      <FlyingCoins />
    </>
  );
}

/** Draws nothing, so that nothing draws again when a phase goes by. */
function Conductor({ load }: { load: LoadGame }) {
  useRounds(load);
  useDemo();
  useVolume();
  return null;
}

/** A whole page, or a sheet over the live stream. */
function Frame({ onClose, children }: { onClose: () => void; children: ReactNode }) {
  // The sheet is at least 60 percent of the window, so 480 for a height of 800.
  const { height } = useWindowDimensions();
  const content = (
    <SafeAreaViewWrapper style="grow shrink bg-black">{children}</SafeAreaViewWrapper>
  );
  if (useIsGameFullScreen()) return content;
  return (
    <BottomSheet
      style={{ minHeight: height * 0.6 }}
      handleEmptyArea={onClose}
      topComponent={<TickerAbove />}
    >
      {content}
    </BottomSheet>
  );
}

function TickerAbove() {
  // Before there is a game state this is false, so the ticker shows then too.
  const isResult = useGreedyGameStore(({ gameState }) => gameState?.phaseStatus === 'RESULT_PHASE');
  return isResult ? null : <SocialProofs textStyle="bg-[#02071699] mb-2" />;
}
