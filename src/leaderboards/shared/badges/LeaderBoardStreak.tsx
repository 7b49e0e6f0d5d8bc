import { useUserStore } from '../../../app/user/userStore';
import { StyledImage } from '../../../ui/StyledImage';
import type { StyleInput } from '../../../ui/tw';

interface LeaderBoardStreakProps {
  streaks?: { iconUrl?: string };
  style?: StyleInput;
}

/** Marks who watches every day, where the host app counts the days. */
export function LeaderBoardStreak({ streaks, style }: LeaderBoardStreakProps) {
  const areDaysCounted = useUserStore((state) => state.liveSteakConfig.timespent_enabled);
  if (!areDaysCounted || !streaks?.iconUrl) return null;
  return <StyledImage url={streaks.iconUrl} style={['w-5 h-5 ml-1 self-center', style]} />;
}
