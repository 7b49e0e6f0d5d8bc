import { memo } from 'react';
import type { CardProps } from './LiveStreamCard';

/** Banners, one after the other. */
export const BannerCard = memo(function BannerCard(_: CardProps) {
  return null;
});
