import { oneAtATime } from '../app/hooks/useOneAtATime';
import { createStore } from '../ui/lists/createStore';

/**
 * An action that runs one at a time, from whatever screen, and a hook that tells whether it does. The
 * guard outlives the screens, or who leaves and comes back could start a second one.
 */
export function onlyOne<Order>(action: (order: Order) => Promise<void>) {
  const useIsRunning = createStore<boolean>()(() => false);
  const run = oneAtATime(async (order: Order) => {
    useIsRunning.setState(true);
    try {
      await action(order);
    } finally {
      useIsRunning.setState(false);
    }
  });
  return [run, useIsRunning] as const;
}
