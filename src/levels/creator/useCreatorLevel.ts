/*
 * Loads a creator's landing data, lets the greeting open after each success, and loads again when
 * the host tells of a level above the one shown.
 */
import { useSetAtom } from 'jotai';
import { useMemo, useRef } from 'react';
import { useFetchData } from '../../app/hooks/useFetchData';
import { useIsOpen } from '../../app/hooks/useIsOpen';
import { Toast } from '../../app/host/Toast';
import { useHostEvents } from '../../app/host/useHostEvents';
import { LivestreamService } from '../../app/LivestreamService';
import type { LevelsLandingData } from '../types';
import { showCreatorLevelUpPopupAtom } from '../values';

/** A creator's level. It follows what the host hears of a higher one. */
export function useCreatorLevel(hostId: string) {
  const greet = useSetAtom(showCreatorLevelUpPopupAtom);
  const isOpen = useIsOpen();
  const {
    data: landing,
    loading,
    reload,
  } = useFetchData(LivestreamService.getCreatorLevelLanding<{ data?: LevelsLandingData }>, {
    fetchParams: useMemo(() => ({ hostId }), [hostId]),
    backgroundReload: true,
    // An answer without data becomes null, for which the landing screen shows no level page.
    transformData: ({ data }) => data ?? null,
    onSuccessCall: () => greet(true),
    onFailureCall() {
      if (isOpen.current) Toast.show('Error while fetching levels.', Toast.SHORT);
    },
  });

  // A ref, so that raising it is seen at once and draws nothing anew.
  const isFollowing = useRef(false);
  useHostEvents(
    {
      async CREATOR_LEVEL_INFO({ creatorLevel } = {}) {
        const shown = landing?.profile?.curLevel?.levelId;
        // With 3 shown, 4 passes and 3 doesn't. A missing level becomes NaN, which is above
        // nothing. News during a reload is dropped, not kept for later.
        if (!shown || !(Number(creatorLevel?.levelId) > shown) || isFollowing.current) return;
        isFollowing.current = true;
        await reload();
        isFollowing.current = false;
      },
    },
    // The host may tell the root view of the live room. Asking once too often harms nobody.
    { fromAnyRootView: true },
  );

  return { landing, loading, reload };
}
