/*
 * Records a press on a schedule's teaser, then launches the host activity that fits. Whether the
 * schedule has a teaser decides both the tracked action and the launch type.
 */
import { generateRandomTimestampId } from '../../app/generateRandomTimestampId';
import { Launcher, LaunchType } from '../../app/host/Launcher';
import { ScheduleLiveStreamTracking } from '../tracking';
import type { ScheduleRecord } from '../types';

/** Opens the host's screen that plays a schedule's teaser, or the one that takes a new one. */
export function openTeaser(
  schedule: ScheduleRecord,
  referrer: 'Schedule list page' | 'Schedule landing page',
) {
  const { scheduleId, hostId, livestreamInfo, teaser } = schedule;
  // Made once and handed to both calls, so that the tracked click and the launched screen carry
  // the same id.
  const clickId = generateRandomTimestampId(hostId);
  ScheduleLiveStreamTracking.livestreamScheduleTeaserVideoClicked({
    scheduleId,
    livestreamId: livestreamInfo?.livestreamId,
    clickId,
    action: teaser ? 'Watch teaser video' : 'Add teaser video',
    referrer,
  });
  Launcher.launch({
    action: 'open_activity',
    type: teaser ? LaunchType.teaserVideo : LaunchType.addTeaserVideo,
    scheduleData: schedule,
    referrer,
    clickId,
  });
}
