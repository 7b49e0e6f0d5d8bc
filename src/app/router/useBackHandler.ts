import { useEffect, useMemo } from 'react';
import { BackHandler } from 'react-native';
import type { LaunchRequest } from '../host/Launcher';
import { closeAndLaunch, closeRootView } from './closeRootView';
import { useRootView } from './useRootView';

export { BACK_DELAY } from './closeRootView';

export interface BackHandlerOptions {
  /** Takes the hardware back button while the caller is shown. */
  registerBackHandler?: boolean;
  /** Replaces the default on a hardware back press; false passes the press on. */
  onBackPressed?: () => boolean;
}

/** The ways to leave a screen. */
export function useBackHandler({
  registerBackHandler = true,
  onBackPressed,
}: BackHandlerOptions = {}) {
  const rootView = useRootView();

  const actions = useMemo(() => {
    const { history } = rootView;
    // A second quick press would close what the host shows under the module.
    const once = (leave: () => void) => {
      if (history.entries.length) leave();
    };
    const closeAction = (delay?: unknown) => once(() => closeRootView(rootView, delay));
    const backAction = () => history.goBack();
    const closeOrBack = (delay?: unknown) => {
      if (history.index > 0) backAction();
      else closeAction(delay);
      return true;
    };
    return {
      closeAction,
      backAction,
      /** Closes when there is no screen to go back to. */
      closeOrBack,
      /** Closes, and opens one of the host's own screens. */
      closeAndLaunch: (request: LaunchRequest) => once(() => closeAndLaunch(rootView, request)),
    };
  }, [rootView]);

  useEffect(() => {
    if (!registerBackHandler) return;
    const onPress = onBackPressed ?? (() => actions.closeOrBack());
    const subscription = BackHandler.addEventListener('hardwareBackPress', onPress);
    return () => subscription.remove();
  }, [registerBackHandler, onBackPressed, actions]);

  return actions;
}
