import { useOneAtATime } from './useOneAtATime';

/** Without an action, a press that has done its work already. */
export type Press = (action?: () => void) => void;

/**
 * One guard for the buttons of a whole screen. The second of two quick taps lands on whatever the
 * first has led to: the button of a question, the next row, or what a message has covered until then.
 */
export const usePress = (): Press =>
  useOneAtATime((action?: () => void) => {
    // Nobody waits for what it started.
    action?.();
  });
