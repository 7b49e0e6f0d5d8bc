import type { ReactNode } from 'react';
import { View } from 'react-native';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { tw } from '../../../ui/tw';
import { useGradientId } from '../../../ui/useGradientId';

interface PlateProps {
  /** As in the document: those of the filling from start to end, then those of the outline. */
  colors?: readonly string[];
  children?: ReactNode;
}

interface Shape {
  width: number;
  height: number;
  /** What each corner lacks. */
  cut: number;
  /** The filling's start is at the foot. */
  isFromFoot?: boolean;
  /** Two for the filling, and two more for an outline. */
  defaults: readonly string[];
}

/** A rectangle with cut corners, for content to stand on. */
function Plate({ width, height, cut, isFromFoot, defaults, colors, children }: Shape & PlateProps) {
  const id = useGradientId();
  const [start, end, outlineStart, outlineEnd] = defaults.map((color, i) => colors?.[i] || color);
  const [top, foot] = isFromFoot ? [end, start] : [start, end];
  // Half of the outline would lie outside.
  const edge = outlineStart ? 0.5 : 0;
  const [right, bottom] = [width - edge, height - edge];
  const path =
    `M${cut} ${edge}H${width - cut}L${right} ${cut}V${height - cut}L${width - cut} ${bottom}` +
    `H${cut}L${edge} ${height - cut}V${cut}Z`;
  return (
    <View style={tw.style('items-center', { width, height })}>
      <Svg width={width} height={height} style={tw.style('absolute')}>
        <Defs>
          <LinearGradient id={id} x2="0" y2="1">
            <Stop stopColor={top} />
            <Stop offset={1} stopColor={foot} />
          </LinearGradient>
          <LinearGradient id={`${id}outline`} x2="0" y2="1">
            <Stop stopColor={outlineStart} />
            <Stop offset={1} stopColor={outlineEnd} />
          </LinearGradient>
        </Defs>
        <Path
          d={path}
          fill={`url(#${id})`}
          stroke={outlineStart ? `url(#${id}outline)` : undefined}
        />
      </Svg>
      {children}
    </View>
  );
}

const CARD = ['#26073E', '#5208AB'];
const PANEL = ['#9146EB', '#310665'];
const RIBBON = ['#370178', '#9146EB', '#FAFAF5', '#6106CE'];

export const ResultBgLinearGradient = (props: PlateProps) => (
  <Plate width={280} height={320} cut={16} isFromFoot defaults={CARD} {...props} />
);
export const ResultBgBottomLinearGradient = (props: PlateProps) => (
  <Plate width={280} height={180} cut={16} defaults={PANEL} {...props} />
);
export const ResultHeadingLinearGradient = (props: PlateProps) => (
  <Plate width={142} height={28} cut={8} isFromFoot defaults={RIBBON} {...props} />
);
export const UserPositionLinearGradient = (props: PlateProps) => (
  <Plate width={36} height={24} cut={6} isFromFoot defaults={RIBBON} {...props} />
);
