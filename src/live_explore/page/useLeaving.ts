import { useStore as useValues } from 'jotai';
import { useCallback } from 'react';
import { isAndroid } from '../../app/constants';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { Launcher } from '../../app/host/Launcher';
import { useBackHandler } from '../../app/router/useBackHandler';
import { baseComponentDataAtom } from '../../app/screenValues';
import { liveExploreExitEvent } from '../events';
import { getExploreBaseData } from '../visit';

/** Gives the way out of the page. `isCovered`: the back button belongs to what lies over it. */
export function useLeaving(isCovered: boolean) {
  const values = useValues();

  const leave = useOneAtATime((by: 'close icon' | 'back button') => {
    const visit = getExploreBaseData(values.get(baseComponentDataAtom));
    if (isAndroid) liveExploreExitEvent(visit);
    // Behind its live icon the host keeps the page as it is.
    if (by === 'back button' && visit.exploreFeedFromLiveIcon) Launcher.closeScreen();
    else closeOrBack();
  });
  const onBackPressed = useCallback(() => {
    leave('back button');
    return true;
  }, [leave]);
  const { closeOrBack } = useBackHandler({ registerBackHandler: !isCovered, onBackPressed });

  return () => leave('close icon');
}
