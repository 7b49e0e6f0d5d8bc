/*
 * Tracks which button was pressed, then has the store fetch the game again; useOneAtATime guards
 * against a double press.
 */
import { useOneAtATime } from '../../../app/hooks/useOneAtATime';
import { useShowing } from '../showing';
import { useGreedyGameTrackingEvent } from '../tracking';

/** Ends the demo and loads the live game. */
export function useLeaveDemo(action: 'startButtonDemo' | 'skipDemo') {
  const { store } = useShowing();
  const { trackUserAction } = useGreedyGameTrackingEvent();
  return useOneAtATime(() => {
    trackUserAction(action);
    store.getState().refetchState();
  });
}
