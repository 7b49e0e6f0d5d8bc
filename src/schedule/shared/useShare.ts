/*
 * Fetches the caption for a schedule and hands it to the system's share sheet, or keeps it as
 * `message` for the host's own view, which the caller draws. `openShare` runs the whole path and
 * tracks the press before anything can fail. For the system's sheet it also tracks the outcome;
 * for the host's view the caller reports it through `onMessageShared` and `onShareDismissed`.
 */
import { useState } from 'react';
import { Share } from 'react-native';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { useIsOpen } from '../../app/hooks/useIsOpen';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { useUserStore } from '../../app/user/userStore';
import { isShareViewAvailable } from '../../ui/hostViews/ShareView';
import { ScheduleLivestreamService } from '../service';
import { ScheduleLiveStreamTracking } from '../tracking';

interface ShareOptions {
  scheduleId: string;
  livestreamId?: string | null;
  /** Whose live stream it is. */
  hostId: string;
  currentScreen: string;
  /** The host's own view is used where it has one; the caller shows it. */
  isNativeShareView?: boolean;
}

/** Shares a scheduled live stream, with the words that the server has for it. */
export function useShare({ isNativeShareView = false, ...schedule }: ShareOptions) {
  const [shareLoading, setShareLoading] = useState(false);
  // Only ever set to true in here; the caller gets the setter to hide the view again.
  const [showNativeShare, setShowNativeShare] = useState(false);
  const [message, setMessage] = useState('');
  const isOpen = useIsOpen();

  const onMessageShared = (medium: string) =>
    ScheduleLiveStreamTracking.livestreamScheduleShareShared({ ...schedule, medium });
  const track = (action: 'widget_clicked' | 'widget_closed') =>
    ScheduleLiveStreamTracking.livestreamScheduleShareClicked({ ...schedule, action });
  const onShareDismissed = () => track('widget_closed');

  // Gives undefined when no user is known, which has been reported by then, and throws when the
  // request fails or brings no caption. `openShare` therefore stops quietly in the first case and
  // reports the second.
  async function loadCaption() {
    const { userId } = useUserStore.getState().userData ?? {};
    if (!userId) {
      ErrorHandler.reportStringError('userId missing');
      return;
    }
    setShareLoading(true);
    try {
      // `senderType` tells the host from everybody else: if `hostId` is "1002", user "1002" sends
      // 0 and any other user sends 2.
      const { caption } = await ScheduleLivestreamService.getCaption({
        id: schedule.scheduleId,
        version: 2,
        type: 'schedule',
        linkType: 1,
        senderType: userId === schedule.hostId ? 0 : 2,
        senderId: userId,
      });
      if (!caption) throw new Error('The answer holds no caption');
      return caption;
    } finally {
      // In `finally`, so that a failed request doesn't leave the loading state on.
      setShareLoading(false);
    }
  }

  const openShare = useOneAtATime(async () => {
    track('widget_clicked');
    try {
      const caption = await loadCaption();
      // Nobody wants to share what they have left.
      if (!caption || !isOpen.current) return;
      // Set before the native view is shown, so that the view has its text from the start.
      setMessage(caption);
      if (isNativeShareView && isShareViewAvailable) {
        setShowNativeShare(true);
        return;
      }
      // Settles when the sheet is done with. The system names no medium that is used here, hence
      // "unknown".
      const { action } = await Share.share({ message: caption });
      if (action === Share.sharedAction) onMessageShared('unknown');
      else if (action === Share.dismissedAction) onShareDismissed();
    } catch (error) {
      ErrorHandler.reportStringError('Error in sharing caption', error);
    }
  });

  return {
    openShare,
    shareLoading,
    showNativeShare,
    setShowNativeShare,
    message,
    onMessageShared,
    onShareDismissed,
  };
}
