import { View } from 'react-native';
import { normalize } from './normalize';
import { DEFAULT_COLOR, type GradientEnd, ProgressFill } from './ProgressFill';
import { ProgressLabel, type ProgressLabelProps } from './ProgressLabel';
import { tw } from './tw';
import { useGrowth } from './useGrowth';

export interface SvgProgressBarProps extends Omit<ProgressLabelProps, 'percentage' | 'fillColor'> {
  /** Points on the 375-point screen that the bar is designed for. */
  width?: number;
  /** Points on every screen; takes the place of `width`. */
  absoluteWidth?: number;
  height?: number;
  currentPoints?: number;
  targetPoints?: number;
  taskBarGradient?: { startColor?: GradientEnd; endColor?: GradientEnd };
  /** Milliseconds until the bar first shows its progress. */
  progressAnimationDuration?: number;
}

const TRACK_HEIGHT = 12;

/** Draws nothing without a goal. */
export function SvgProgressBar({
  width = 224,
  absoluteWidth,
  height = 12,
  currentPoints,
  targetPoints,
  taskBarGradient: { startColor, endColor } = {},
  progressAnimationDuration,
  ...label
}: SvgProgressBarProps) {
  const growth = useGrowth(progressAnimationDuration);
  if (currentPoints == null || currentPoints < 0 || !targetPoints) return null;

  const ratio = Math.min(currentPoints / targetPoints, 1);
  // Nothing is ticked off a point before its goal.
  const percentage = ratio < 1 ? Math.min(Math.round(ratio * 100), 99) : 100;
  const barWidth = absoluteWidth ?? normalize(width);

  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityValue={{ min: 0, max: 100, now: percentage }}
      style={{ width: barWidth, height }}
    >
      <View
        style={[tw.style('rounded bg-[#212020]'), { height: Math.min(height, TRACK_HEIGHT) }]}
      />
      <ProgressFill
        width={Math.round(barWidth * ratio)}
        height={height - 2}
        percentage={percentage}
        startColor={startColor}
        endColor={endColor}
        growth={growth}
      />
      <ProgressLabel
        percentage={percentage}
        fillColor={endColor?.code || DEFAULT_COLOR}
        {...label}
      />
    </View>
  );
}
