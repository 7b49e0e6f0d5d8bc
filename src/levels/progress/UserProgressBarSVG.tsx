import { Animated, Text, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { tw } from '../../ui/tw';
import { useGrowth, useWhileGrowing } from '../../ui/useGrowth';
import type { LevelEntry } from '../types';
import { barFill, barOutline, SHORTEST } from './barFill';

/** So many points from its left end the outline is as high as the bar. */
const SLANT = 3;

interface UserProgressBarSVGProps {
  width?: number;
  height?: number;
  currentLevel?: LevelEntry;
  nextLevel?: LevelEntry;
  currentPoints: number;
  targetPoints: number;
  isCurrentLevelHighest?: boolean;
  progressBarColor: string;
}

/** The way from one level to the next, with both names on it. Draws nothing without a goal. */
export function UserProgressBarSVG({
  width = 195,
  height = 11,
  currentLevel,
  nextLevel,
  currentPoints,
  targetPoints,
  isCurrentLevelHighest = false,
  progressBarColor,
}: UserProgressBarSVGProps) {
  const growth = useGrowth();
  const fillAt = (grown?: number) => barFill(currentPoints, targetPoints, width, grown);
  const leftLabel = useWhileGrowing(growth, (grown) => fillAt(grown)?.leftLabel);
  const rightLabel = useWhileGrowing(growth, (grown) => fillAt(grown)?.rightLabel);
  const fill = fillAt();
  if (!fill) return null;

  const { length, percentage } = fill;
  // Its shortest form stands there from the start, and the rest slides out of it, because the platform
  // can't animate an outline by itself.
  const translateX = growth.interpolate({
    inputRange: [0, 1],
    outputRange: [SHORTEST - length, 0],
  });
  const label = 'overlineBold leading-[13px]';

  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityValue={{ min: 0, max: 100, now: percentage }}
      style={{ width, height }}
    >
      <Svg width={width} height={height}>
        <Path d={barOutline(width)} fill="#000000" />
        {length > 0 && <Path d={barOutline(SHORTEST)} fill={progressBarColor} />}
      </Svg>
      {length > 0 && (
        <View
          style={[
            tw.style('absolute overflow-hidden'),
            { left: SLANT, width: length - SLANT, height },
          ]}
        >
          <Animated.View style={{ left: -SLANT, transform: [{ translateX }] }}>
            <Svg width={length} height={height}>
              <Path d={barOutline(length)} fill={progressBarColor} />
            </Svg>
          </Animated.View>
        </View>
      )}
      <View style={tw.style('absolute inset-0 flex-row items-center justify-between pl-1 pr-2')}>
        <Text numberOfLines={1} style={tw.style(label, leftLabel)}>
          {!isCurrentLevelHighest && currentLevel?.name}
        </Text>
        <Text numberOfLines={1} style={tw.style(label, rightLabel)}>
          {(isCurrentLevelHighest ? currentLevel : nextLevel)?.name}
        </Text>
      </View>
    </View>
  );
}
