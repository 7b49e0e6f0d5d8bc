/*
 * Lays out the landing page around one selected level, which useLevelPreviews holds and LevelBody,
 * the pass offer and the reward popup take their cue from. The pass widget and the checkout share
 * one flag and one funnel id, so a purchase begun in the widget goes on in the overlay. That state
 * lives here and lasts as long as the component stays mounted, even while nothing is drawn.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { ExpressPass } from '../../items/pass/ExpressPass';
import { ExpressPassWidget } from '../../items/pass/ExpressPassWidget';
import { RewardPopup } from '../../items/rewards/RewardPopup';
import { newStoreFunnelId } from '../../items/useStoreFunnel';
import { AnimatedHeaderScrollView } from '../../ui/dialogs/AnimatedHeaderScrollView';
import { useTapShield } from '../../ui/modals/ModalTapShield';
import { SafeAreaViewWrapper } from '../../ui/SafeAreaViewWrapper';
import { tw } from '../../ui/tw';
import { FadeOut } from '../parts/FadeOut';
import { TaskDetailsPopUp } from '../tasks/TaskDetailsPopUp';
import { standingOf } from '../trackLevels';
import type { LevelsLandingData } from '../types';
import { LandingHeader } from './LandingHeader';
import { LevelBody } from './LevelBody';
import { LevelGreeting } from './LevelGreeting';
import { useLevelPreviews } from './useLevelPreviews';

interface LevelLandingProps {
  landing: LevelsLandingData;
  /** Another page is shown in place of this one, which then comes back as it was. */
  isCovered: boolean;
  reload: () => void;
}

/** "Mission Zubi": the levels side by side, and below them what belongs to the one in the middle. */
export function LevelLanding({ landing, isCovered, reload }: LevelLandingProps) {
  const { profile, landingPageConfigs, expressPassConfig: pass } = landing;
  const previews = useLevelPreviews(profile);
  const { selected } = previews;
  // With neither a selected level nor a profile, both sides are undefined and this is true.
  const isCurrentLevel = selected?.levelId === profile?.curLevel?.levelId;
  // A pass reaches up to its maxLevelId: with 10, it is offered at level 9 and at 10, but not at
  // 11. A level without an id counts as Infinity and a pass without a limit as 0, so neither leads
  // to an offer.
  const isPassOffered = pass && (selected?.levelId ?? Infinity) <= (pass.maxLevelId ?? 0);
  const [showCheckout, setShowCheckout] = useState(false);
  // The function itself is handed over, so React calls it on the first render alone and the id
  // outlasts later renders.
  const [storeFunnelId] = useState(newStoreFunnelId);
  useTapShield(showCheckout);
  // Has to stay below the hooks, which must run in the same order on each render. Returning null
  // instead of unmounting keeps the selected level and the loaded ones.
  if (isCovered) return null;

  return (
    <View style={tw.style('flex-1 bg-black')}>
      <SafeAreaViewWrapper underHomeBar={!isPassOffered}>
        <AnimatedHeaderScrollView
          containerStyle="pb-6"
          renderHeader={() => <LandingHeader standing={standingOf(profile)} />}
        >
          <LevelBody landing={landing} previews={previews} isCurrentLevel={isCurrentLevel} />
        </AnimatedHeaderScrollView>
        {isPassOffered && (
          <View style={tw.style('items-center pb-3')}>
            <FadeOut style="-top-8 h-8" />
            <ExpressPassWidget
              expandedMode={!isCurrentLevel}
              expressPassConfig={pass}
              setShowCheckout={setShowCheckout}
              storeFunnelId={storeFunnelId}
            />
          </View>
        )}
      </SafeAreaViewWrapper>

      <TaskDetailsPopUp backgroundColor={landingPageConfigs?.theme?.color} />
      <RewardPopup
        nextLevelXp={(isCurrentLevel ? profile?.nextLevel : selected)?.minPoints}
        currentLevelXp={profile?.curPoints}
      />
      {showCheckout && (
        <View style={tw.style('absolute inset-0 bg-black/50')}>
          <ExpressPass
            handleEmptyArea={() => setShowCheckout(false)}
            setShowCheckout={setShowCheckout}
            storeItemId={pass?.price?.button?.meta?.storeItemId}
            storeFunnelId={storeFunnelId}
            reload={reload}
          />
        </View>
      )}
      <LevelGreeting landing={landing} />
    </View>
  );
}
