/*
 * Draws a creator's level once it has loaded: header, progress, rewards, tasks and supporters,
 * with the popups beside the scrolling page. It fetches nothing itself; landing and supporters
 * come from the parent, and a section without entries is left out. The sections and the popups
 * meet through atoms: a pressed reward is put into one, and RewardPopup shows it. While the
 * level-up greeting is open, it takes the place of the other popups.
 */
import { useAtomValue } from 'jotai';
import { Text, View } from 'react-native';
import type { GifterLeaderboardRecord } from '../../gifting/data/types';
import { RewardPopup } from '../../items/rewards/RewardPopup';
import { AnimatedHeaderScrollView } from '../../ui/dialogs/AnimatedHeaderScrollView';
import { useTapShield } from '../../ui/modals/ModalTapShield';
import { StyledImage } from '../../ui/StyledImage';
import { BlackPage } from '../../ui/shells/BlackPage';
import { tw } from '../../ui/tw';
import { FadeOut } from '../parts/FadeOut';
import { LevelRewardStrip } from '../parts/LevelRewardStrip';
import { LevelUpPopupV2 } from '../popups/LevelUpPopupV2';
import { UserLevelProgress } from '../progress/UserLevelProgress';
import { TaskDetailsPopUp } from '../tasks/TaskDetailsPopUp';
import { UserTaskList } from '../tasks/UserTaskList';
import { standingOf } from '../trackLevels';
import type { LevelsLandingData } from '../types';
import { showCreatorLevelUpPopupAtom } from '../values';
import { CreatorHeader } from './CreatorHeader';
import { CreatorSupporters } from './CreatorSupporters';

interface CreatorLevelPageProps {
  landing: LevelsLandingData;
  /**
   * In the order in which they are ranked on the page. Empty until they have arrived, and then
   * CreatorSupporters draws nothing.
   */
  supporters: readonly GifterLeaderboardRecord[];
  /** The creator's own eyes see more than a viewer's. */
  isOwn: boolean;
}

export function CreatorLevelPage({ landing, supporters, isOwn }: CreatorLevelPageProps) {
  // A part that is undefined in the answer becomes an empty object, so the reads below need no
  // checks of their own. Tasks has no such default and is read with a question mark instead.
  const { profile = {}, landingPageConfigs: look = {}, rewards = {}, tasks } = landing;
  const { curLevel, nextLevel } = profile;
  // Spread into the strips, the task list and the greeting alike, so that they all report a press
  // with the same points and level.
  const standing = standingOf(profile);
  // Set to true by useCreatorLevel after each successful load, also after one that followed news
  // of a higher level.
  const mayGreet = useAtomValue(showCreatorLevelUpPopupAtom);
  // All three must hold. With the animation switched on but currentRewards empty, the length is 0
  // and no greeting opens, as there would be nothing to collect.
  const isGreeted =
    mayGreet && !!look.levelUpAnimation?.showAnimation && !!rewards.currentRewards?.length;
  useTapShield(isGreeted);

  // The conditions below turn a length into a boolean first. A bare 0 before && would itself be
  // rendered, and React Native throws for a number outside a Text. Both reward strips share one
  // RewardPopup; the supporters' strip switches off the text about the missing points by a flag
  // that goes along with the selected reward.
  return (
    <>
      <BlackPage underHomeBar>
        <AnimatedHeaderScrollView
          containerStyle="pt-14 pb-6"
          renderHeader={() => <CreatorHeader title={look.heading} isOwn={isOwn} />}
        >
          <View style={tw.style('absolute top-0 inset-x-0 h-80')}>
            <StyledImage
              url={look.theme?.background?.imageUrl}
              resizeMode="stretch"
              style="w-full h-full"
            />
            <FadeOut style="bottom-0 h-40" />
          </View>
          <View style={tw.style('items-center px-4')}>
            <StyledImage url={curLevel?.iconUrl} resizeMode="contain" style="w-32 h-32 my-4" />
            <UserLevelProgress
              profile={profile}
              theme={look.theme?.progressBar}
              isCreatorLevel
              showMintsLevel={isOwn}
              profilePic={look.profilePic}
            />
            <Text style={tw.style('body2 text-white text-center mt-3')}>{look.title}</Text>
          </View>
          {!!rewards.upcomingRewards?.length && (
            <LevelRewardStrip
              {...standing}
              rewardsList={rewards.upcomingRewards}
              nextLevelId={nextLevel?.levelId}
            />
          )}
          {!!tasks?.activeTasks?.length && (
            <UserTaskList
              {...standing}
              activeTaskList={tasks.activeTasks}
              taskBarGradient={look.taskBar}
              isCreatorLevel
            />
          )}
          {!!rewards.topSupporterRewards?.length && (
            <LevelRewardStrip
              {...standing}
              heading={look.topSupporterRewardsHeader || "Top Supporter's Rewards"}
              rewardsList={rewards.topSupporterRewards}
              nextLevelId={nextLevel?.levelId}
              showUnlocked
              showGoalProgressTextPopup={false}
            />
          )}
          <CreatorSupporters records={supporters} />
        </AnimatedHeaderScrollView>
      </BlackPage>

      {/* No preview may go on playing, unseen, under the greeting. */}
      {isGreeted ? (
        <LevelUpPopupV2
          // A late answer about the rewards of one level must not close the greeting at the next.
          key={curLevel?.levelId}
          {...standing}
          currentRewards={rewards.currentRewards}
          unclaimedRewardsConfig={landing.unclaimedRewardsConfig}
        />
      ) : (
        <>
          <TaskDetailsPopUp isCreatorLevel taskBarGradient={look.taskBar} />
          <RewardPopup
            isCreatorLevel
            nextLevelXp={nextLevel?.minPoints}
            currentLevelXp={profile.curPoints}
            nextLevelId={nextLevel?.levelId}
          />
        </>
      )}
    </>
  );
}
