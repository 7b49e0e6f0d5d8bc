/*
 * Draws one row of the user's scheduled lives, with its cover, start, title and a note on its
 * teaser. The status decides the rest: which action the row offers, whether a press opens the
 * schedule's page, and whether a reason for rejection stands below. The row doesn't delete
 * anything itself but hands the schedule to its parent, which says through isDeleting how that
 * goes.
 */
import { memo } from 'react';
import { Pressable, Text, View } from 'react-native';
import { formatToDateTime } from '../../app/format/dates';
import { RoutesList } from '../../app/router/paths';
import { addReferrer } from '../../app/router/referrer';
import { screenPath } from '../../app/router/screenPath';
import { useOpenScreen } from '../../app/router/useOpenScreen';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { useTapShield } from '../../ui/modals/ModalTapShield';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import { isRejected, ScheduleLiveStatus } from '../statuses';
import type { ScheduleRecord } from '../types';
import { RowAction, ShareAction } from './RowAction';
import { rowAction } from './rowRules';
import { TeaserNote } from './TeaserNote';

/**
 * The row is memoized and skips a render of the list as long as these props are identical. A
 * schedule copied or a callback made anew on each render would undo that.
 */
interface EventListingItemProps {
  scheduleLiveDetail: ScheduleRecord;
  currentScreen: string;
  deleteSchedule: (schedule: ScheduleRecord) => void;
  isDeleting: boolean;
  /** How far the host is with the upload of its teaser. */
  teaserVideoStatus?: string;
}

/** One scheduled live of the user's own. */
export const EventListingItem = memo(function EventListingItem({
  scheduleLiveDetail: schedule,
  currentScreen,
  deleteSchedule,
  isDeleting,
  teaserVideoStatus,
}: EventListingItemProps) {
  const openScreen = useOpenScreen();
  // The next row moves up to where this one was deleted.
  useTapShield();
  const { scheduleId, scheduleTs, scheduleStatus, rejectionMessage, livestreamInfo } = schedule;
  // With a value other than 'share' and 'delete' the row shows no button of its own.
  const action = rowAction(scheduleStatus);

  function openSchedule() {
    // The referrer is added to the finished path, so that the opened page can tell that the user
    // came from this list.
    const path = screenPath(RoutesList.FULLSCREEN_SCHEDULE_LIVESTREAM_EVENT, { id: scheduleId });
    openScreen(path + addReferrer('schedule_listing'));
  }

  // A rejected schedule can't be opened, yet the delete action inside the disabled row still takes
  // its own press. The background is chosen by a separate comparison with REJECTED, so a change to
  // isRejected doesn't carry over to the colour.
  return (
    <Pressable
      disabled={isRejected(scheduleStatus)}
      onPress={openSchedule}
      style={tw.style(
        'px-4 py-3 gap-2',
        scheduleStatus === ScheduleLiveStatus.REJECTED ? 'bg-surface' : 'bg-black',
      )}
    >
      <View style={tw.style('flex-row items-center gap-3')}>
        <StyledImage url={livestreamInfo?.coverPic} style="w-14 h-[74px] rounded-md" />
        <View style={tw.style('flex-1 gap-1')}>
          <Text style={tw.style('subHead text-disabled')}>{formatToDateTime(scheduleTs)}</Text>
          <Text numberOfLines={1} style={tw.style('body2Bold')}>
            {livestreamInfo?.title}
          </Text>
          <TeaserNote schedule={schedule} upload={teaserVideoStatus} />
        </View>
        {action === 'share' && <ShareAction schedule={schedule} currentScreen={currentScreen} />}
        {action === 'delete' && (
          <RowAction
            isRunning={isDeleting}
            iconUrl={ImageUrls.CLOSE}
            accessibilityLabel={`Delete ${livestreamInfo?.title ?? ''}`}
            onPress={() => deleteSchedule(schedule)}
          />
        )}
      </View>
      {isRejected(scheduleStatus) && !!rejectionMessage && (
        <View style={tw.style('flex-row items-center gap-2')}>
          <Icon iconUrl={ImageUrls.EXCLAMATION} iconSize="4" />
          <Text style={tw.style('caption text-error shrink')}>{rejectionMessage}</Text>
        </View>
      )}
    </Pressable>
  );
});
