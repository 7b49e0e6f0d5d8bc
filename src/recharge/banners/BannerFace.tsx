/*
 * Gives a banner its fixed, pressable frame: the background is stretched over the whole box, and
 * the children are laid on top of it.
 */
import type { ReactNode } from 'react';
import { TouchableOpacity } from 'react-native';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import type { RechargeBanner } from '../types';
import type { OnBannerPress } from './useBannerPress';

export interface BannerProps {
  banner: RechargeBanner;
  /**
   * Called with the whole banner, so one handler can serve many banners.
   */
  onBannerPress: OnBannerPress;
}

interface BannerFaceProps extends BannerProps {
  accessibilityLabel: string;
  /**
   * Drawn after the picture and therefore above it; what reaches past the rounded corners is cut
   * off.
   */
  children?: ReactNode;
}

/** The picture of a banner, and what stands on it. */
export const BannerFace = ({
  banner,
  onBannerPress,
  accessibilityLabel,
  children,
}: BannerFaceProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={accessibilityLabel}
    activeOpacity={0.8}
    onPress={() => onBannerPress(banner)}
    style={tw.style('between-h shrink w-[328px] h-20 rounded-lg overflow-hidden')}
  >
    <StyledImage url={banner.ui?.background} resizeMode="stretch" style="absolute inset-0" />
    {children}
  </TouchableOpacity>
);
