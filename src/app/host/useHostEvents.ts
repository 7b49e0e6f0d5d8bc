import { createContext, useContext, useEffect } from 'react';
import { DeviceEventEmitter, NativeEventEmitter, NativeModules } from 'react-native';
import { isAndroid } from '../constants';
import { useLatest } from '../hooks/useLatest';
import { parseAsWritten, withoutEmptyFields } from '../json';
import { RoutesList } from '../router/paths';
import type { HostEventParams } from './hostEventParams';
import { type HostEvent, type HostEventName, RN_EVENT_LISTENER } from './hostEvents';

/** How the host knows the root view that a component is in. */
export const RootViewContext = createContext<{ tag?: number; launchPath?: string }>({});

export interface HostEventOptions {
  /**
   * Hears the events for other root views, too. An upload outlives the screen that began it, and
   * news of it bear the number of a root view that may be gone.
   */
  fromAnyRootView?: boolean;
  /** On iOS the host speaks to the explore page apart, since that stays open under other screens. */
  source?: 'explorer';
}

function eventSource(isExplorer: boolean) {
  if (isAndroid) return DeviceEventEmitter;
  const { ReactNativeEventEmitter, ReactNativeEventEmitter2 } = NativeModules;
  const source = (isExplorer && ReactNativeEventEmitter2) || ReactNativeEventEmitter;
  return source && new NativeEventEmitter(source);
}

/** Hears every event that the host sends to the caller's root view. */
export function useHostEventListener(
  listener: (event: HostEvent) => void,
  { fromAnyRootView = false, source }: HostEventOptions = {},
) {
  const { tag, launchPath } = useContext(RootViewContext);
  const isExplorer = source === 'explorer' || launchPath === RoutesList.FULLSCREEN_LIVE_EXPLORER;
  const latest = useLatest(listener);

  useEffect(() => {
    const subscription = eventSource(isExplorer)?.addListener(RN_EVENT_LISTENER, (raw: unknown) => {
      const event = parseAsWritten<HostEvent>(raw);
      if (!event) return;
      // Null is the number of no root view. Without one, all of them are meant.
      const { reactTag = -1, eventParams } = event;
      if (fromAnyRootView || reactTag === -1 || reactTag === tag) {
        latest.current({ ...event, eventParams: withoutEmptyFields(eventParams ?? {}) });
      }
    });
    return () => subscription?.remove();
  }, [isExplorer, fromAnyRootView, tag]);
}

export type HostEventHandlers = {
  [Name in HostEventName]?: (params: HostEventParams[Name], event: HostEvent) => void;
};

/** Handles some of the host's events and leaves the others to their own listeners. */
export function useHostEvents(handlers: HostEventHandlers, options?: HostEventOptions) {
  useHostEventListener((event) => {
    const handle = handlers[event.eventAction] as
      | ((params: unknown, event: HostEvent) => void)
      | undefined;
    handle?.(event.eventParams, event);
  }, options);
}
