/*
 * Draws one day of the journey: its island with the number and, from day 2 on, the path. The
 * look's names pick the pictures from "lighthouse". The look arrives as separate props, so the
 * memo compares its values and skips the render while they stay the same.
 */
import { memo } from 'react';
import { Text, View } from 'react-native';
import { StyledImage } from '../../../ui/StyledImage';
import { tw } from '../../../ui/tw';
import type { DayLook } from './dayLook';
import { lighthouse } from './lighthouse';

interface IslandProps extends DayLook {
  number: number;
  isLeft: boolean;
  height: number;
}

/** A day, and the path that leads down to the one before. */
export const Island = memo(function Island({
  number,
  isLeft,
  height,
  island,
  path,
  isHighest,
}: IslandProps) {
  // The pictures are placed absolutely, so "height" alone gives the day its room. The path comes
  // first and so lies beneath the island. The highest island rises by 5.6 while its label starts 6
  // lower, which leaves the label within 0.4 of its usual place.
  return (
    <View style={{ height }}>
      {number > 1 && (
        <StyledImage
          url={lighthouse[path]}
          resizeMode="contain"
          accessible={false}
          style={[
            'absolute left-[88px] w-36',
            isLeft ? 'top-11 h-30' : 'top-15 h-32',
            isLeft && { transform: [{ scaleX: -1 }] },
          ]}
        />
      )}
      <View
        style={tw.style(
          'absolute w-[100px] h-[100px]',
          isLeft ? 'left-10 -top-3' : 'right-10 top-1',
          isHighest && { transform: [{ translateY: -5.6 }] },
        )}
      >
        <StyledImage url={lighthouse[island]} accessible={false} style="w-full h-full" />
        <Text
          style={tw.style('absolute right-0 captionBold text-white', { top: isHighest ? 28 : 22 })}
        >
          Day {number}
        </Text>
      </View>
    </View>
  );
});
