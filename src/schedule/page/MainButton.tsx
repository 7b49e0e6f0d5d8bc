/*
 * Draws the one big button of the page. pageAction picks the kind from the schedule and the user's
 * role, and the switch turns it into joining, sharing or a reminder. Joining closes the page and
 * launches the live stream in the host, sharing is left to the parent, and the reminder goes
 * through the store and then back to the explore page.
 */
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { LaunchType } from '../../app/host/Launcher';
import type { ReminderStatus } from '../../app/host/LivestreamModule';
import { useLocation } from '../../app/router/Router';
import { useBackHandler } from '../../app/router/useBackHandler';
import { Button, type ButtonProps } from '../../ui/Button';
import { ImageUrls } from '../../ui/ImageUrls';
import type { ColorToken } from '../../ui/theme';
import { tw } from '../../ui/tw';
import { useScheduleEventStore } from '../store';
import type { ScheduleDetails } from '../types';
import { pageAction } from './pageAction';

/** The explore page hands it along, so that its card shows the same. */
type PageState = { updateExploreScheduleCard?: (action: ReminderStatus) => void } | null;

export interface MainButtonProps {
  schedule: ScheduleDetails;
  isCreator: boolean;
  openShare: () => void;
  shareLoading: boolean;
}

/** Shares the live stream, reminds of it, or leads into it. */
export function MainButton({ schedule, isCreator, openShare, shareLoading }: MainButtonProps) {
  // The state is null or lacks the function when the user didn't come from a page that hands it
  // along, hence the optional calls below.
  const { state } = useLocation<PageState>();
  const subscribeEvent = useScheduleEventStore((store) => store.subscribeEvent);
  const { closeAndLaunch } = useBackHandler({ registerBackHandler: false });

  // The card is updated only after the store has answered, and with the status it returned.
  // Without a status the card stays as it was.
  const toggleReminder = useOneAtATime(async () => {
    const action = await subscribeEvent();
    if (action) state?.updateExploreScheduleCard?.(action);
  });

  const joinLive = () =>
    closeAndLaunch({
      action: 'open_activity',
      type: LaunchType.liveStream,
      liveStreamLink: schedule.data.livestreamInfo?.livestreamLink ?? '',
      referrer: 'schedule_event_page',
    });

  // Nothing is drawn after the switch, so a new kind of action needs a case of its own.
  const action = pageAction(schedule, isCreator);
  switch (action.kind) {
    case 'join':
      return <Button {...look} text="Join Live" onClick={joinLive} />;
    case 'share':
      // A schedule that isn't public yet keeps its button, only disabled, as does one whose share
      // is still being prepared.
      return (
        <Button
          {...look}
          text="Share"
          iconProps={icon(ImageUrls.SHARE, 'surface')}
          disabled={!action.isPublic || shareLoading}
          onClick={openShare}
        />
      );
    // Both buttons run the same toggle. They differ only in looks, which follow the schedule and
    // not the tap.
    case 'remind':
      return action.isReminded ? (
        <Button
          {...look}
          text="Reminder Set"
          iconProps={icon(ImageUrls.BELL_FILLED, 'primary')}
          bgColour="surface"
          textColor="primary"
          onClick={toggleReminder}
        />
      ) : (
        <Button
          {...look}
          text="Reminder"
          iconProps={icon(ImageUrls.BELL, 'surface')}
          onClick={toggleReminder}
        />
      );
  }
}

/**
 * Spread first in each button, so that the props after it win. Both constants may stand below the
 * component because they are read only when it renders.
 */
const look: ButtonProps = { textSize: 'titleBold', containerStyle: 'flex-1 rounded-lg py-3' };
/**
 * tintColor needs a real colour, so the token is looked up here.
 */
const icon = (iconUrl: string, colour: ColorToken) => ({
  iconUrl,
  iconSize: '5',
  rightMargin: '2',
  tintColor: tw.color(colour),
});
