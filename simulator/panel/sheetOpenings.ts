/*
 * Lists the sheets that open over a live room: mini profile, live goal and live streak. member and
 * liveGoalOpening lay their data over the live room's component data, roses supplies a goal with
 * sensible values, and streak sets the state of the streak server. Entries then add a phone, a
 * server setting or another place on top. Choosing a gift and the journey from the profile start
 * at home instead.
 */
import type { ComponentData, LiveGoal, MiniProfileData } from '../../src/app/componentData';
import type { BattleType } from '../../src/app/constants';
import { picture } from '../api/gifts';
import { inLiveRoom } from './hostScreens';
import type { Opening, Openings } from './opening';

/**
 * In milliseconds, as Date.now() counts.
 */
const MINUTE = 60_000;

/**
 * The first argument is merged into the defaults field by field, so member(onComment) still shows
 * g1. The second is spread over the finished opening, so a componentData in it would replace the
 * whole profile.
 */
const member = (miniProfileData: MiniProfileData, more?: Partial<Opening>): Opening => ({
  path: '/rn-mini-profile',
  componentData: {
    ...inLiveRoom,
    miniProfileData: {
      memberId: 'g1',
      source: 'comment',
      isCohostGiftingEnabled: false,
      isInAppUpdateAvailable: true,
      isLiveStreakEnabled: true,
      ...miniProfileData,
    },
  },
  ...more,
});

const onComment = { commentId: 'comment-1', commentType: 'TEXT', position: 3 };
const onGift = { commentId: 'comment-2', commentType: 'VIRTUAL_GIFT', position: 5 };

const supporters = '/livestream/live-goals/top-supporters?referrer=livestream';

/** The goal sheet as the live room opens it. */
export const liveGoalOpening = (liveGoalsData?: LiveGoal): Opening => ({
  path: supporters,
  componentData: {
    ...inLiveRoom,
    battleData: { secondaryBattleId: 'goal-1', secondaryBattleType: 'LIVE_GOALS' as BattleType },
    liveGoalsData,
  },
});

/**
 * The end is counted from the moment this module loads, not from when the sheet opens: 125
 * minutes, or 7,500,000 ms, later. On a page left open longer, the goal is already over. By
 * default 40 of 100 roses are given; 'Live goal, reached' sets 120 and an end of now.
 */
const roses = (more?: LiveGoal): LiveGoal => ({
  heading: 'Roses for my birthday',
  endBattleTs: Date.now() + 125 * MINUTE,
  target: 100,
  quantity: 40,
  giftId: 'rose',
  giftThumb: picture('rose'),
  giftName: 'Rose',
  giftCheers: 1,
  ...more,
});

const chooseGift = '/livestream/live-goals/select-gift?referrer=pre_go_live';
/**
 * Replaces the live room's data, since no live is running yet. One quantity is text and the others
 * are numbers, so the screen has to take both.
 */
const beforeLive: ComponentData = {
  referer: 'pre_go_live',
  slabQuantityConfig: { slab1: [5, 10, '50'], slab2: [3, 7] },
};

const journey = '/livestream/streaksV2?referrer=livestream';
/**
 * Gives a whole servers field, so settings that belong together go into one call, as with isBroken
 * and hasCheers.
 */
const streak = (streakDesk: object) => ({ servers: { streakDesk } });

/**
 * 'Live goal, none' calls liveGoalOpening without a goal: the battle data is still there, but
 * liveGoalsData is undefined.
 */
export const sheetOpenings: Openings = {
  'Mini profile': member(onComment),
  'Mini profile, streamer': member(
    { ...onComment, isCohostGiftingEnabled: true },
    { phone: { user: 'ravi' } },
  ),
  'Mini profile, gift comment': member(onGift),
  'Mini profile, theme': member(onGift, { servers: { memberDesk: { hasTheme: true } } }),
  'Mini profile, entry effect': member({ memberId: 'g4', storeItemId: 'golden-gate' }),
  'Mini profile, oneself': member({ memberId: '1001' }),
  'Mini profile, iPhone': member(onComment, { phone: { platform: 'ios' } }),
  'Mini profile, landscape': member(onComment, { isLandscape: true }),

  'Live goal': liveGoalOpening(roses()),
  'Live goal, streamer': { ...liveGoalOpening(roses()), phone: { user: 'ravi' } },
  'Live goal, just begun': {
    ...liveGoalOpening(roses({ quantity: 0 })),
    servers: { liveGoal: { isNew: true } },
  },
  'Live goal, reached': liveGoalOpening(roses({ quantity: 120, endBattleTs: Date.now() })),
  'Live goal, none': liveGoalOpening(),
  'Live goal, iPhone': { ...liveGoalOpening(roses()), phone: { platform: 'ios' } },
  'Live goal, choose gift': {
    path: chooseGift,
    componentData: beforeLive,
    place: 'home',
    phone: { user: 'ravi' },
  },

  'Live streak': { path: '/live-streak-preview' },
  'Live streak, completed': { path: '/live-streak-preview', ...streak({ isCompleted: true }) },
  'Live streak journey': { path: journey },
  'Live streak journey, day reached': { path: journey, ...streak({ movesUp: true }) },
  'Live streak journey, broken': { path: journey, ...streak({ isBroken: true }) },
  'Live streak journey, broken, no coins': {
    path: journey,
    ...streak({ isBroken: true, hasCheers: false }),
  },
  'Live streak journey, profile': {
    path: '/livestream/streaksV2?referrer=profile-section',
    place: 'home',
    componentData: { referer: 'profile' },
  },
  'Live streak journey, iPhone': { path: journey, phone: { platform: 'ios' } },
};
