import type { ReactNode } from 'react';
import { View } from 'react-native';
import Svg, { Defs, RadialGradient, Rect, Stop } from 'react-native-svg';
import { LinearGradientBg } from '../../ui/LinearGradientBg';
import { type StyleInput, tw } from '../../ui/tw';
import { useGradientId } from '../../ui/useGradientId';

/**
 * Where the light falls from. Phones and browsers disagree about turning a gradient that is measured
 * by its box, so it is drawn in points of a card of this size, and stretched to the real one.
 */
const SHAPES = {
  wide: { width: 360, height: 270, turn: 'rotate(90 -120 200)' },
  tall: { width: 150, height: 230, turn: 'rotate(35 -300 30)' },
} as const;

interface CardGroundProps {
  shape: keyof typeof SHAPES;
  /** Of the light, of what it fades into, and of the sheen. */
  colors: readonly string[];
  style?: StyleInput;
  children: ReactNode;
}

/** The frame and the lit ground of a tournament's card. */
export function CardGround({ shape, colors, style, children }: CardGroundProps) {
  const [light, fading, sheen = 'transparent'] = colors;
  return (
    <LinearGradientBg
      gradientBgColor={['#ffffff', '#1ECAD4']}
      gradientOpacity={[0.55, 0.25]}
      style={tw.style('p-px rounded-2xl overflow-hidden', style)}
    >
      <View style={tw.style('flex-1 bg-black rounded-2xl overflow-hidden')}>
        <Light shape={shape} light={light} fading={fading} />
        <LinearGradientBg
          horizontal
          gradientBgColor={['#ffffff', sheen]}
          gradientOpacity={[0.2, 0.1]}
          style={tw.style('flex-1')}
        >
          {children}
        </LinearGradientBg>
      </View>
    </LinearGradientBg>
  );
}

interface LightProps {
  shape: CardGroundProps['shape'];
  light?: string;
  fading?: string;
}

function Light({ shape, light, fading }: LightProps) {
  const id = useGradientId();
  const { width, height, turn } = SHAPES[shape];
  return (
    <View pointerEvents="none" style={tw.style('absolute inset-0')}>
      <Svg width="100%" height="100%" viewBox={`0 0 ${width} ${height}`} preserveAspectRatio="none">
        <Defs>
          <RadialGradient
            id={id}
            gradientUnits="userSpaceOnUse"
            cx={0}
            cy={0}
            r={1.2 * width}
            gradientTransform={turn}
          >
            <Stop offset={0} stopColor={light} stopOpacity={0.75} />
            <Stop offset={0.5} stopColor={fading} stopOpacity={0.3} />
          </RadialGradient>
        </Defs>
        <Rect width={width} height={height} fill={`url(#${id})`} />
      </Svg>
    </View>
  );
}
