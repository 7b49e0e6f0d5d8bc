import { Animated, type ColorValue, TouchableOpacity } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useBackHandler } from '../../app/router/useBackHandler';
import { tw } from '../../ui/tw';

interface BackButtonProps {
  /** Of the white arrow. The less there is of it, the more there is of a black one. */
  opacity?: Animated.WithAnimatedValue<number>;
}

/** Leads out of the screen. The hardware back button is up to the caller. */
export function BackButton({ opacity = 1 }: BackButtonProps) {
  const { closeOrBack } = useBackHandler({ registerBackHandler: false });
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel="Back"
      activeOpacity={0.6}
      onPress={() => closeOrBack()}
    >
      <Arrow color="black" />
      <Animated.View style={[tw.style('absolute inset-0'), { opacity }]}>
        <Arrow color="white" />
      </Animated.View>
    </TouchableOpacity>
  );
}

const Arrow = ({ color }: { color: ColorValue }) => (
  <Svg width={48} height={48} fill="none">
    <Path
      d="M18 24H31M18 24L23 18M18 24L23 30"
      stroke={color}
      strokeWidth={1.7}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
