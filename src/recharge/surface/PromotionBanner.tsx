/*
 * Draws a wallet banner as a pressable picture and hands its action to the banner hook when it is
 * tapped.
 */
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import { useBannerAction } from '../../wallet/banners/useBannerAction';
import type { WalletBanner } from '../../wallet/types';
import { dimensions } from '../dimensions';

interface PromotionBannerProps extends WalletBanner {
  /** Height by width. */
  ratio: number;
}

export function PromotionBanner({ url, actionType, action, ratio }: PromotionBannerProps) {
  const { onBannerPressed } = useBannerAction();
  // At a window width of 360 this is 328; a ratio of 6 / 41 then gives a height of 48.
  const width = dimensions.windowWidth - 32;
  return (
    <StyledImage
      url={url}
      accessibilityRole="button"
      style={tw.style('self-center mb-3 rounded-lg', { width, height: width * ratio })}
      onPress={() => onBannerPressed(actionType, action)}
    />
  );
}
