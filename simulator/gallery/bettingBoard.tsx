/*
 * Shows the body of the betting game at chosen moments, from open bidding to the steps of the
 * demo. Each page gets its own ShowingProvider, and inside it the component waits for the game's
 * document, fills the stores and only then draws the body. The user and gifting stores are
 * imported and not tied to that provider, so what is set in them outlives the page.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import type { UserData } from '../../src/app/user/types';
import { useUserStore } from '../../src/app/user/userStore';
import { useGreedyDocument } from '../../src/games/greedy/document';
import { GreedyFullScreenContext } from '../../src/games/greedy/fullScreen';
import { GreedyGameBody } from '../../src/games/greedy/GreedyGameBody';
import { SocialProofs } from '../../src/games/greedy/panels/SocialProofs';
import { ShowingProvider, useShowing } from '../../src/games/greedy/showing';
import type { GameState } from '../../src/games/greedy/state';
import { useVgStore } from '../../src/gifting/data/store';
import { BottomSheet } from '../../src/ui/BottomSheet';
import { SafeAreaViewWrapper } from '../../src/ui/SafeAreaViewWrapper';
import { tw } from '../../src/ui/tw';
import { readGame } from '../api/bettingGame';
import type { EndpointRequest } from '../api/endpoint';

interface State {
  phase?: GameState['phaseStatus'];
  /** How long the bidding still goes on, in seconds. */
  lasts?: number;
  /** The step of the demo, from 1. */
  stepNo?: number;
  /**
   * Draws the body without the bottom sheet, and tells the components beneath through the context.
   */
  isFullScreen?: boolean;
}

/** The body of the game in one moment, which no timer ends. */
function Moment({ phase = 'BIDDING_PHASE', lasts = 600, stepNo, isFullScreen = false }: State) {
  const { store } = useShowing();
  const { loading, document } = useGreedyDocument();
  const [isReady, setIsReady] = useState(false);

  // Has to wait for the document, as the demo takes its steps from there. A change of phase, time
  // or step fills the stores again.
  useEffect(() => {
    if (loading) return;
    useUserStore.setState({ userData: { userId: '1001', isLoggedIn: true } as UserData });
    useVgStore.getState().setInflowBalance(1250);
    // readGame is called directly here, so a bare object with empty headers stands for the
    // request.
    const record = readGame({ headers: {} } as EndpointRequest);
    // The bid is filed under the id of the very game that is put into the store next.
    store.getState().setBids([{ itemId: 'food-1', bidAmount: 250 }], record.gameId);
    // The values after the spread replace those of the record. With lasts at 8 the bidding ends
    // 8000 ms from now, and by default after ten minutes. In the demo no chip is picked
    // beforehand; otherwise it is the one of 50.
    store.setState({
      selectedAmount: stepNo ? null : 50,
      gameState: {
        ...record,
        phaseStatus: phase,
        phases: { ...record.phases, biddingPhaseEndTimestamp: Date.now() + lasts * 1000 },
        serverTimeOffset: 0,
        isStepWiseOnboardingEnabled: Boolean(stepNo),
        onboardingSteps: document.onboardingSteps,
        stepNo: stepNo ?? 1,
      },
    });
    // Comes last, so the body is never mounted before the stores are filled.
    setIsReady(true);
  }, [store, loading, document, phase, lasts, stepNo]);

  if (!isReady) return null;
  const content = (
    <SafeAreaViewWrapper style="grow bg-black">
      <GreedyGameBody onClose={() => {}} />
    </SafeAreaViewWrapper>
  );
  return (
    <GreedyFullScreenContext value={{ isFullScreen }}>
      <View style={tw.style('flex-1 bg-banner')}>
        {isFullScreen ? (
          content
        ) : (
          <BottomSheet topComponent={<SocialProofs textStyle="bg-[#020716]/60 mb-1" />}>
            {content}
          </BottomSheet>
        )}
      </View>
    </GreedyFullScreenContext>
  );
}

/**
 * Returns a component and not an element. The provider must be outside, because Moment calls
 * useShowing itself.
 */
const moment = (state: State) => () => (
  <ShowingProvider>
    <Moment {...state} />
  </ShowingProvider>
);

export default {
  Bidding: moment({}),
  'Full screen': moment({ isFullScreen: true }),
  'Last seconds': moment({ lasts: 8 }),
  Waiting: moment({ phase: 'WAITING_PHASE' }),
  'Demo, chip': moment({ stepNo: 1 }),
  'Demo, food': moment({ stepNo: 2 }),
  'Demo, timer': moment({ stepNo: 3 }),
  'Demo, banner': moment({ stepNo: 5 }),
  'Demo, start': moment({ stepNo: 6 }),
};
