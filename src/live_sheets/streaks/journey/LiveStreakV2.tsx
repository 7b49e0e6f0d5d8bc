/*
 * Turns the state of the streak's record into one of three screens: failure, journey or loading.
 * The loaded streak goes to the islands and to the description below them, whose revive button
 * pays by way of `useRevive`. Nothing here asks for a new record after a payment, because
 * `useStreakHistory` does so once buying has ended.
 */
import { ScrollView } from 'react-native';
import { RewardPopup } from '../../../items/rewards/RewardPopup';
import { aboveHomeBar } from '../../../ui/aboveHomeBar';
import { Header } from '../../../ui/Header';
import { LinearGradientBg } from '../../../ui/LinearGradientBg';
import { LoadingScreen } from '../../../ui/LoadingScreen';
import { MemberErrorScreen } from '../../../ui/MemberErrorScreen';
import { LevelsWrapper } from '../../../ui/shells/LevelsWrapper';
import { tw } from '../../../ui/tw';
import { LiveStreakDescription } from './LiveStreakDescription';
import { UserStreakJourney } from './UserStreakJourney';
import { useRevive } from './useRevive';
import { useStreakHistory } from './useStreakHistory';

/** The viewer's way through the days of their streak, and what revives a broken one. */
export function LiveStreakV2() {
  const { streak, hasFailed, reload } = useStreakHistory();
  const revive = useRevive();

  // Failure is asked about first, as a missing streak alone means loading. The header comes after
  // the scroll view and so lies over the islands; `box-none` lets touches beside its contents
  // through to them.
  return (
    <LevelsWrapper>
      {hasFailed ? (
        <MemberErrorScreen showHeader loginReason="Log in to see your streak" onRefresh={reload} />
      ) : streak ? (
        <>
          <ScrollView {...aboveHomeBar} bounces={false} showsVerticalScrollIndicator={false}>
            <UserStreakJourney streak={streak} />
            <LiveStreakDescription streak={streak} onRevive={() => revive(streak)} />
          </ScrollView>
          <LinearGradientBg
            pointerEvents="box-none"
            gradientBgColor={SHADE}
            gradientOpacity={SHADE_OPACITY}
            style={tw.style('absolute top-0 inset-x-0 h-[100px]')}
          >
            <Header title={streak.uiConfig?.header?.label} titleStyle="title text-[#97FFF9]" />
          </LinearGradientBg>
        </>
      ) : (
        <LoadingScreen showHeader />
      )}
      <RewardPopup />
    </LevelsWrapper>
  );
}

/**
 * Colours and opacities belong together by position: the shade is solid at the top, still 0.9 in
 * the middle and gone at its lower edge.
 */
const SHADE = ['black', 'black', 'black'];
const SHADE_OPACITY = [1, 0.9, 0];
