import { checkAnswer } from '../../app/api/checkAnswer';
import { outcomeOf } from '../../app/api/outcome';
import { ScheduleLivestreamService } from '../service';
import { isRejected } from '../statuses';
import type { NewSchedule, ScheduleCreation } from '../types';

const MINUTE = 60_000;

/** By its minute: a server may round the start. A rejected schedule leaves its time free. */
async function isPlanned({ scheduleTs }: NewSchedule): Promise<boolean> {
  const { data } = await ScheduleLivestreamService.getScheduleLivestreams();
  const planned = data?.upcomingSchedules?.some(
    (other) =>
      Math.abs(other.scheduleTs - scheduleTs) < MINUTE && !isRejected(other.scheduleStatus),
  );
  return Boolean(planned);
}

/** Sends the schedules of one form. When an answer gets lost, trying again makes no second one. */
export function createAnnouncer() {
  let isAnswerLost = false;

  /** Fails when the schedule isn't there afterwards, or nobody can tell. */
  return async (schedule: NewSchedule, creation: ScheduleCreation): Promise<void> => {
    // It may have arrived since we last looked.
    if (isAnswerLost && (await isPlanned(schedule))) return;
    try {
      await checkAnswer(ScheduleLivestreamService.createLiveStreamSchedule(schedule, creation));
    } catch (error) {
      if (outcomeOf(error) === 'refused') throw error;
      isAnswerLost = true;
      const isThere = await isPlanned(schedule).catch(() => false);
      if (!isThere) throw error;
    }
  };
}
