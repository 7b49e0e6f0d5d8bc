/*
 * Shows the sheet of the goal in the base component data, or closes the screen when there is none.
 * The sheet has two faces, the questions and the goal itself, and one flag in GoalSheet decides
 * between them. Opening the questions unmounts the progress, the supporters and the list store
 * around them, so all three are mounted anew on the way back.
 */
import { useAtomValue } from 'jotai';
import { useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import type { LiveGoal } from '../../../app/componentData';
import { ErrorHandler } from '../../../app/errors/ErrorHandler';
import { useBackHandler } from '../../../app/router/useBackHandler';
import { baseComponentDataAtom } from '../../../app/screenValues';
import { BottomSheet } from '../../../ui/BottomSheet';
import { createListStore } from '../../../ui/lists/listStore';
import { Provider } from '../../../ui/lists/Provider';
import { useTapShield } from '../../../ui/modals/ModalTapShield';
import { SafeAreaViewWrapper } from '../../../ui/SafeAreaViewWrapper';
import { PurpleShade } from '../PurpleShade';
import { Header } from './Header';
import { LiveGoalsFaq } from './LiveGoalsFaq';
import { LiveGoalsProgress } from './LiveGoalsProgress';
import { TopSupportersLeaderboard } from './TopSupportersLeaderboard';

/** The running goal of a live stream, and who has sent most of its gifts. */
export function TopSupporters() {
  const goal = useAtomValue(baseComponentDataAtom)?.liveGoalsData;
  return goal ? <GoalSheet goal={goal} /> : <NoGoal />;
}

/** An empty root view would lie over the live room unseen, and take all its taps. */
function NoGoal() {
  // Only the way to close is wanted here, without a back handler for a sheet that goes at once.
  const { closeAction } = useBackHandler({ registerBackHandler: false });
  // Closing and reporting are side effects and have to wait until after the render. They run once
  // as long as `closeAction` stays the same function; a new one would run them again.
  useEffect(() => {
    ErrorHandler.reportStringError('The live goal sheet was opened without a goal');
    closeAction();
  }, [closeAction]);
  return null;
}

function GoalSheet({ goal }: { goal: LiveGoal }) {
  // The sheet takes six tenths of the window, 480 of 800, and follows when the window changes its
  // size.
  const { height } = useWindowDimensions();
  const [showFaq, setShowFaq] = useState(false);
  // The way back from the questions lies where the sheet is closed.
  useTapShield(showFaq);
  return (
    <BottomSheet style={{ height: height * 0.6 }}>
      <PurpleShade />
      <SafeAreaViewWrapper underHomeBar style="flex-1">
        {showFaq ? (
          <LiveGoalsFaq setShowFaq={setShowFaq} />
        ) : (
          <>
            <Header heading={goal.heading} endBattleTs={goal.endBattleTs} setShowFaq={setShowFaq} />
            <LiveGoalsProgress liveGoalsData={goal} />
            <Provider createStore={createListStore}>
              <TopSupportersLeaderboard liveGoalsData={goal} />
            </Provider>
          </>
        )}
      </SafeAreaViewWrapper>
    </BottomSheet>
  );
}
