import { useLayoutEffect } from 'react';
import type { ComponentData } from '../componentData';
import { useRootView } from '../router/useRootView';
import { useUserStore } from '../user/userStore';
import { loadScreen } from './openScreen';

/**
 * Opens the screen that the root view was started for. Draws nothing. It stands beside the route
 * switch, which starts anew with each user: by then the host may have opened another screen.
 */
export function FirstScreen({ data }: { data: ComponentData | null }) {
  const rootView = useRootView();
  useLayoutEffect(() => {
    if (data) loadScreen(rootView, data);
  }, [rootView, data]);

  const userId = useUserStore((state) => state.userData?.userId);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the next user hasn't been here before, and so can't have come back
  useLayoutEffect(() => {
    rootView.history.action = 'PUSH';
  }, [rootView, userId]);
  return null;
}
