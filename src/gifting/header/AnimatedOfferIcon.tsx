/*
 * Draws two layers of the same size: a seal that turns and, laid over it, a percent sign that
 * stands still. The sign is kept out of the animated view, or it would turn along with the seal.
 */
import { Animated, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import type { ColorToken } from '../../ui/theme';
import { type StyleInput, tw } from '../../ui/tw';
import { useTurning } from '../../ui/useTurning';

interface AnimatedOfferIconProps {
  containerStyle?: StyleInput;
  strokeColor?: ColorToken;
  bgColor?: ColorToken;
}

/**
 * The Svg elements have no viewBox, so the paths are drawn in these same units. Another size would
 * crop the drawing or leave room around it, not scale it.
 */
const SIZE = 16;
const TURN = 3000;

/**
 * The outline runs from 1.11 to 14.89 both ways, so its centre is at 8, the middle of 16, and it
 * turns without a wobble.
 */
const SEAL =
  'M7.22 1.11A1 1 0 0 1 8.78 1.11L9.8 2.39A1 1 0 0 0 10.7 2.76L12.32 2.57A1 1 0 0 1 13.43 3.68' +
  'L13.24 5.3A1 1 0 0 0 13.61 6.2L14.89 7.22A1 1 0 0 1 14.89 8.78L13.61 9.8A1 1 0 0 0 13.24 10.7' +
  'L13.43 12.32A1 1 0 0 1 12.32 13.43L10.7 13.24A1 1 0 0 0 9.8 13.61L8.78 14.89A1 1 0 0 1 7.22 14.89' +
  'L6.2 13.61A1 1 0 0 0 5.3 13.24L3.68 13.43A1 1 0 0 1 2.57 12.32L2.76 10.7A1 1 0 0 0 2.39 9.8' +
  'L1.11 8.78A1 1 0 0 1 1.11 7.22L2.39 6.2A1 1 0 0 0 2.76 5.3L2.57 3.68A1 1 0 0 1 3.68 2.57' +
  'L5.3 2.76A1 1 0 0 0 6.2 2.39Z';

/** A percent sign on a seal that never stops turning. */
export function AnimatedOfferIcon({
  containerStyle,
  strokeColor = 'white',
  bgColor = 'banner',
}: AnimatedOfferIconProps) {
  const rotate = useTurning(TURN);
  const sign = tw.color(strokeColor);
  return (
    <View style={tw.style({ width: SIZE, height: SIZE }, containerStyle)}>
      <Animated.View style={{ transform: [{ rotate }] }}>
        <Svg width={SIZE} height={SIZE}>
          <Path d={SEAL} fill={tw.color(bgColor)} />
        </Svg>
      </Animated.View>
      <Svg width={SIZE} height={SIZE} style={tw.style('absolute')}>
        <Path d="M5.891 4.697L11.291 10.097L10.091 11.297L4.691 5.897Z" fill={sign} />
        <Circle cx={5.896} cy={10.103} r={1.273} fill={sign} />
        <Circle cx={10.099} cy={5.904} r={1.273} fill={sign} />
      </Svg>
    </View>
  );
}
