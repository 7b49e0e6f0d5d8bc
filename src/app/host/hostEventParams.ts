import type { BattleData, ComponentData, LiveExploreData, OpinionBattle } from '../componentData';
import type { CohostData, LiveGoalsProgress, Participant } from '../screenValues';
import type { HostEventName } from './hostEvents';

/** The host's order to open a screen, at the start and later. */
export interface ScreenRequest {
  /** May carry a query text of its own. */
  pathName?: string;
  routeState?: unknown;
  /** Or its JSON text. */
  componentData?: ComponentData | string;
}

/** What became of an action in the mini profile. */
export interface MiniProfileEventData {
  memberId?: string;
  errorMessage?: string;
  /** The action was to follow the member. */
  followUser?: { isSuccess?: boolean };
}

interface LevelInfo {
  levelId?: number;
}

/** What comes with each host event. */
export interface HostEventParams extends Record<HostEventName, unknown> {
  APP_ROOT_SCREEN_OPEN_SCREEN: ScreenRequest | string;
  APP_ROOT_SCREEN_CLOSE_SCREEN: undefined;
  USER_LOGIN_SUCCESS: undefined;
  SCHEDULE_TEASER_STATUS: { scheduleId: string; status: string };
  UPDATE_BATTLE_DATA: { battleData?: BattleData; opinionBattle?: OpinionBattle };
  UPDATE_EXPLORE_LIST_ON_FEED_CLOSE: {
    referrer?: string;
    userLanguage?: string;
    exploreUniqueId?: string;
    liveSessionTimeSpent?: number;
    liveFeedTimeSpent?: number;
    noOfSwipes?: number;
    liveStreamList?: string[];
    extraParam?: LiveExploreData['extraParam'];
  };
  REFRESH_LIVE_EXPLORE: {
    userLanguage?: string;
    exploreUniqueId?: string;
    referrer?: string;
    liveSessionId?: string;
  };
  LIVE_VIDEO_PLAYER_WATCH_COMPLETED: { index: number };
  COHOST_GIFTING_DATA: CohostData;
  rnJourneyStateChanged: { rnJourneyState: string };
  MINI_PROFILE: { miniProfileEventData?: MiniProfileEventData };
  UPDATE_SANDBOX_ID: { token?: string };
  USER_LEVEL_INFO: { userLevel?: LevelInfo };
  CREATOR_LEVEL_INFO: { creatorLevel?: LevelInfo };
  UPDATE_LIVE_GOAL_PROGRESS: LiveGoalsProgress;
  UPDATE_PARTICIPANTS_STATE: { participants?: Participant[] };
}
