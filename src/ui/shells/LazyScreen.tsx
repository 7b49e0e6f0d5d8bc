import { type ComponentType, useEffect, useState } from 'react';
import { storesReady } from '../../app/storage/persistentStore';
import { WaitingView } from './WaitingView';

export type LoadScreen = () => Promise<ComponentType>;

const loaded = new Map<LoadScreen, ComponentType>();

/**
 * Shows a screen whose code runs when it is first opened. React's own `lazy` would do, if it didn't
 * hold a screen back for 300 milliseconds once the view before it has been drawn.
 */
export function LazyScreen({ load }: { load: LoadScreen }) {
  const [Screen, setScreen] = useState(() => loaded.get(load));

  useEffect(() => {
    if (loaded.has(load)) return;
    load()
      .then(async (screen) => {
        // Its files may have made stores, which must hold what the last run has left.
        await storesReady();
        loaded.set(load, screen);
        setScreen(() => screen);
      })
      .catch((error) =>
        // Thrown while drawing, it reaches the boundary around the screen.
        setScreen(() => {
          throw error;
        }),
      );
  }, [load]);

  return Screen ? <Screen /> : <WaitingView />;
}
