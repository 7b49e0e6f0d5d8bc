/*
 * Takes the creator from the three dots to a menu, from there to a confirmation, and then deletes
 * the schedule. One state value says which of the two dialogs is up. After a deletion the host is
 * told, the event is tracked, and the page closes if the user is still on it.
 */
import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { useIsOpen } from '../../app/hooks/useIsOpen';
import type { Press } from '../../app/hooks/usePress';
import { LivestreamModule } from '../../app/host/LivestreamModule';
import { BACK_DELAY, useBackHandler } from '../../app/router/useBackHandler';
import { baseComponentDataAtom } from '../../app/screenValues';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { GenericModal } from '../../ui/modals/GenericModal';
import { isUnderReview } from '../details';
import { DeleteModal } from '../shared/DeleteModal';
import { useDeleteSchedule } from '../shared/useDeleteSchedule';
import { ScheduleLiveStreamTracking } from '../tracking';
import type { ScheduleRecord } from '../types';

/** An iPhone shows no second modal before the first one has left. */
const BETWEEN_MODALS = 100;

interface DeleteMenuProps {
  schedule: ScheduleRecord;
  press: Press;
}

/** What else the creator can do with a schedule. */
export function DeleteMenu({ schedule, press }: DeleteMenuProps) {
  const { scheduleId, livestreamInfo } = schedule;
  // A single value instead of two flags, so the two dialogs can't both be visible.
  const [shown, setShown] = useState<'options' | 'confirmation' | null>(null);
  const scheduleData = useAtomValue(baseComponentDataAtom)?.scheduleData;
  const { closeOrBack } = useBackHandler({ registerBackHandler: false });
  const isOpen = useIsOpen();

  // The host and the tracking hear of the deletion even when the user has left the page meanwhile.
  // Only the way back depends on isOpen.
  const { deleteSchedule, isDeleting } = useDeleteSchedule({
    onDeleted() {
      LivestreamModule.updateScheduleEventStatus();
      ScheduleLiveStreamTracking.liveStreamScheduleDelete({
        scheduleId,
        livestreamId: livestreamInfo?.livestreamId ?? '',
        preLivestreamId: scheduleData?.prelivestreamId ?? null,
        action: 'Deleted',
      });
      // Whoever has left by now would lose the screen that they are on.
      if (isOpen.current) closeOrBack(BACK_DELAY.LONG);
    },
  });

  // Each change of dialog goes through here and so counts as a press, closing included.
  function show(next: typeof shown) {
    press();
    setShown(next);
  }
  const close = () => show(null);
  // The menu is hidden first and the confirmation follows 100 ms later. Setting 'confirmation'
  // directly would swap both in the same render, without the gap that an iPhone needs.
  function askAgain() {
    close();
    setTimeout(() => show('confirmation'), BETWEEN_MODALS);
  }

  // A tap on delete leaves the shown value alone, so the confirmation stays up while the deletion
  // runs and can show that through isDeleting.
  return (
    <>
      <Icon
        iconUrl={ImageUrls.THREE_DOTS}
        accessibilityLabel="More"
        hitSlop={12}
        onPress={() => show('options')}
      />
      <GenericModal
        visible={shown === 'options'}
        closeModal={close}
        backgroundColor="transparent"
        data={{ ctaText: 'Delete' }}
        ctaClick={askAgain}
        ctaProps={{
          textSize: 'body2Bold',
          textColor: 'error',
          bgColour: 'surface',
          containerStyle: 'w-full justify-start rounded-lg px-4 py-3',
          iconProps: { iconUrl: ImageUrls.DELETE, rightMargin: '2' },
        }}
      />
      <DeleteModal
        deleteEventModalVisible={shown === 'confirmation'}
        closeDeleteModal={close}
        deleteEventUnderReview={isUnderReview(schedule)}
        deleteCtaClick={() => press(() => deleteSchedule(scheduleId))}
        isDeleting={isDeleting(scheduleId)}
      />
    </>
  );
}
