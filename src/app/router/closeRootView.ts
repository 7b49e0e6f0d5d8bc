import { isAndroid } from '../constants';
import { Launcher } from '../host/Launcher';
import { baseComponentDataAtom, screenLoadAtom } from '../screenValues';
import type { RootView } from './useRootView';

/** How long the host may wait before it takes the root view away, in milliseconds. */
export enum BACK_DELAY {
  LONG = 1000,
  SHORT = 100,
  NONE = 0,
}

/** Leaves the module. It stays loaded and waits for the host to open the next screen. */
export function closeRootView({ store, history }: RootView, delay?: unknown) {
  history.clear();
  store.set(screenLoadAtom, false);
  store.set(baseComponentDataAtom, null);
  if (isAndroid) {
    Launcher.closeScreen();
  } else {
    // Buttons hand their press event over as the delay, so only the known delays count.
    setTimeout(
      () => Launcher.closeScreen(),
      typeof delay === 'number' && delay in BACK_DELAY ? delay : 0,
    );
  }
}
