/*
 * Lays out the viewer's levels page below its header: a carousel of levels, then what belongs to
 * the level in view. `isCurrentLevel` switches most of the content between the user's own level,
 * fed by the landing data, and another one, fed by its preview. Choosing a badge goes back through
 * `select`, and the parent passes the new selection down again.
 */
import { Text, View } from 'react-native';
import { ImageUrls } from '../../ui/ImageUrls';
import { useNextPage } from '../../ui/lists/useNextPage';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import { FadeOut } from '../parts/FadeOut';
import { ITEM_LENGTH, LevelCarousel } from '../parts/LevelCarousel';
import { LevelRewardStrip } from '../parts/LevelRewardStrip';
import { UserLevelProgress } from '../progress/UserLevelProgress';
import { UserTaskList } from '../tasks/UserTaskList';
import { standingOf } from '../trackLevels';
import type { LevelPreview, LevelsLandingData } from '../types';
import { SeasonPreview } from './SeasonPreview';
import type { LevelPreviews } from './useLevelPreviews';

interface LevelBodyProps {
  landing: LevelsLandingData;
  previews: LevelPreviews;
  /**
   * Whether the carousel rests on the level the user is at. Progress, hints and tasks appear only
   * then.
   */
  isCurrentLevel: boolean;
}

export function LevelBody({ landing, previews, isCurrentLevel }: LevelBodyProps) {
  // The defaults let everything below read fields without checks when the server leaves a part
  // out.
  const { profile = {}, landingPageConfigs: look = {}, rewards, tasks } = landing;
  const { curLevel, nextLevel, isCurrentLevelHighest } = profile;
  // `selected` has to be an element of `levels` itself, not a copy: the carousel's first index
  // comes from `indexOf`, which compares by identity and would give -1.
  const { data: levels, selected, select } = previews;
  const paging = useNextPage<LevelPreview>(previews, previews.fetchNextPage);

  const standing = standingOf(profile);
  // At the user's own level the strip shows what the next level will bring; at another, what that
  // level brings. Someone at level 4 sees the upcoming rewards with 5 as the goal, and after
  // swiping to 7 the rewards of 7. `goal` must follow the same switch, or the strip would name the
  // wrong level.
  const levelRewards = isCurrentLevel ? rewards?.upcomingRewards : selected?.rewards;
  const goal = isCurrentLevel ? nextLevel : selected;
  // Levels 1 and 2 count. An unknown level becomes Infinity and so gets no banner, where a default
  // of 0 would show it.
  const isBeginner = (curLevel?.levelId ?? Infinity) <= 2;
  // Nothing is left to climb at the highest level, so its tasks are dropped even if the server
  // sends some.
  const activeTasks = isCurrentLevel && !isCurrentLevelHighest ? tasks?.activeTasks : null;

  return (
    <>
      <View style={tw.style('absolute top-0 inset-x-0 h-96')}>
        <StyledImage
          url={
            selected?.landingPageConfigs?.theme?.background?.imageUrl ||
            look.theme?.background?.imageUrl
          }
          resizeMode="stretch"
          style="w-full h-full"
        />
        <FadeOut style="bottom-0 h-40" />
      </View>
      <View style={tw.style('pt-14')}>
        <LevelCarousel
          {...paging}
          data={levels}
          firstIndex={selected && levels.indexOf(selected)}
          keyExtractor={({ levelId }) => String(levelId)}
          setSelectedItem={select}
          renderItemContent={renderBadge}
        />
      </View>
      {isCurrentLevel && (
        <UserLevelProgress profile={profile} theme={look.theme?.progressBar} style="mt-2" />
      )}
      {isCurrentLevel && !landing.expressPassConfig && (
        <Text
          style={tw.style('text-white text-center mt-3', isCurrentLevelHighest ? 'title' : 'body2')}
        >
          {isCurrentLevelHighest
            ? `Congratulations on reaching\nlevel ${curLevel?.levelId ?? ''}`
            : 'Send gifts & complete\nChallenges to Level-up'}
        </Text>
      )}
      {isBeginner && <BeginnerBanner />}
      <SeasonPreview landing={landing} />
      {!!levelRewards?.length && (
        <LevelRewardStrip
          {...standing}
          rewardsList={levelRewards}
          nextLevelId={goal?.levelId}
          showGoalProgressTextPopup={!!goal?.minPoints}
        />
      )}
      {!!activeTasks?.length && (
        <UserTaskList {...standing} activeTaskList={activeTasks} taskBarGradient={look.taskBar} />
      )}
    </>
  );
}

/**
 * Kept outside the component so that the carousel gets the same function on each render.
 */
const renderBadge = ({ iconUrl, name }: LevelPreview) => (
  <StyledImage
    url={iconUrl}
    accessibilityLabel={name}
    resizeMode="contain"
    style={{ width: ITEM_LENGTH / 2, height: ITEM_LENGTH / 2 }}
  />
);

const BeginnerBanner = () => (
  <View style={tw.style('mx-4 mt-5 h-24 justify-center px-4 rounded-2xl overflow-hidden')}>
    <StyledImage
      url={ImageUrls.ZERO_REWARDS}
      resizeMode="cover"
      style="absolute inset-0 w-full h-full"
    />
    <Text style={tw.style('body2Bold text-white')}>Unlock Levels by gifting daily!</Text>
    <Text style={tw.style('caption2 text-white mt-1')}>Win epic rewards & gain popularity</Text>
  </View>
);
