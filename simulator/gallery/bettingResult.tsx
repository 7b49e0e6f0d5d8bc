/*
 * Shows the betting game in its result phase, once for each outcome the user can have. During its
 * first render the component writes a made-up result and a matching game into the store of its
 * provider, so the body beneath finds both at once.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { GreedyGameBody } from '../../src/games/greedy/GreedyGameBody';
import { ShowingProvider, useShowing } from '../../src/games/greedy/showing';
import type { GameResultRecord, ResultBidStatus } from '../../src/games/greedy/types';
import { BottomSheet } from '../../src/ui/BottomSheet';
import { SafeAreaViewWrapper } from '../../src/ui/SafeAreaViewWrapper';
import { tw } from '../../src/ui/tw';
import { readGame } from '../api/bettingGame';
import type { EndpointRequest } from '../api/endpoint';
import { picture } from '../api/gifts';

/**
 * Sorted by place, with the amount picked by index, so each handle needs an amount in the list.
 */
const winners = ['meera', 'kabir.live.from.mumbai', 'lata'].map((userHandle, index) => ({
  userId: `200${index}`,
  userHandle,
  profilePic: picture(`portrait-${userHandle}`),
  position: index + 1,
  inFlowCurrencyWon: [1234567.5, 84_000, 900][index],
}));

interface State {
  status?: ResultBidStatus;
  message?: string;
  /**
   * How many winners are listed, counted from the first; 0 leaves the list empty.
   */
  places?: number;
}

function Moment({ status, message, places = 3 }: State) {
  const { store } = useShowing();
  // Used for its initializer, which runs once and before the children render. An effect would come
  // too late for their first render. Later changes of the props don't reach the store.
  useState(() => {
    // One reading of the clock for all phases: bidding ended 20 seconds ago, waiting 10 seconds
    // ago, and the result has 10 seconds left.
    const now = Date.now();
    const result: GameResultRecord = {
      currentGame: { item: { itemId: 'food-3', itemIcon: picture('pizza') } },
      selfRank: { status, message, inFlowCurrencyWon: 1500.75 },
      winnersData: { text: 'Biggest winners', winners: winners.slice(0, places) },
    };
    // Result and phase are set in one call, so no render sees the result phase without its result.
    store.setState({
      gameResultState: result,
      gameState: {
        ...readGame({ headers: {} } as EndpointRequest),
        phaseStatus: 'RESULT_PHASE',
        phases: {
          biddingPhaseEndTimestamp: now - 20_000,
          waitingPhaseEndTimestamp: now - 10_000,
          resultPhaseEndTimestamp: now + 10_000,
        },
        serverTimeOffset: 0,
        isStepWiseOnboardingEnabled: false,
        onboardingSteps: [],
        stepNo: 1,
      },
    });
  });
  return (
    <View style={tw.style('flex-1 bg-banner')}>
      <BottomSheet>
        <SafeAreaViewWrapper style="grow bg-black">
          <GreedyGameBody onClose={() => {}} />
        </SafeAreaViewWrapper>
      </BottomSheet>
    </View>
  );
}

const moment = (state: State) => () => (
  <ShowingProvider>
    <Moment {...state} />
  </ShowingProvider>
);

export default {
  Won: moment({ status: 'WINNER' }),
  'Lost, two winners': moment({ status: 'LOST', places: 2 }),
  'Not played, one winner': moment({ status: 'NON_PARTICIPANT', places: 1 }),
  'Failed, no winner': moment({
    status: 'FAILURE',
    message: 'Your bids came too late for this game, and your coins are back in your wallet',
    places: 0,
  }),
};
