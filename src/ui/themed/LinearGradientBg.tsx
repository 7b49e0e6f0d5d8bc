import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';
import Svg, { Defs, LinearGradient, Rect, Stop, type SvgProps } from 'react-native-svg';
import { tw } from '../tw';
import { useGradientId } from '../useGradientId';

interface LinearGradientBgProps extends ViewProps {
  /** Anything but a list of colours leaves the background clear. */
  gradientBgColor?: readonly string[] | string | null;
  /** One for each colour; 1 where it is missing. */
  gradientOpacity?: readonly number[];
  /** From left to right instead of from top to bottom. */
  horizontal?: boolean;
  borderRadius?: number;
  /** A drawing that takes the place of the gradient. */
  svg?: ReactNode;
  svgProps?: SvgProps;
}

export function LinearGradientBg({
  gradientBgColor,
  gradientOpacity,
  horizontal = false,
  borderRadius,
  svg,
  svgProps,
  children,
  ...props
}: LinearGradientBgProps) {
  const id = useGradientId();
  const colors = Array.isArray(gradientBgColor) ? gradientBgColor : ['transparent'];
  const last = colors.length - 1;

  return (
    <View {...props}>
      <View pointerEvents="none" style={tw.style('absolute inset-0')}>
        {svg || (
          <Svg width="100%" height="100%" {...svgProps}>
            <Defs>
              <LinearGradient
                id={id}
                x1="0%"
                y1="0%"
                x2={horizontal ? '100%' : '0%'}
                y2={horizontal ? '0%' : '100%'}
              >
                {colors.map((color, index) => (
                  <Stop
                    // biome-ignore lint/suspicious/noArrayIndexKey: a colour may stand here twice
                    key={index}
                    // Designs are made for this spacing: only the last colour reaches the end.
                    offset={index === last ? 1 : index / colors.length}
                    stopColor={color}
                    stopOpacity={gradientOpacity?.[index] ?? 1}
                  />
                ))}
              </LinearGradient>
            </Defs>
            <Rect width="100%" height="100%" rx={borderRadius} fill={`url(#${id})`} />
          </Svg>
        )}
      </View>
      {children}
    </View>
  );
}
