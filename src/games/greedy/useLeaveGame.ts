import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { useBackHandler } from '../../app/router/useBackHandler';

/** Leaves the game, and not with a second tap the page under it as well. */
export function useLeaveGame() {
  const { closeOrBack } = useBackHandler({ registerBackHandler: false });
  return useOneAtATime(() => closeOrBack());
}
