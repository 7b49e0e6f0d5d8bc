import { useCallback, useState } from 'react';
import { checkAnswer } from '../../app/api/checkAnswer';
import { outcomeOf, statusOf } from '../../app/api/outcome';
import { useLatest } from '../../app/hooks/useLatest';
import { Toast } from '../../app/host/Toast';
import { ScheduleLivestreamService } from '../service';
import { LiveStreamStatus } from '../statuses';

interface Outcome {
  /** Also told when the screen has closed meanwhile. */
  onDeleted: (scheduleId: string) => void;
  /** Besides the toast. */
  onFailure?: (error: unknown) => void;
}

/** Deletes schedules, each of them once however often it is asked. */
export function useDeleteSchedule(outcome: Outcome) {
  /** Those that are being deleted, or are gone. */
  const [deleting] = useState(() => new Set<string>());
  const [, drawAgain] = useState(0);
  const latest = useLatest(outcome);

  const deleteSchedule = useCallback(
    async (scheduleId: string) => {
      if (deleting.has(scheduleId)) return;
      deleting.add(scheduleId);
      drawAgain((count) => count + 1);
      try {
        await checkAnswer(ScheduleLivestreamService.deleteSchedule(scheduleId));
      } catch (error) {
        const gone = await isGone(scheduleId);
        if (!gone) {
          deleting.delete(scheduleId);
          drawAgain((count) => count + 1);
          const isKnown = gone === false || outcomeOf(error) === 'refused';
          if (isKnown) Toast.show('Schedule could not be deleted', Toast.SHORT);
          latest.current.onFailure?.(error);
          return;
        }
      }
      latest.current.onDeleted(scheduleId);
    },
    [deleting],
  );

  return { deleteSchedule, isDeleting: (scheduleId: string) => deleting.has(scheduleId) };
}

/**
 * The answer to a deletion may have got lost, or another phone may have been faster. Undefined when
 * nobody knows; whoever is offline has been told so by then.
 */
async function isGone(scheduleId: string): Promise<boolean | undefined> {
  try {
    const { data } = await ScheduleLivestreamService.getSchedule({ scheduleId });
    return data.livestreamInfo?.livestreamStatus === LiveStreamStatus.SCHEDULE_DELETED;
  } catch (error) {
    return statusOf(error) === 404 || undefined;
  }
}
