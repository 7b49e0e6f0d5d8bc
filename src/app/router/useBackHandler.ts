import { useEffect, useMemo } from 'react';
import { BackHandler } from 'react-native';
import { closeRootView } from './closeRootView';
import { useRootView } from './useRootView';

export { BACK_DELAY } from './closeRootView';

export interface BackHandlerOptions {
  /** Takes the hardware back button while the caller is shown. */
  registerBackHandler?: boolean;
  /** Replaces the default on a hardware back press; false passes the press on. */
  onBackPressed?: () => boolean;
}

/** The two ways to leave a screen, and the choice between them. */
export function useBackHandler({
  registerBackHandler = true,
  onBackPressed,
}: BackHandlerOptions = {}) {
  const rootView = useRootView();

  const actions = useMemo(() => {
    const { history } = rootView;
    const closeAction = (delay?: unknown) => closeRootView(rootView, delay);
    const backAction = () => history.goBack();
    const closeOrBack = (delay?: unknown) => {
      if (history.index > 0) backAction();
      else closeAction(delay);
      return true;
    };
    return { closeAction, backAction, closeOrBack };
  }, [rootView]);

  useEffect(() => {
    if (!registerBackHandler) return;
    const onPress = onBackPressed ?? (() => actions.closeOrBack());
    const subscription = BackHandler.addEventListener('hardwareBackPress', onPress);
    return () => subscription.remove();
  }, [registerBackHandler, onBackPressed, actions]);

  return actions;
}
