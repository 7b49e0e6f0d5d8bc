import { useLayoutEffect } from 'react';
import { selectedRechargeAtom } from '../../recharge/values';
import type { ComponentData } from '../componentData';
import { useRootView } from '../router/useRootView';
import { useUserStore } from '../user/userStore';
import { loadScreen } from './openScreen';

/**
 * Opens the screen that the root view was started for, and later leads the next user back to what
 * the host has opened since. Draws nothing. It stands beside the route switch, which starts anew with
 * each user.
 */
export function FirstScreen({ data }: { data: ComponentData | null }) {
  const rootView = useRootView();
  useLayoutEffect(() => {
    if (data) loadScreen(rootView, data);
  }, [rootView, data]);

  // Not an effect of the new user: by then their screens would have read what is told here.
  useLayoutEffect(
    () =>
      useUserStore.subscribe(({ userData }, { userData: before }) => {
        const isSameUser = userData?.userId === before?.userId;
        // Another language has the screens drawn anew as well, and a paid cash-out would be offered again.
        if (isSameUser && userData?.userLanguage === before?.userLanguage) return;
        const { history, store } = rootView;
        // The next user hasn't been here before, and so can't have come back.
        history.action = 'PUSH';
        if (!before?.isLoggedIn) return;
        // Where the last one had gone on to, the route states hold their photo, account or contract.
        history.startAgain();
        // And they may have picked a pack that only they have won.
        store.set(selectedRechargeAtom, null);
      }),
    [rootView],
  );
  return null;
}
