import { useIsOpen } from '../../../app/hooks/useIsOpen';
import { openProfile } from '../../../app/links';

/** One for all rows: two profiles would open on top of each other. */
let waiting: ReturnType<typeof setTimeout> | undefined;

/** For whatever else a press opens: the profile would cover it. */
export const forgetProfile = () => clearTimeout(waiting);

/** Opens a user's profile once the taps have ended, unless the user has left by then. */
export function useProfilePress(userId: string | undefined, referrer: string, wait: number) {
  const isOpen = useIsOpen();
  return () => {
    forgetProfile();
    waiting = setTimeout(() => {
      if (isOpen.current) openProfile(userId, referrer);
    }, wait);
  };
}
