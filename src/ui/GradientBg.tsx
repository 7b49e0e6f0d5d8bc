import type { ReactElement, ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';
import Svg, { Defs, Rect, Stop, type SvgProps } from 'react-native-svg';
import { tw } from './tw';
import { useGradientId } from './useGradientId';

export interface GradientBgProps extends ViewProps {
  /** Anything but a list of colours leaves the background clear. */
  gradientBgColor?: readonly string[] | string | null;
  /** One for each colour; 1 where it is missing. */
  gradientOpacity?: readonly number[];
  /** A drawing that takes the place of the gradient. */
  svg?: ReactNode;
}

interface Props extends GradientBgProps {
  /** Designs are made for this spacing: the last colour has a place of its own. */
  lastOffset: number;
  renderGradient: (id: string, stops: ReactElement[]) => ReactNode;
  borderRadius?: number;
  svgProps?: SvgProps;
}

/** Content over a gradient of either shape. */
export function GradientBg({
  gradientBgColor,
  gradientOpacity,
  svg,
  lastOffset,
  renderGradient,
  borderRadius,
  svgProps,
  children,
  ...props
}: Props) {
  const id = useGradientId();
  const colors = Array.isArray(gradientBgColor) ? gradientBgColor : ['transparent'];
  const stops = colors.map((color, index) => (
    <Stop
      // biome-ignore lint/suspicious/noArrayIndexKey: a colour may stand here twice
      key={index}
      offset={index === colors.length - 1 ? lastOffset : index / colors.length}
      stopColor={color}
      stopOpacity={gradientOpacity?.[index] ?? 1}
    />
  ));

  return (
    <View {...props}>
      <View pointerEvents="none" style={tw.style('absolute inset-0')}>
        {svg || (
          <Svg width="100%" height="100%" {...svgProps}>
            <Defs>{renderGradient(id, stops)}</Defs>
            <Rect width="100%" height="100%" rx={borderRadius} fill={`url(#${id})`} />
          </Svg>
        )}
      </View>
      {children}
    </View>
  );
}
