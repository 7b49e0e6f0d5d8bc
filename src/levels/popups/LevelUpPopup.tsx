/*
 * Covers the screen with a strip of reward pictures and a close button. The strip hands each
 * picture its index and a shared animated offset, from which the picture's size and sideways shift
 * are interpolated, so scrolling needs no render. Closing runs through useGreeting, which also
 * reports the popup as shown and handles the back button.
 */
import { Animated, ScrollView, Text, View } from 'react-native';
import { CloseButton } from '../../items/rewards/CloseButton';
import { CentredStrip } from '../../ui/lists/CentredStrip';
import { SafeAreaViewWrapper } from '../../ui/SafeAreaViewWrapper';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import type { Standing } from '../trackLevels';
import type { CurrentReward } from '../types';
import { useGreeting } from './useGreeting';

interface LevelUpPopupProps extends Standing {
  currentLevelId?: number;
  currentRewards?: readonly CurrentReward[];
}

/** Greets a viewer at a new level, and shows what it has brought. */
export function LevelUpPopup({
  currentLevelId,
  currentRewards = [],
  ...standing
}: LevelUpPopupProps) {
  const close = useGreeting(standing);

  return (
    <View accessibilityViewIsModal style={tw.style('absolute inset-0 bg-black/90')}>
      <SafeAreaViewWrapper style="flex-1">
        <ScrollView contentContainerStyle={tw.style('grow justify-center py-3')}>
          <Text style={tw.style('heading text-white text-center')}>Congratulations</Text>
          <Text style={tw.style('body1 text-white text-center mt-1 mb-6')}>
            You reached Level {currentLevelId},{'\n'}Checkout your new rewards now!
          </Text>
          <CentredStrip
            data={currentRewards}
            keyExtractor={keyOf}
            itemWidth={LARGE}
            gap={GAP}
            stayOf={stayOf}
            renderItem={renderReward}
          />
        </ScrollView>
        <View style={tw.style('border-t border-white px-4 py-2')}>
          <CloseButton onClick={close} />
        </View>
      </SafeAreaViewWrapper>
    </View>
  );
}

/** Of a picture, in points: beside the middle, and there. */
const SMALL = 104;
const SCALE = 2.12;
const LARGE = SMALL * SCALE;
const GAP = 16;

const stayOf = () => 3000;
/**
 * The index keeps keys distinct even where rewards lack a tracking id.
 */
const keyOf = (_: CurrentReward, index: number) => String(index);

const renderReward = (reward: CurrentReward, index: number, offset: Animated.Value) => (
  <>
    <Animated.View style={{ transform: pictureAt(index, offset) }}>
      <StyledImage
        url={reward.itemMeta?.iconUrl}
        resizeMode="contain"
        style={{ width: LARGE, height: LARGE }}
      />
    </Animated.View>
    <Text numberOfLines={1} style={tw.style('body1 text-white text-center mt-3')}>
      {reward.rewardName}
    </Text>
  </>
);

/** Drawn large, so that the one in the middle is sharp. Its neighbours lean towards it. */
function pictureAt(index: number, offset: Animated.Value) {
  // Places count in strip steps from the picture's own middle position. A step is 220.48 + 16 =
  // 236.48, so picture 2 stands in the middle at offset 472.96. Clamping holds the end values
  // further out.
  const along = (places: number[], outputRange: number[]) =>
    offset.interpolate({
      inputRange: places.map((place) => (index + place) * (LARGE + GAP)),
      outputRange,
      extrapolate: 'clamp',
    });
  // Half of what shrinking frees: (220.48 - 104) / 2 = 58.24. Shifted by this much, a neighbour
  // keeps only GAP between itself and the large picture.
  const lean = (LARGE - SMALL) / 2;
  // The shift comes before the scale, otherwise it would be scaled down too.
  return [
    { translateX: along([-2, -1, 0, 1, 2], [0, -lean, 0, lean, 0]) },
    { scale: along([-1, -0.5, 0, 0.5, 1], [1 / SCALE, 0.5, 1, 0.5, 1 / SCALE]) },
  ];
}
