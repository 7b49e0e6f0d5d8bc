import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';
import Svg, { Defs, RadialGradient, Rect, Stop } from 'react-native-svg';
import { tw } from '../tw';
import { useGradientId } from '../useGradientId';

interface RadialGradientBgProps extends ViewProps {
  /** From the top left corner outwards. Anything but a list of colours leaves the background clear. */
  gradientBgColor?: readonly string[] | string | null;
  /** One for each colour; 1 where it is missing. */
  gradientOpacity?: readonly number[];
  /** The radius; 1 is the size of the view. */
  r?: number;
  gradientTransform?: string;
  /** A drawing that takes the place of the gradient. */
  svg?: ReactNode;
}

export function RadialGradientBg({
  gradientBgColor,
  gradientOpacity,
  r = 1.2,
  gradientTransform = '',
  svg,
  children,
  ...props
}: RadialGradientBgProps) {
  const id = useGradientId();
  const colors = Array.isArray(gradientBgColor) ? gradientBgColor : ['transparent'];
  const last = colors.length - 1;

  return (
    <View {...props}>
      <View pointerEvents="none" style={tw.style('absolute inset-0')}>
        {svg || (
          <Svg width="100%" height="100%">
            <Defs>
              <RadialGradient
                id={id}
                cx={0}
                cy={0}
                fx={0}
                fy={0}
                r={r}
                gradientTransform={gradientTransform}
              >
                {colors.map((color, index) => (
                  <Stop
                    // biome-ignore lint/suspicious/noArrayIndexKey: a colour may stand here twice
                    key={index}
                    // Designs are made for this spacing: the last colour fills the outer half.
                    offset={index === last ? 0.5 : index / colors.length}
                    stopColor={color}
                    stopOpacity={gradientOpacity?.[index] ?? 1}
                  />
                ))}
              </RadialGradient>
            </Defs>
            <Rect width="100%" height="100%" fill={`url(#${id})`} />
          </Svg>
        )}
      </View>
      {children}
    </View>
  );
}
