/*
 * Shows a viewer's daily streak and lets them pay to mend a broken one. No days are counted:
 * streakOf derives the whole answer from streakDesk, the viewer's purse and the note of who has
 * revived. The revival hands sell a callback that writes this note, and the next preview reads it,
 * so the streak stands at its old day again although the desk still says broken.
 */
import type { UserName } from '../host/users';
import { sell } from './coinPurchase';
import { type Endpoint, type EndpointRequest, refuse, serverState } from './endpoint';
import { purses } from './gifting';
import { picture } from './gifts';
import { senderOf } from './sender';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;

export const streakDesk = serverState(() => ({
  /** A day was missed. */
  isBroken: false,
  /** False: whatever the purse holds, it is too little for the revival. */
  hasCheers: true,
  /** Today's day is reached, and that is celebrated. */
  movesUp: false,
  isCompleted: false,
}));

/**
 * The title "All 21 days!" below is fixed text and has to change along with this.
 */
const LENGTH = 21;
const REVIVAL = { name: 'Streak revived', price: 99, icon: picture('fire') };

/** Who has paid for their streak to go on. */
const revived = serverState<Partial<Record<UserName, boolean>>>(() => ({}));

/**
 * True for 5, 10, 15, 20 and 21. The last day needs its own test, as it is no multiple of five.
 */
const hasReward = (day: number) => day % 5 === 0 || day === LENGTH;

/**
 * With today at 9, the days 1 to 8 are completed, 9 is pending until isTodayDone, and the rest are
 * upcoming. The daily track shows 7 to 11; at either end it is shorter, such as 1 to 3 on the
 * first day.
 */
function days(today: number, isTodayDone: boolean) {
  return Array.from({ length: LENGTH }, (_, place) => {
    const day = place + 1;
    const isToday = day === today;
    const isDone = day < today || (isToday && isTodayDone);
    return {
      track: day,
      streakNumber: day,
      status: isDone ? 'COMPLETED' : isToday ? 'PENDING' : 'UPCOMING',
      currentDay: isToday,
      hasRewards: hasReward(day),
      showInDailyTrack: Math.abs(day - today) <= 2,
      badgeIconUrl: isDone || isToday ? picture(isDone ? 'fire' : 'streak-point') : undefined,
      title: String(day),
      subtitle: isToday ? 'Done' : `Day ${day}`,
      expiresAt: isToday ? Date.now() + 5 * HOUR : undefined,
      serverTime: Date.now(),
      rewards: hasReward(day) ? [{ meta: { thumb: picture('gift') } }] : [],
    };
  });
}

const reward = (day: number, rewardTitle: string, thing: string, isLocked: boolean) => ({
  rewardId: `streak-${day}`,
  rewardName: rewardTitle,
  rewardTitle: `Day ${day}`,
  rewardDescription: `${rewardTitle}, for ${day} days without a gap`,
  rewardStatus: isLocked ? 'LOCKED' : 'UNLOCKED',
  itemMeta: { iconUrl: picture(thing) },
  expiry: 7 * DAY,
});

/** Broken, it stands at its first day again. */
function streakOf(request: EndpointRequest) {
  const { handle } = senderOf(request);
  const { isBroken, movesUp, isCompleted, hasCheers } = streakDesk;
  // The note is kept per user, so one viewer's revival leaves the streak of the others broken.
  // setSwitches doesn't clear it: setting isBroken once more won't break a streak that was
  // revived.
  const isOut = isBroken && !revived[handle];
  // Completion wins over a break. The 9 belongs with "Revive your 8 days" below: eight days are
  // behind the viewer, and the ninth is running.
  const today = isCompleted ? LENGTH : isOut ? 1 : 9;
  const isTodayDone = movesUp || isCompleted;
  // A reward stays locked on its own day and opens on the next, so at day 9 just the first is
  // open. The crown can't follow that rule, since today never passes LENGTH, and asks isCompleted
  // instead.
  const rewards = [
    reward(5, 'Star bubble', 'star', today <= 5),
    reward(10, 'Double XP', 'rocket', today <= 10),
    reward(15, 'Rose frame', 'rose', today <= 15),
    reward(LENGTH, 'Crown frame', 'crown', !isCompleted),
  ];
  return {
    id: 'daily_livestream_timespent',
    title: isCompleted ? 'All 21 days!' : `Day ${today} of ${LENGTH}`,
    historicalMeta: days(today, isTodayDone),
    userStreakMeta: {
      ongoingTrack: today,
      status: isCompleted ? 'COMPLETED' : 'ONGOING',
      rewards: rewards.map(({ rewardStatus }) => ({ status: rewardStatus })),
    },
    uiConfig: {
      header: { label: 'Live streak' },
      title: isOut ? 'You missed a day' : `${today} days in a row`,
      subtitle: isOut
        ? 'Revive your streak, or begin anew today'
        : 'Watch lives for ten minutes today to go on',
      pendingStreaks: { subTitle: 'Ten minutes today keep your streak alive', color: '#FFCD0A' },
      pendingRewards: { subTitle: 'Your last reward is on its way', color: '#37E6FF' },
      completed: { subTitle: 'You have it all. See you tomorrow!', color: '#00FF87' },
      streakUpAnimation: movesUp,
    },
    streakReviveOption: isOut
      ? {
          show: true,
          title: 'Revive your 8 days',
          badgeIconUrl: picture('fire'),
          backgroundColor: '#5E1DB5',
          button: {
            title: String(REVIVAL.price),
            isCheersAvailable: hasCheers && purses[handle].DORUZ >= REVIVAL.price,
          },
        }
      : { show: false, title: 'Your streak is alive', backgroundUrl: picture('streak-bg') },
    rewards,
  };
}

function revive(request: EndpointRequest<{ meta?: { streakId?: string } }>) {
  const { handle } = senderOf(request);
  // Comes before the sale, so a request that names no streak costs nothing. Which streak it names
  // makes no difference.
  if (!request.body.meta?.streakId) refuse(400, { error: { message: 'Which streak?' } });
  // Whoever asks twice pays twice: the real server knows no orders either.
  return sell(request, REVIVAL, () => {
    revived[handle] = true;
    return {};
  });
}

const LIVE = '/livestream-service';
const preview = (request: EndpointRequest) => ({ data: { streaks: streakOf(request) } });

/**
 * Both versions of the preview give the same answer. The ids in the path aren't read: the token
 * decides whose streak it is.
 */
export const streaks: Endpoint[] = [
  ['GET', `${LIVE}/v1/public/livestreams/streaks/:streakId/users/:userId/preview`, preview],
  ['GET', `${LIVE}/v2/public/livestreams/streaks/:streakId/users/:userId/preview`, preview],
  ['PUT', '/livestream-gamification-service/v1/public/streak-revive/purchase', revive],
];
