import type { HostEventParams } from '../../src/app/host/hostEventParams';
import { inLiveRoom } from './hostScreens';
import { inBattle } from './leaderboardOpenings';

/** What a host may tell the module, with an example of each. */
export const eventSamples: HostEventParams = {
  APP_ROOT_SCREEN_OPEN_SCREEN: {
    pathName: '/virtual-gifting/reward',
    routeState: { freeCheersAmount: 50 },
    componentData: inLiveRoom,
  },
  APP_ROOT_SCREEN_CLOSE_SCREEN: undefined,
  USER_LOGIN_SUCCESS: undefined,
  SCHEDULE_TEASER_STATUS: { scheduleId: 'schedule-soon', status: 'InProgress' },
  UPDATE_BATTLE_DATA: { battleData: inBattle('CREATOR_BATTLE', 'battle-2').battleData },
  UPDATE_EXPLORE_LIST_ON_FEED_CLOSE: {
    referrer: 'live_feed',
    userLanguage: 'English',
    exploreUniqueId: 'simulated-explore',
    liveSessionTimeSpent: 90,
    liveFeedTimeSpent: 70,
    noOfSwipes: 6,
    liveStreamList: [],
  },
  REFRESH_LIVE_EXPLORE: {
    userLanguage: 'English',
    exploreUniqueId: 'simulated-explore',
    referrer: 'live_feed',
    liveSessionId: 'session-2',
  },
  LIVE_VIDEO_PLAYER_WATCH_COMPLETED: { index: 0 },
  COHOST_GIFTING_DATA: {
    cohostGiftingEnabled: true,
    selectedParticipant: 'g1',
    participants: [{ memberId: '1002' }, { memberId: 'g1' }],
  },
  rnJourneyStateChanged: { rnJourneyState: 'resume' },
  MINI_PROFILE: { miniProfileEventData: { memberId: 'g1', followUser: { isSuccess: true } } },
  UPDATE_SANDBOX_ID: { token: 'sandbox-1' },
  USER_LEVEL_INFO: { userLevel: { levelId: 5 } },
  CREATOR_LEVEL_INFO: { creatorLevel: { levelId: 4 } },
  UPDATE_LIVE_GOAL_PROGRESS: { target: 100, quantity: 40 },
  UPDATE_PARTICIPANTS_STATE: { participants: [{ memberId: 'g1', isVideoMute: true }] },
};
