/*
 * Draws the icon that ends a row and puts a spinner in its place while the action runs, which also
 * leaves nothing to tap a second time. The share variant gets both its running state and its tap
 * handler from the share hook.
 */
import { ActivityIndicator } from 'react-native';
import { Icon, type IconProps } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { theme } from '../../ui/theme';
import { useShare } from '../shared/useShare';
import type { ScheduleRecord } from '../types';

interface RowActionProps extends Pick<IconProps, 'iconUrl' | 'accessibilityLabel' | 'onPress'> {
  isRunning: boolean;
}

/** The icon at the end of a row. */
export const RowAction = ({ isRunning, ...icon }: RowActionProps) =>
  isRunning ? (
    <ActivityIndicator color={theme.colors.primary} />
  ) : (
    <Icon {...icon} hitSlop={{ top: 16, bottom: 16, left: 12, right: 16 }} />
  );

interface ShareActionProps {
  schedule: ScheduleRecord;
  currentScreen: string;
}

export function ShareAction({ schedule, currentScreen }: ShareActionProps) {
  const { scheduleId, hostId, livestreamInfo } = schedule;
  // livestreamInfo may be missing. The hook then gets undefined as livestreamId, but still the ids
  // of the schedule and the host.
  const { openShare, shareLoading } = useShare({
    scheduleId,
    livestreamId: livestreamInfo?.livestreamId,
    hostId,
    currentScreen,
  });
  return (
    <RowAction
      isRunning={shareLoading}
      iconUrl={ImageUrls.SHARE}
      accessibilityLabel="Share"
      onPress={openShare}
    />
  );
}
