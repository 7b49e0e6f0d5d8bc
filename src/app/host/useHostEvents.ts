import { createContext, useContext, useEffect } from 'react';
import { DeviceEventEmitter, NativeEventEmitter, NativeModules } from 'react-native';
import { isAndroid } from '../constants';
import { useLatest } from '../hooks/useLatest';
import { safeJsonParse } from '../json';
import { RoutesList } from '../router/paths';
import type { HostEventParams } from './hostEventParams';
import { type HostEvent, type HostEventName, RN_EVENT_LISTENER } from './hostEvents';

/** How the host knows the root view that a component is in. */
export const RootViewContext = createContext<{ tag?: number; launchPath?: string }>({});

function eventSource(launchPath?: string) {
  if (isAndroid) return DeviceEventEmitter;
  const { ReactNativeEventEmitter, ReactNativeEventEmitter2 } = NativeModules;
  // The explore page stays open under other root views, so the host speaks to it apart.
  const ownSource = launchPath === RoutesList.FULLSCREEN_LIVE_EXPLORER && ReactNativeEventEmitter2;
  const source = ownSource || ReactNativeEventEmitter;
  return source && new NativeEventEmitter(source);
}

/** Hears every event that the host sends to the caller's root view. */
export function useHostEventListener(listener: (event: HostEvent) => void) {
  const { tag, launchPath } = useContext(RootViewContext);
  const latest = useLatest(listener);

  useEffect(() => {
    const subscription = eventSource(launchPath)?.addListener(RN_EVENT_LISTENER, (raw: unknown) => {
      const event = safeJsonParse<HostEvent>(raw);
      if (!event) return;
      const { reactTag = -1 } = event;
      if (reactTag === -1 || reactTag === tag) latest.current(event);
    });
    return () => subscription?.remove();
  }, [launchPath, tag]);
}

export type HostEventHandlers = {
  [Name in HostEventName]?: (params: HostEventParams[Name], event: HostEvent) => void;
};

/** Handles some of the host's events and leaves the others to their own listeners. */
export function useHostEvents(handlers: HostEventHandlers) {
  useHostEventListener((event) => {
    const handle = handlers[event.eventAction] as
      | ((params: unknown, event: HostEvent) => void)
      | undefined;
    handle?.(event.eventParams, event);
  });
}
