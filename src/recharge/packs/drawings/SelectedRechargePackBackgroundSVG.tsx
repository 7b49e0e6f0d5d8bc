import { LinearGradientBg } from '../../../ui/LinearGradientBg';
import { tw } from '../../../ui/tw';
import type { PackDrawingProps } from './RechargePackBackgroundSVG';

/** Lights up the picked pack. */
export const SelectedRechargePackBackgroundSVG = ({ style, isFlashSale }: PackDrawingProps) => (
  <LinearGradientBg
    gradientBgColor={isFlashSale ? ['#FF0F46', '#F13AB3'] : ['#2896FF', '#9146EB']}
    gradientOpacity={[0.5, 0.5]}
    borderRadius={8}
    pointerEvents="none"
    style={tw.style('absolute inset-0', style)}
  />
);
