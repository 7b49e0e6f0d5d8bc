/*
 * Shows one line about a schedule's teaser, or nothing. The schedule, the user's access and the
 * state of the upload go into teaserLine, and the key that comes back picks text, colour and icon
 * from the table. A line with an icon becomes a button, the others stay plain text.
 */
import { Text, TouchableOpacity } from 'react-native';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { getScheduleEventsStatusAvailable } from '../../app/host/capabilities';
import { useUserStore } from '../../app/user/userStore';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { tw } from '../../ui/tw';
import { openTeaser } from '../shared/openTeaser';
import { type TeaserLine, teaserLine } from '../teaserLine';
import type { ScheduleRecord } from '../types';

interface TeaserNoteProps {
  schedule: ScheduleRecord;
  /** How far the host is with the upload. */
  upload?: string;
}

/** The lines with an icon lead to the host's teaser screens. */
const LINES: Record<TeaserLine, { text: string; color?: string; icon?: string }> = {
  'in review': { text: 'Under Review', color: 'text-secondary' },
  watch: { text: 'Teaser Video', icon: ImageUrls.CHECK_CIRCLE },
  'teaser in review': { text: 'Your video is under review..', color: 'text-disabled' },
  uploading: { text: 'Your video is getting uploaded...', color: 'text-disabled' },
  add: { text: 'Add Teaser Video', icon: ImageUrls.ADD_SQUARE },
};

export function TeaserNote({ schedule, upload }: TeaserNoteProps) {
  const mayHaveTeasers = useUserStore(
    ({ livestreamScheduleConfigData: { creator } }) => creator?.schedule_teaser_access,
  );
  // Hooks must run in the same order in each render, so this one stands above the early return,
  // even for a row without a line.
  const openNativeTeaserVideo = useOneAtATime(() => openTeaser(schedule, 'Schedule list page'));

  // Both must hold: the host can report statuses, and the user's config grants teasers.
  const hasAccess = getScheduleEventsStatusAvailable && mayHaveTeasers;
  const line = teaserLine(schedule, { hasAccess, upload });
  if (!line) return null;
  const { text, color, icon } = LINES[line];
  // The icon alone decides: 'uploading' has none and ends here, 'add' has one and goes on to the
  // button.
  if (!icon) return <Text style={tw.style('subHead', color)}>{text}</Text>;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={openNativeTeaserVideo}
      hitSlop={{ top: 4, bottom: 12, right: 12 }}
      style={tw.style('flex-row items-center self-start')}
    >
      <Icon iconUrl={icon} iconSize="4" rightMargin="1" />
      <Text style={tw.style('subHeadSemiBold shrink')}>{text}</Text>
    </TouchableOpacity>
  );
}
