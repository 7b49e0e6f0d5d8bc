/** The channel on which the host speaks to every root view. */
export const RN_EVENT_LISTENER = 'RN_EVENT_LISTENER';

/** Emitted inside the module only, when a purchase or a payment from the wallet succeeded. */
export const PAYMENT_ACKNOWLEDGE_SUCCESS_EVENT = 'PAYMENT_ACKNOWLEDGE_SUCCESS_EVENT';

export const EVENTS = {
  DVE1: { eventNumber: 1, eventName: 'APP_ROOT_SCREEN_OPEN_SCREEN' },
  DVE2: { eventNumber: 2, eventName: 'APP_ROOT_SCREEN_CLOSE_SCREEN' },
  DEV3: { eventNumber: 3, eventName: 'USER_LOGIN_SUCCESS' },
  DEV4: { eventNumber: 4, eventName: 'SCHEDULE_TEASER_STATUS' },
  DEV5: { eventNumber: 5, eventName: 'UPDATE_BATTLE_DATA' },
  DEV6: { eventNumber: 6, eventName: 'UPDATE_EXPLORE_LIST_ON_FEED_CLOSE' },
  DEV7: { eventNumber: 7, eventName: 'REFRESH_LIVE_EXPLORE' },
  DEV8: { eventNumber: 8, eventName: 'LIVE_VIDEO_PLAYER_WATCH_COMPLETED' },
  DEV9: { eventNumber: 9, eventName: 'COHOST_GIFTING_DATA' },
  DEV10: { eventNumber: 10, eventName: 'rnJourneyStateChanged' },
  DEV11: { eventNumber: 11, eventName: 'MINI_PROFILE' },
  DEV12: { eventNumber: 12, eventName: 'UPDATE_SANDBOX_ID' },
  DEV13: { eventNumber: 13, eventName: 'USER_LEVEL_INFO' },
  DEV14: { eventNumber: 14, eventName: 'CREATOR_LEVEL_INFO' },
  DEV15: { eventNumber: 15, eventName: 'UPDATE_LIVE_GOAL_PROGRESS' },
  DEV16: { eventNumber: 16, eventName: 'UPDATE_PARTICIPANTS_STATE' },
} as const;

export type HostEventName = (typeof EVENTS)[keyof typeof EVENTS]['eventName'];

export interface HostEvent {
  /** The root view that the event is for; absent or -1 means every one. */
  reactTag?: number;
  eventAction: HostEventName;
  eventParams?: unknown;
}

export function getEventNameByIdentifier(identifier: keyof typeof EVENTS): HostEventName {
  return EVENTS[identifier].eventName;
}
