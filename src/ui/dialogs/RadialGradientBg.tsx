import { RadialGradient } from 'react-native-svg';
import { GradientBg, type GradientBgProps } from '../GradientBg';

interface RadialGradientBgProps extends GradientBgProps {
  /** The radius; 1 is the size of the view. */
  r?: number;
  gradientTransform?: string;
}

/** Its colours run from the top left corner outwards, and the last one fills the outer half. */
export function RadialGradientBg({
  r = 1.2,
  gradientTransform = '',
  ...props
}: RadialGradientBgProps) {
  return (
    <GradientBg
      {...props}
      lastOffset={0.5}
      renderGradient={(id, stops) => (
        <RadialGradient
          id={id}
          cx={0}
          cy={0}
          fx={0}
          fy={0}
          r={r}
          gradientTransform={gradientTransform}
        >
          {stops}
        </RadialGradient>
      )}
    />
  );
}
