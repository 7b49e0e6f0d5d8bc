import { isAndroid } from '../constants';
import { hostHas } from '../host/callHost';
import { Launcher, type LaunchRequest } from '../host/Launcher';
import { baseComponentDataAtom, screenLoadAtom } from '../screenValues';
import type { RootView } from './useRootView';

/** How long the host may wait before it takes the root view away, in milliseconds. */
export enum BACK_DELAY {
  LONG = 1000,
  SHORT = 100,
  NONE = 0,
}

/** The module stays loaded, and waits for the host to open the next screen. */
function leaveScreen({ store, history }: RootView) {
  history.clear();
  store.set(screenLoadAtom, false);
  store.set(baseComponentDataAtom, null);
}

/** Leaves the module. */
export function closeRootView(rootView: RootView, delay?: unknown) {
  leaveScreen(rootView);
  if (isAndroid) {
    Launcher.closeScreen();
    return;
  }
  const { history } = rootView;
  const { openings } = history;
  setTimeout(
    () => {
      // The host may have been faster, and would now take away what it has opened since.
      if (history.openings === openings) Launcher.closeScreen();
    },
    // Buttons hand their press event over as the delay, so only the known delays count.
    typeof delay === 'number' && delay in BACK_DELAY ? delay : 0,
  );
}

/** Leaves the module for one of the host's own screens. */
export function closeAndLaunch(rootView: RootView, request: LaunchRequest) {
  leaveScreen(rootView);
  // An iPhone has no back button: where the host can't do both at once, it must at least close.
  if (isAndroid || !hostHas('Launcher', 'closeAndLaunch')) {
    Launcher.closeScreen();
    Launcher.launch(request);
  } else {
    Launcher.closeAndLaunch(request);
  }
}
