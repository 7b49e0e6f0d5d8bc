import { address } from '../../app/api/address';
import { facade } from '../../app/api/facade';
import { getUserId } from '../../app/user/identity';
import type { StreakAnswer } from './types';

/** For watching lives on one day after the other. */
export const DAILY_STREAK = 'daily_livestream_timespent';

// Neither page can be drawn from anything but a record.
const RECORD = { awaitsRecord: true };

const previewOf = (streakId: string) =>
  address`/public/livestreams/streaks/${streakId}/users/${getUserId()}/preview`;

export const StreakService = {
  getStreakPreviewData: (streakId: string) =>
    facade.get<StreakAnswer>(`/livestream-service/v1${previewOf(streakId)}`, RECORD),

  getStreamHistory: () =>
    facade.get<StreakAnswer>(`/livestream-service/v2${previewOf(DAILY_STREAK)}`, RECORD),

  /** Takes coins. When the answer gets lost, they may be gone all the same. */
  streakRevive: (data: { meta: { streakId?: string } }) =>
    facade.put('/livestream-gamification-service/v1/public/streak-revive/purchase', data, {
      isQuiet: true,
    }),
};
