import { memo } from 'react';
import type { CardProps } from './LiveStreamCard';

/** Live streams that are announced, one after the other. */
export const ScheduleCard = memo(function ScheduleCard(_: CardProps) {
  return null;
});
