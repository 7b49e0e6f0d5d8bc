/*
 * Lays out the level card: a background image, an optional caption, the user's picture, the bar
 * and the figures below it. The profile goes through levelShare once for the bar, while the
 * figures receive the whole profile and work out their own numbers. The theme decides the card's
 * height as well as its look.
 */
import { Text, View } from 'react-native';
import { useUserStore } from '../../app/user/userStore';
import { StyledImage } from '../../ui/StyledImage';
import { type StyleInput, tw } from '../../ui/tw';
import type { LevelProfile, ProgressBarTheme } from '../types';
import { CreatorFigures, ViewerFigures } from './LevelFigures';
import { levelShare } from './levelShare';
import { UserProgressBarSVG } from './UserProgressBarSVG';

interface UserLevelProgressProps {
  profile: LevelProfile;
  /** The card's frames, its caption, and the colour of the bar. */
  theme?: ProgressBarTheme;
  isCreatorLevel?: boolean;
  /** Creators see their own mints. */
  showMintsLevel?: boolean;
  /** The signed-in user's when absent. */
  profilePic?: string;
  style?: StyleInput;
}

/** Where a user stands within their level. */
export function UserLevelProgress({
  profile,
  theme: { background = {}, title, progressColor = '#FFFFFF' } = {},
  isCreatorLevel = false,
  showMintsLevel = false,
  profilePic,
  style,
}: UserLevelProgressProps) {
  // Used when profilePic is missing or an empty string.
  const ownPicture = useUserStore((state) => state.userData?.coverPic);
  // Both are counted from the start of the level. At the highest level they are equal, which fills
  // the bar; if both are 0, the bar draws nothing.
  const { gained, needed } = levelShare(profile);
  const { curLevel, nextLevel, isCurrentLevelHighest } = profile;
  // The V2 image makes the card 93 high instead of 73, moves the content down and is the only one
  // with room for the title.
  const isTall = !!background.imageUrlV2;

  // Across, 36 + 40 + 9 + 198 = 283 of the 300 points are taken. Below the bar, creators get
  // figures only with showMintsLevel, even at the highest level; viewers get none there.
  return (
    <View
      testID="mission-zubi-progress-bar"
      style={tw.style('self-center w-[300px]', isTall ? 'h-[93px]' : 'h-[73px]', style)}
    >
      <StyledImage
        url={background.imageUrlV2 || background.imageUrl}
        resizeMode="contain"
        style="absolute inset-0 w-full h-full"
      />
      {isTall && !!title && (
        <Text
          numberOfLines={1}
          style={tw.style('absolute top-0 inset-x-0 captionBold text-white text-center')}
        >
          {title}
        </Text>
      )}
      <View style={tw.style('flex-row', isTall && 'mt-4')}>
        <StyledImage
          url={profilePic || ownPicture}
          style="w-10 h-10 rounded-full ml-[36px] mt-[11px]"
        />
        <View style={tw.style('w-[198px] ml-[9px] mt-[18px]')}>
          <UserProgressBarSVG
            width={195}
            currentLevel={curLevel}
            nextLevel={nextLevel}
            currentPoints={gained}
            targetPoints={needed}
            isCurrentLevelHighest={isCurrentLevelHighest}
            progressBarColor={progressColor}
          />
          {isCreatorLevel
            ? showMintsLevel && <CreatorFigures profile={profile} />
            : !isCurrentLevelHighest && <ViewerFigures profile={profile} />}
        </View>
      </View>
    </View>
  );
}
