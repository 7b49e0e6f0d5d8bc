/*
 * Draws the shared face under a label that props can't override.
 */
import { BannerFace, type BannerProps } from './BannerFace';

export const StaticBanner = (props: BannerProps) => (
  <BannerFace {...props} accessibilityLabel="recharge-static-banner" />
);
