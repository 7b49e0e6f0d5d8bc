/*
 * Draws the picture of a user's level at a fixed size, or nothing when the level has no picture.
 */
import { StyledImage } from '../../../ui/StyledImage';
import type { StyleInput } from '../../../ui/tw';

interface UserLevelBadgeProps {
  badge?: { url?: string };
  style?: StyleInput;
}

export function UserLevelBadge({ badge, style }: UserLevelBadgeProps) {
  if (!badge?.url) return null;
  return <StyledImage url={badge.url} style={['w-[33px] h-4 ml-1 self-center', style]} />;
}
