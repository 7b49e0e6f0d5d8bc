import { ScheduleLiveStatus } from '../../statuses';
import type { ScheduleRecord } from '../../types';

export interface Watcher {
  /** Whose live stream it is; everybody else watches. */
  isHost: boolean;
  isLive: boolean;
  scheduleStatus: ScheduleRecord['scheduleStatus'];
  /** How long before the start the host may begin, in milliseconds. */
  thresholdTimeToGoLiveForHost: number;
}

interface ShownTime {
  part: 'countdown' | 'live now' | 'live soon';
  canGoLive: boolean;
}

/** What is seen so many milliseconds before the start. At 0 the time is up. */
export function shownTime(timeLeft: number, watcher: Watcher): ShownTime {
  const { isHost, isLive, scheduleStatus, thresholdTimeToGoLiveForHost } = watcher;
  if (isHost) {
    const isReviewed = scheduleStatus !== ScheduleLiveStatus.UNDER_REVIEW;
    return { part: 'countdown', canGoLive: isReviewed && timeLeft <= thresholdTimeToGoLiveForHost };
  }
  if (isLive) return { part: 'live now', canGoLive: false };
  return { part: timeLeft > 0 ? 'countdown' : 'live soon', canGoLive: false };
}

/** As the boxes of the countdown show them. */
export function timeUnits(milliseconds: number) {
  const seconds = Math.floor(milliseconds / 1000);
  return {
    Days: Math.floor(seconds / 86_400),
    Hours: Math.floor(seconds / 3600) % 24,
    Mins: Math.floor(seconds / 60) % 60,
    Sec: seconds % 60,
  };
}
