import { LinearGradientBg } from '../../ui/LinearGradientBg';
import { type StyleInput, tw } from '../../ui/tw';

/** What lies beneath ends softly, in the black of the page. */
export const FadeOut = ({ style }: { style: StyleInput }) => (
  <LinearGradientBg
    gradientBgColor={SHADE}
    gradientOpacity={SHADE_OPACITY}
    pointerEvents="none"
    style={tw.style('absolute inset-x-0', style)}
  />
);

const SHADE = ['black', 'black'];
const SHADE_OPACITY = [0, 1];
