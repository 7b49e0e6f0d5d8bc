import { useEffect } from 'react';
import { useGameEvents } from '../useGameEvents';

type Action =
  | 'Enter Spinwheel'
  | 'Start Spinwheel'
  | 'Exit SpinWheel'
  | 'Exit Rewards Screen'
  | 'Open Spinwheel FAQ Section';

export function useSpinWheelEvents() {
  const send = useGameEvents();
  return (action: Action, roundId?: string) => send(727204368, { action, roundId });
}

/** Tells that the caller leaves the screen, with the place and the game that it came for. */
export function useExitEvent(action: Action, gameId?: string) {
  const send = useSpinWheelEvents();
  // biome-ignore lint/correctness/useExhaustiveDependencies: by the end the host's data may be gone
  useEffect(() => () => send(action, gameId), []);
}
