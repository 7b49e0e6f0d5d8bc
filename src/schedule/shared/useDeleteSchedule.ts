import { useState } from 'react';
import { statusOf } from '../../app/api/outcome';
import { useLatest } from '../../app/hooks/useLatest';
import { Toast } from '../../app/host/Toast';
import { ScheduleLivestreamService } from '../service';

interface Outcome {
  onDeleted: (scheduleId: string) => void;
  /** Besides the toast. */
  onFailure?: (error: unknown) => void;
}

/** Deletes schedules, each of them once however often it is asked. */
export function useDeleteSchedule(outcome: Outcome) {
  /** Those whose deletion runs. */
  const [deleting] = useState(() => new Set<string>());
  const [, drawAgain] = useState(0);
  const latest = useLatest(outcome);
  const mark = () => drawAgain((count) => count + 1);

  async function deleteSchedule(scheduleId: string) {
    if (deleting.has(scheduleId)) return;
    deleting.add(scheduleId);
    mark();
    try {
      await ScheduleLivestreamService.deleteSchedule(scheduleId);
      latest.current.onDeleted(scheduleId);
    } catch (error) {
      if (await isGone(scheduleId)) return latest.current.onDeleted(scheduleId);
      Toast.show('Schedule could not be deleted', Toast.SHORT);
      latest.current.onFailure?.(error);
    } finally {
      deleting.delete(scheduleId);
      mark();
    }
  }

  return { deleteSchedule, isDeleting: (scheduleId: string) => deleting.has(scheduleId) };
}

/** An answer may have got lost, or another phone may have been faster. */
async function isGone(scheduleId: string): Promise<boolean> {
  try {
    await ScheduleLivestreamService.getSchedule({ scheduleId });
    return false;
  } catch (error) {
    return statusOf(error) === 404;
  }
}
