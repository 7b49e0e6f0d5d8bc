/*
 * Lays a black gradient, clear at the top and 85 percent opaque at the bottom, that lets touches
 * through to what lies beneath.
 */
import { LinearGradientBg } from '../../ui/LinearGradientBg';
import { type StyleInput, tw } from '../../ui/tw';

/** Darkens a card towards its lower edge. */
export const RewardCardSVG = ({ style }: { style?: StyleInput }) => (
  <LinearGradientBg
    gradientBgColor={SHADE}
    gradientOpacity={SHADE_OPACITY}
    pointerEvents="none"
    style={tw.style('w-full h-full', style)}
  />
);

const SHADE = ['black', 'black'];
const SHADE_OPACITY = [0, 0.85];
