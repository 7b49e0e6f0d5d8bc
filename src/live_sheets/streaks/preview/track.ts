import type { Streak, StreakDay } from '../types';

/** The track is a wave. These are points of its drawing. */
export const StreakPathWidth = 1100;
const STEP = 50;
const HEIGHTS = [70, 50, 30, 50] as const;

/** Where the days stand on the wave: in its valleys, on its crests and halfway between. */
export const StreakTrackPoints = Array.from({ length: 21 }, (_, place) => ({
  x: STEP * (place + 1),
  y: HEIGHTS[place % HEIGHTS.length] as number,
}));

const bends = Array.from({ length: 10 }, (_, bend) => `T${200 + 100 * bend} 50`);
export const StreakPath = `M0 50 Q50 90, 100 50 ${bends.join(' ')}`;

export interface TrackDay {
  x: number;
  y: number;
  day: StreakDay;
  isOngoing: boolean;
}

export function trackDays({ historicalMeta, userStreakMeta }: Streak): TrackDay[] {
  const ongoingTrack = userStreakMeta?.ongoingTrack ?? 0;
  return (historicalMeta ?? []).slice(0, StreakTrackPoints.length).map((day, place) => ({
    ...(StreakTrackPoints[place] as { x: number; y: number }),
    day,
    isOngoing: day.track === ongoingTrack,
  }));
}

/** What the viewer still has to do, if anything. */
export function statusLine({ uiConfig, userStreakMeta }: Streak) {
  const { status, rewards } = userStreakMeta ?? {};
  if (status !== 'COMPLETED') return uiConfig?.pendingStreaks;
  const hasLocked = rewards?.some((reward) => reward.status === 'LOCKED');
  return hasLocked ? uiConfig?.pendingRewards : uiConfig?.completed;
}
