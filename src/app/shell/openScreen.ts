import { Platform } from 'react-native';
import { selectedRechargeAtom } from '../../recharge/values';
import type { ComponentData } from '../componentData';
import { codepushLabel, config } from '../config';
import { ErrorHandler } from '../errors/ErrorHandler';
import type { ScreenRequest } from '../host/hostEventParams';
import { Toast } from '../host/Toast';
import { closeRootView } from '../router/closeRootView';
import { cleanPath } from '../router/referrer';
import type { RootView } from '../router/useRootView';
import {
  baseComponentDataAtom,
  battleDataAtom,
  cohostDataAtom,
  cohostStreamIdAtom,
  freeCheersAtom,
  liveGoalsProgressAtom,
  screenLoadAtom,
  selectedCohostAtom,
} from '../screenValues';
import { useUserStore } from '../user/userStore';
import { readScreenRequest } from './launchData';

/** Carries out the host's order to open a screen in a root view that already stands. */
export function openScreen(rootView: RootView, request: ScreenRequest) {
  const { path, search, referrer, routeState, componentData } = readScreenRequest(request);
  if (!path) {
    ErrorHandler.reportStringError(
      `wrong screen location. Pathname is empty. referer: ${referrer}`,
    );
    closeRootView(rootView);
    return;
  }
  // A pack of coins that was picked on an earlier visit isn't what this screen is to sell.
  rootView.store.set(selectedRechargeAtom, null);
  rootView.history.replace(cleanPath(path) + search, routeState);
  loadScreen(rootView, componentData);
}

/** Shows the screen of the current path. Without data of its own it gets what was there before. */
export function loadScreen({ store, history }: RootView, data: ComponentData | null) {
  if (data) {
    const { liveStreamData, battleData, opinionBattle } = data;
    store.set(baseComponentDataAtom, data);
    if (liveStreamData?.liveStreamId) enterStream(store, liveStreamData.liveStreamId);
    store.set(freeCheersAtom, liveStreamData?.freeCheersEnabled ?? false);
    // It may be an earlier goal's, and the data tell how far this one has come.
    store.set(liveGoalsProgressAtom, null);
    store.set(
      battleDataAtom,
      battleData ? { ...battleData, ...(opinionBattle && { opinionBattle }) } : null,
    );
  }
  // A screen that the host shows counts as opened, however its path came to be the current one.
  history.action = 'PUSH';
  history.openings += 1;
  history.opened = history.location;
  if (config.activeEnv === 'staging') showBuild();
  if (config.isDebug) console.log('setting component data', data);
  store.set(screenLoadAtom, true);
}

/** No gift may go to somebody who was chosen in another live stream. */
function enterStream(store: RootView['store'], liveStreamId: string) {
  const cohostStreamId = store.get(cohostStreamIdAtom);
  if (cohostStreamId && cohostStreamId !== liveStreamId) {
    store.set(cohostDataAtom, null);
    store.set(selectedCohostAtom, null);
  }
  store.set(cohostStreamIdAtom, liveStreamId);
}

/** Tells testers which script they are looking at. */
function showBuild() {
  const { codePushData } = useUserStore.getState();
  const maker = Platform.OS === 'android' ? Platform.constants.Manufacturer : 'apple';
  Toast.show(
    `Codepush version : ${codePushData?.label ?? codepushLabel}, Manufacturer : ${maker}, Remote Codepush version : ${codePushData?.remoteCPVersion}, Default Bundle: ${codePushData?.default}`,
    Toast.LONG,
  );
}
