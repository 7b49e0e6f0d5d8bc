/*
 * Maps each event name of the host to a handler that writes to the atoms of the root view, to the
 * user store or back to the host. handleHostEvent looks the name up, runs the handler and reports
 * unknown names and errors thrown on the way, so that these don't reach the caller. Opening a
 * screen is left to openScreen, and a login to bootstrap.
 */
import { countCoins } from '../../gifting/data/countCoins';
import { selectedRechargeAtom } from '../../recharge/values';
import { config } from '../config';
import { isAndroid } from '../constants';
import { ErrorHandler } from '../errors/ErrorHandler';
import type { HostEventParams, ScreenRequest } from '../host/hostEventParams';
import type { HostEvent, HostEventName } from '../host/hostEvents';
import { LivestreamModule } from '../host/LivestreamModule';
import { safeJsonParse } from '../json';
import type { RootView } from '../router/useRootView';
import {
  baseComponentDataAtom,
  battleDataAtom,
  cohostDataAtom,
  cohostStreamIdAtom,
  hostParticipantsAtom,
  liveGoalsProgressAtom,
  screenLoadAtom,
  selectedCohostAtom,
  userLevelIdAtom,
} from '../screenValues';
import { useUserStore } from '../user/userStore';
import { bootstrap } from './bootstrap';
import { openScreen } from './openScreen';

type Handler<Params> = (params: Params, rootView: RootView) => void;

/** The screen that the event is for listens itself. */
const leaveToScreen = () => {};

/**
 * The type demands an entry for every HostEventName, so a new event doesn't compile until somebody
 * decides here what becomes of it.
 */
const handlers: { [Name in HostEventName]: Handler<HostEventParams[Name]> } = {
  APP_ROOT_SCREEN_OPEN_SCREEN(params, rootView) {
    const request = safeJsonParse<ScreenRequest>(params);
    if (!request) throw new Error('The event names no screen');
    openScreen(rootView, request);
  },

  // The gifting choice and its stream id stay. openScreen compares that id with the next stream,
  // and keeps the choice if the same stream opens again.
  APP_ROOT_SCREEN_CLOSE_SCREEN(_, { store }) {
    store.set(screenLoadAtom, false);
    store.set(baseComponentDataAtom, null);
    store.set(selectedRechargeAtom, null);
  },

  async USER_LOGIN_SUCCESS() {
    // First the user: the balance is asked for in their name.
    await bootstrap();
    await countCoins();
  },

  // With opinionBattle alone the stored battle is an object with just that field; with neither, it
  // is null.
  UPDATE_BATTLE_DATA({ battleData, opinionBattle }, { store }) {
    store.set(
      battleDataAtom,
      opinionBattle ? { ...battleData, opinionBattle } : (battleData ?? null),
    );
    // Asks for battleData only, so an opinion battle by itself comes here too.
    if (isAndroid && !battleData) {
      store.set(baseComponentDataAtom, (data) => ({
        ...data,
        shouldRemoveExtraTapableArea: false,
      }));
      LivestreamModule.onRNFullScreenToggle(true);
    }
  },

  COHOST_GIFTING_DATA(cohosts, { store }) {
    store.set(cohostDataAtom, cohosts);
    store.set(selectedCohostAtom, cohosts.selectedParticipant ?? '');
    // Remembers in which stream the choice was made. With no stream open this is null, and the
    // next stream that opens then keeps the choice.
    const { liveStreamData } = store.get(baseComponentDataAtom) ?? {};
    store.set(cohostStreamIdAtom, liveStreamData?.liveStreamId ?? null);
  },

  UPDATE_SANDBOX_ID({ token }) {
    // Outside staging the event changes nothing. In staging a missing token clears the earlier
    // one.
    if (config.activeEnv === 'staging') useUserStore.getState().setSandboxHeader(token ?? '');
  },

  USER_LEVEL_INFO({ userLevel }, { store }) {
    store.set(userLevelIdAtom, userLevel?.levelId ?? 0);
  },

  UPDATE_LIVE_GOAL_PROGRESS({ target, quantity }, { store }) {
    store.set(liveGoalsProgressAtom, { target, quantity });
  },

  UPDATE_PARTICIPANTS_STATE({ participants }, { store }) {
    store.set(hostParticipantsAtom, participants ?? null);
  },

  SCHEDULE_TEASER_STATUS: leaveToScreen,
  UPDATE_EXPLORE_LIST_ON_FEED_CLOSE: leaveToScreen,
  REFRESH_LIVE_EXPLORE: leaveToScreen,
  LIVE_VIDEO_PLAYER_WATCH_COMPLETED: leaveToScreen,
  rnJourneyStateChanged: leaveToScreen,
  CREATOR_LEVEL_INFO: leaveToScreen,
  MINI_PROFILE: leaveToScreen,
};

/** Carries out what the host asks of a root view. */
export function handleHostEvent(event: HostEvent, rootView: RootView) {
  const { eventAction, eventParams } = event;
  // Own names only: a plain lookup of "toString" would find the inherited function and call it.
  if (!Object.hasOwn(handlers, eventAction)) {
    ErrorHandler.reportStringError(
      `Unknown Action dispatched from Native: ${JSON.stringify(event)}`,
      new Error('No Routes Event detected'),
    );
    return;
  }
  try {
    // TypeScript can't tie the looked-up name to the type of its parameters, so the cast gives up
    // that link.
    const handle = handlers[eventAction] as Handler<unknown>;
    handle(eventParams, rootView);
  } catch (error) {
    // All events but the battle update share the second wording. The event's JSON in the message
    // tells which one it was.
    const failure =
      eventAction === 'UPDATE_BATTLE_DATA'
        ? 'Error while updating the battle data screen'
        : 'Error while opening screen';
    ErrorHandler.reportStringError(`${failure} : ${JSON.stringify(event)} => ${error}`, error);
  }
}
