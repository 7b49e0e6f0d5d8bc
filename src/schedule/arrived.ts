import { outcomeOf } from '../app/api/outcome';
import { ScheduleLivestreamService } from './service';
import type { ScheduleDetails } from './types';

/** A change whose answer got lost has failed only if the schedule doesn't show it. */
export async function arrived<Answer>(
  change: Promise<Answer>,
  scheduleId: string,
  isShown: (schedule: ScheduleDetails) => boolean,
): Promise<Answer | undefined> {
  try {
    return await change;
  } catch (error) {
    if (outcomeOf(error) === 'refused') throw error;
    const now = await ScheduleLivestreamService.getSchedule({ scheduleId }).catch(() => null);
    if (!now || !isShown(now)) throw error;
  }
}
