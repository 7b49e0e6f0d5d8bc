import { View } from 'react-native';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';
import { tw } from '../../../ui/tw';
import { useGradientId } from '../../../ui/useGradientId';
import type { PackDrawingProps } from './RechargePackBackgroundSVG';

interface HigherPackSVGProps extends PackDrawingProps {
  width: number;
  /** Where the colour begins to fade, and where nothing is left of it. */
  fade: [from: number, to: number];
}

/** A light from the left edge of a pack that stands out. The pack gives it its height and corners. */
function HigherPackSVG({ style, isFlashSale, width, fade: [x1, x2] }: HigherPackSVGProps) {
  const id = useGradientId();
  return (
    <View pointerEvents="none" style={tw.style('absolute left-0 top-0 bottom-0', { width }, style)}>
      <Svg width="100%" height="100%">
        <Defs>
          <LinearGradient id={id} gradientUnits="userSpaceOnUse" x1={x1} x2={x2} y1={0} y2={0}>
            <Stop offset={0} stopColor={saleColor(isFlashSale)} />
            <Stop offset={1} stopColor="#A51469" stopOpacity={0} />
          </LinearGradient>
        </Defs>
        <Rect width="100%" height="100%" fill={`url(#${id})`} />
      </Svg>
    </View>
  );
}

export const saleColor = (isFlashSale: boolean) => (isFlashSale ? '#9E0F2F' : '#562C88');

export const GridHigherPackSVG = (props: PackDrawingProps) => (
  <HigherPackSVG {...props} width={78} fade={[16.03, 63.85]} />
);

export const ListHigherPackSVG = (props: PackDrawingProps) => (
  <HigherPackSVG {...props} width={145} fade={[29.8, 118.59]} />
);
