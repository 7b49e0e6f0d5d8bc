import { useState } from 'react';
import { Share } from 'react-native';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { isShareViewAvailable } from '../../ui/hostViews/ShareView';

/** Shares a text: in the host's own view, which the caller shows, or in the system's sheet. */
export function useShare() {
  const [showNativeShare, setShowNativeShare] = useState(false);

  const openShare = useOneAtATime(async (message: string) => {
    if (isShareViewAvailable) setShowNativeShare(true);
    // Whoever doesn't share in the end has changed their mind.
    else await Share.share({ message }).catch(() => {});
  });

  return { openShare, showNativeShare, handleHideShareModal: () => setShowNativeShare(false) };
}
