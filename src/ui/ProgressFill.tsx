/*
 * Draws the filled part of a bar as an SVG rectangle with a gradient, inside a box of the same
 * size that clips it. The caller owns `growth` and animates it: at 0 the drawing lies a full width
 * to the left, out of sight, and at 1 it fills the box.
 */
import { Animated, View } from 'react-native';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';
import { tw } from './tw';
import { useGradientId } from './useGradientId';

export interface GradientEnd {
  /**
   * An empty text falls back to `DEFAULT_COLOR` like a missing one, while an `alpha` of 0 is kept.
   */
  code?: string;
  /** Opacity from 0 to 1. */
  alpha?: number;
}

export const DEFAULT_COLOR = '#FDF8DB';

interface ProgressFillProps {
  /**
   * Of the filled part, not of the whole track.
   */
  width: number;
  height: number;
  percentage: number;
  startColor?: GradientEnd;
  endColor?: GradientEnd;
  /** From 0 to 1. */
  growth: Animated.Value;
}

/** The coloured part of a progress bar. */
export function ProgressFill({
  width,
  height,
  percentage,
  startColor,
  endColor,
  growth,
}: ProgressFillProps) {
  // The rectangle finds its gradient by this id, so bars on one screen need different ones.
  const id = useGradientId();
  // It slides into view, because the platform can't animate a width by itself.
  const translateX = growth.interpolate({ inputRange: [0, 1], outputRange: [-width, 0] });

  // The gradient is measured in the drawing's own units, not in shares of the rectangle: at 50
  // percent it ends at x = 84, whatever `width` is, and the end colour goes on from there.
  return (
    <View style={[tw.style('absolute top-[1px] rounded overflow-hidden'), { width, height }]}>
      <Animated.View style={{ transform: [{ translateX }] }}>
        <Svg width={width} height={height}>
          <Defs>
            <LinearGradient id={id} gradientUnits="userSpaceOnUse" x1={1} x2={1.68 * percentage}>
              <Stop
                offset={0}
                stopColor={startColor?.code || DEFAULT_COLOR}
                stopOpacity={startColor?.alpha ?? 1}
              />
              <Stop
                offset={1}
                stopColor={endColor?.code || DEFAULT_COLOR}
                stopOpacity={endColor?.alpha ?? 1}
              />
            </LinearGradient>
          </Defs>
          <Rect width={width} height={height} rx={4} fill={`url(#${id})`} />
        </Svg>
      </Animated.View>
    </View>
  );
}
