import { memo } from 'react';
import type { ExploreCard } from '../types';

export interface CardProps {
  data: ExploreCard;
  /** Its place in the category's list. */
  index: number;
}

/** One live stream that is on. */
export const LiveStreamCard = memo(function LiveStreamCard(_: CardProps) {
  return null;
});
