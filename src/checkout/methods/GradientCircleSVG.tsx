/*
 * Draws a faint disc that fades out towards the upper left. Its centre is at 8.5 with a radius of
 * 40.5, so it reaches from -32 to 49, and the 49 wide view cuts off its left and top.
 */
import Svg, { Circle, Defs, LinearGradient, Stop, type SvgProps } from 'react-native-svg';
import { tw } from '../../ui/tw';
import { useGradientId } from '../../ui/useGradientId';

/** A part of a fading circle, for the corner of a card. */
export function GradientCircleSVG(props: SvgProps) {
  // The fill finds its gradient by this id.
  const id = useGradientId();
  return (
    <Svg width={49} height={49} viewBox="0 0 49 49" fill="none" {...props}>
      <Defs>
        <LinearGradient
          id={id}
          gradientUnits="userSpaceOnUse"
          x1={29.965}
          y1={45.76}
          x2={-7.211}
          y2={8.5}
        >
          <Stop stopColor={tw.color('disabled')} />
          <Stop offset={1} stopColor={tw.color('disabled')} stopOpacity={0} />
        </LinearGradient>
      </Defs>
      <Circle cx={8.5} cy={8.5} r={40.5} opacity={0.3} fill={`url(#${id})`} />
    </Svg>
  );
}
