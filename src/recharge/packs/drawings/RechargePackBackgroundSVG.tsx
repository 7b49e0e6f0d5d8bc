/*
 * Draws a gradient that fills its parent and lets touches through. `PackDrawingProps` also serves
 * the light and the background of the picked pack.
 */
import { LinearGradientBg } from '../../../ui/LinearGradientBg';
import { type StyleInput, tw } from '../../../ui/tw';

export interface PackDrawingProps {
  style?: StyleInput;
  isFlashSale: boolean;
}

/** Lies under every pack. */
export const RechargePackBackgroundSVG = ({ style, isFlashSale }: PackDrawingProps) => (
  <LinearGradientBg
    gradientBgColor={[isFlashSale ? '#2F0D15' : '#181D25', '#120D1B']}
    borderRadius={8}
    pointerEvents="none"
    style={tw.style('absolute inset-0', style)}
  />
);
