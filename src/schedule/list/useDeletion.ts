import { useCallback, useState } from 'react';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { useIsOpen } from '../../app/hooks/useIsOpen';
import type { Press } from '../../app/hooks/usePress';
import { useDeleteSchedule } from '../shared/useDeleteSchedule';
import { isRejected } from '../statuses';
import { ScheduleLiveStreamTracking } from '../tracking';
import type { ScheduleRecord } from '../types';

interface DeletionOptions {
  press: Press;
  preLivestreamId: string | null;
  /** Asks for the list that is left. */
  reload: () => void;
}

/** How the user gets rid of schedules. */
export function useDeletion({ press, preLivestreamId, reload }: DeletionOptions) {
  /** Which schedule the user is asked about. */
  const [candidate, setCandidate] = useState<ScheduleRecord | null>(null);
  const [gone, setGone] = useState<string[]>([]);
  const isOpen = useIsOpen();
  // Nobody waits for a deletion: the user may go on and delete another schedule.
  const { deleteSchedule, isDeleting } = useDeleteSchedule({
    onDeleted(scheduleId) {
      if (!isOpen.current) return;
      setGone((ids) => [...ids, scheduleId]);
      reload();
    },
    onFailure: (error) => ErrorHandler.reportStringError('error in deleting schedule', error),
  });

  const track = useCallback(
    (action: 'Clicked' | 'Closed' | 'Deleted', { scheduleId, livestreamInfo }: ScheduleRecord) =>
      ScheduleLiveStreamTracking.liveStreamScheduleDelete({
        scheduleId,
        livestreamId: livestreamInfo?.livestreamId ?? '',
        preLivestreamId,
        action,
      }),
    [preLivestreamId],
  );

  /** A rejected schedule goes at once. About the others the user is asked. */
  const remove = useCallback(
    (schedule: ScheduleRecord) =>
      press(() => {
        if (isRejected(schedule.scheduleStatus)) {
          deleteSchedule(schedule.scheduleId);
        } else {
          track('Clicked', schedule);
          setCandidate(schedule);
        }
      }),
    [press, deleteSchedule, track],
  );

  function answer(action: 'Closed' | 'Deleted') {
    if (!candidate) return;
    track(action, candidate);
    setCandidate(null);
    if (action === 'Deleted') deleteSchedule(candidate.scheduleId);
  }

  return {
    candidate,
    remove,
    confirm: () => press(() => answer('Deleted')),
    keep() {
      press();
      answer('Closed');
    },
    isDeleting,
    isGone: (scheduleId: string) => gone.includes(scheduleId),
  };
}
