import { AppState } from 'react-native';

export const isAppAway = () => ['inactive', 'background'].includes(AppState.currentState);

/** Hears each time that the user comes back from another app, or to an unlocked phone. */
export function onReturnToApp(listener: () => void): () => void {
  let last = AppState.currentState;
  const subscription = AppState.addEventListener('change', (state) => {
    const hasReturned = state === 'active' && last !== 'active';
    last = state;
    if (hasReturned) listener();
  });
  return () => subscription.remove();
}
