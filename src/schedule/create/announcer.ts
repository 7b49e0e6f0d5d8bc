import { checkAnswer } from '../../app/api/checkAnswer';
import { mayHaveActed } from '../../app/api/outcome';
import { ScheduleLivestreamService } from '../service';
import { isRejected } from '../statuses';
import type { ScheduleCreation, ScheduleRecord } from '../types';
import { type EventEntries, scheduleRequest } from './eventForm';

const MINUTE = 60_000;

/** By its minute: a server may round the start. A rejected schedule leaves its time free. */
const isOf = ({ eventTime }: EventEntries, { scheduleTs, scheduleStatus }: ScheduleRecord) =>
  Math.abs(scheduleTs - Number(eventTime)) < MINUTE && !isRejected(scheduleStatus);

/** Sends the schedule of one form. One that may have arrived isn't made again by another try. */
export function createAnnouncer() {
  /** Those without a clear answer. Each of them may have arrived since we last looked. */
  const inDoubt: EventEntries[] = [];

  async function findArrived(): Promise<EventEntries | undefined> {
    if (!inDoubt.length) return;
    const { data } = await ScheduleLivestreamService.getScheduleLivestreams();
    return inDoubt.find((sent) => data?.upcomingSchedules?.some((other) => isOf(sent, other)));
  }

  /**
   * Yields the entries that are scheduled afterwards: those of an earlier try, if that has arrived.
   * Fails when none are, or nobody can tell.
   */
  return async (
    entries: EventEntries,
    coverPic: string,
    creation: ScheduleCreation,
  ): Promise<EventEntries> => {
    const earlier = await findArrived();
    if (earlier) return earlier;
    try {
      const schedule = scheduleRequest(entries, coverPic);
      await checkAnswer(ScheduleLivestreamService.createLiveStreamSchedule(schedule, creation));
      return entries;
    } catch (error) {
      if (!mayHaveActed(error)) throw error;
      inDoubt.push(entries);
      const arrived = await findArrived().catch(() => undefined);
      if (!arrived) throw error;
      return arrived;
    }
  };
}
