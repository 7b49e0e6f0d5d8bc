/*
 * Draws a still image with two coloured discs behind it that grow and shrink together. One pulse
 * value from 0 to 1 drives both, and each disc maps it to its own range of scales, while colour
 * and image come from the table entry of the status.
 */
import { Animated, View } from 'react-native';
import { StyledImage } from '../StyledImage';
import { type StyleInput, tw } from '../tw';
import type { Status } from './Status';
import { AnimatedTransactionStatusMetaData } from './statusLook';
import { usePulse } from './usePulse';

interface AnimatedTransactionStatusProps {
  status: `${Status}`;
  /** In steps of 4 points. */
  size?: string;
  containerStyle?: StyleInput;
}

/** How far each disc grows. The box leaves room for it. */
const DISCS = [
  { scale: 1.56, opacity: 0.3 },
  { scale: 1.32, opacity: 0.6 },
];
/**
 * Must not be less than the largest scale in DISCS: a transform takes no space in the layout, so a
 * grown disc would reach beyond the box.
 */
const ROOM = 1.56;

/** A sign that pulses over the outcome of something that was waited for. */
export function AnimatedTransactionStatus({
  status,
  size = '15',
  containerStyle,
}: AnimatedTransactionStatusProps) {
  const pulse = usePulse();
  const { statusColor, statusImageUrl } = AnimatedTransactionStatusMetaData[status];
  // The default "15" gives discs of 60 points in a box of 93.6.
  const length = Number(size) * 4;

  return (
    <View
      style={tw.style('center-v', { width: length * ROOM, height: length * ROOM }, containerStyle)}
    >
      {DISCS.map(({ scale, opacity }) => (
        <Animated.View
          key={scale}
          style={[
            tw.style('absolute rounded-full', { width: length, height: length, opacity }),
            {
              backgroundColor: statusColor,
              transform: [
                { scale: pulse.interpolate({ inputRange: [0, 1], outputRange: [1, scale] }) },
              ],
            },
          ]}
        />
      ))}
      <StyledImage url={statusImageUrl} style={{ width: length, height: length }} />
    </View>
  );
}
