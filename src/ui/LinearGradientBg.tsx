/*
 * Gives `GradientBg` a straight gradient, from top to bottom or from left to right, with the last
 * colour at the very end.
 */
import { LinearGradient, type SvgProps } from 'react-native-svg';
import { GradientBg, type GradientBgProps } from './GradientBg';

interface LinearGradientBgProps extends GradientBgProps {
  /** From left to right instead of from top to bottom. */
  horizontal?: boolean;
  borderRadius?: number;
  svgProps?: SvgProps;
}

export function LinearGradientBg({ horizontal = false, ...props }: LinearGradientBgProps) {
  // The line starts at the top left corner, so moving one end coordinate is enough to turn it.
  const [x2, y2] = horizontal ? ['100%', '0%'] : ['0%', '100%'];
  return (
    <GradientBg
      {...props}
      lastOffset={1}
      renderGradient={(id, stops) => (
        <LinearGradient id={id} x1="0%" y1="0%" x2={x2} y2={y2}>
          {stops}
        </LinearGradient>
      )}
    />
  );
}
