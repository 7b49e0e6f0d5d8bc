/*
 * Shows a dialog about the first schedule in the list it is given, and nothing when that list is
 * empty, another question is open or this very list has been dismissed. The button and the closing
 * of the dialog share one handler, which remembers the list and reports the dismissal under its
 * own action name.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { formatToDateTime } from '../../app/format/dates';
import type { Press } from '../../app/hooks/usePress';
import { GenericModal } from '../../ui/modals/GenericModal';
import { tw } from '../../ui/tw';
import { ScheduleLiveStreamTracking } from '../tracking';
import type { ScheduleRecord } from '../types';

interface MissedEventModalProps {
  schedules: ScheduleRecord[];
  press: Press;
  /** Another question is open, and an iPhone shows one at a time. */
  isWaiting: boolean;
}

/** Warns who didn't turn up for their own live stream, again with each new list. */
export function MissedEventModal({ schedules, press, isWaiting }: MissedEventModalProps) {
  const [dismissed, setDismissed] = useState<ScheduleRecord[]>();
  const [first] = schedules;
  // Lists are compared by identity, not by content. The caller must hand over the same array from
  // render to render, or the dialog would be back right after a tap.
  if (!first || isWaiting || dismissed === schedules) return null;

  const dismiss = (action: 'cta_click' | 'closed') => () => {
    const { scheduleId, livestreamInfo } = first;
    const livestreamId = livestreamInfo?.livestreamId;
    press();
    setDismissed(schedules);
    ScheduleLiveStreamTracking.livestreamScheduleEventMissedWidget({
      scheduleId,
      livestreamId,
      action,
    });
  };

  return (
    <GenericModal
      visible
      closeModal={dismiss('closed')}
      data={{ heading: 'Woops! You missed this', ctaText: 'Understood' }}
      buttonStacked
      ctaClick={dismiss('cta_click')}
    >
      <Text style={tw.style('body2 text-disabled text-center')}>
        You missed going live for your scheduled event on
        <Text style={tw.style('text-white')}> {formatToDateTime(first.scheduleTs ?? 0)}.</Text>
        {'\n This can lead to'}
        <Text style={tw.style('text-error')}> removal of Scheduling Feature </Text>
        for your profile
      </Text>
    </GenericModal>
  );
}
