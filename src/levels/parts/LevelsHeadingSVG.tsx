import { LinearGradientBg } from '../../ui/LinearGradientBg';
import { type StyleInput, tw } from '../../ui/tw';

/** The dark behind a page's header. */
export const LevelsHeadingSVG = ({ style }: { style?: StyleInput }) => (
  <LinearGradientBg
    gradientBgColor={SHADE}
    gradientOpacity={SHADE_OPACITY}
    pointerEvents="none"
    style={tw.style('w-full h-full', style)}
  />
);

// Fades out in the lower half.
const SHADE = Array(4).fill('black');
const SHADE_OPACITY = [0.8, 0.8, 0.8, 0];
