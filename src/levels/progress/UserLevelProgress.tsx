import type { StyleInput } from '../../ui/tw';
import type { LevelProfile, ProgressBarTheme } from '../types';

interface UserLevelProgressProps {
  profile: LevelProfile;
  /** The card's frames, its caption, and the colour of the bar. */
  theme?: ProgressBarTheme;
  isCreatorLevel?: boolean;
  /** Creators see their own mints. */
  showMintsLevel?: boolean;
  /** The signed-in user's when absent. */
  profilePic?: string;
  style?: StyleInput;
}

/** Where a user stands within their level. */
export function UserLevelProgress(_: UserLevelProgressProps) {
  return null;
}
