/*
 * Asks the server for a schedule's present status when the viewer presses it, and picks the
 * destination from the answer. Active and ended streams go to the live feed, deleted and missed
 * ones to a page with a message, and the rest to the schedule's own page. The caller's isWanted is
 * asked again after the wait, so a late answer does not move a viewer who has gone elsewhere.
 */
import { useState } from 'react';
import { LIVE_EXPLORE_REFERRAL } from '../../app/constants';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import type { ReminderStatus } from '../../app/host/LivestreamModule';
import { Toast } from '../../app/host/Toast';
import { RoutesList } from '../../app/router/paths';
import { addReferrer } from '../../app/router/referrer';
import { screenPath } from '../../app/router/screenPath';
import { useOpenScreen } from '../../app/router/useOpenScreen';
import { ScheduleLivestreamService } from '../../schedule/service';
import { LiveStreamStatus } from '../../schedule/statuses';
import { useLiveExploreStoreApi } from '../feed/feedStore';
import { openLiveStreamFromBanner } from './handOver';
import type { IsWanted } from './stage';

const overPage = (route: string, values?: { id: string }) =>
  screenPath(RoutesList.FULLSCREEN_LIVE_EXPLORER + route, values);

/** Leads to a scheduled live stream as it is by now: on air, still to come, or called off. */
export function useOpenSchedule() {
  const feed = useLiveExploreStoreApi();
  const openScreen = useOpenScreen();
  const [isOpening, setIsOpening] = useState(false);

  const openMissed = (message: string) =>
    openScreen(overPage(RoutesList.FULLSCREEN_SCHEDULE_EVENT_MISSED), { message });

  async function openSchedule(
    isWanted: IsWanted,
    id?: string,
    updateExploreScheduleCard?: (status: ReminderStatus) => void,
  ) {
    // Stands before isOpening is set, so a missing id shows a toast without a request or a loading
    // state.
    if (!id) {
      Toast.show('Schedule Id not found', Toast.SHORT);
      return;
    }
    setIsOpening(true);
    try {
      const { data } = await ScheduleLivestreamService.scheduleCurrentStatusPing([id]);
      if (!isWanted()) return;
      // An empty answer leaves both values undefined. The switch then matches nothing, and the
      // schedule's own page opens by id.
      const { status, livestreamLink } = data?.[0]?.livestreamInfo ?? {};
      switch (status) {
        case LiveStreamStatus.ACTIVE:
        case LiveStreamStatus.ENDED:
          // The feed's state is read now, after the wait, so the hand-over works with the present
          // visit. A missing link ends in a toast there.
          return openLiveStreamFromBanner(feed.getState(), livestreamLink);
        case LiveStreamStatus.SCHEDULE_DELETED:
          return openMissed('Schedule Event has been Cancelled');
        case LiveStreamStatus.SCHEDULE_MISSED:
          return openMissed('Schedule Event is Missed');
      }
      const page = overPage(RoutesList.FULLSCREEN_SCHEDULE_LIVESTREAM_EVENT, { id });
      // The callback travels along so that the schedule's page can tell the card about a changed
      // reminder.
      openScreen(page + addReferrer(LIVE_EXPLORE_REFERRAL), { updateExploreScheduleCard });
    } catch (error) {
      // Reported even if the viewer has moved on; the toast is held back in that case.
      ErrorHandler.reportStringError('Error in explore schedule info api', error);
      if (!isWanted()) return;
      Toast.show('Schedule Status could not be read. Pls try again.', Toast.SHORT);
    } finally {
      // Runs after the early returns above as well, so the loading state cannot stay on.
      setIsOpening(false);
    }
  }

  return { openSchedule, isOpening };
}
