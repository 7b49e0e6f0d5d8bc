/*
 * Gives a component the host's current view and renders it again when a reported change has
 * replaced that view.
 */
import { useSyncExternalStore } from 'react';
import { host } from '../host/host';

export function useHostView() {
  return useSyncExternalStore(host.listen, () => host.view);
}
