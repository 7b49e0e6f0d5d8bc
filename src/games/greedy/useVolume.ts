/*
 * Sets the loudness of all game sounds, and again when the screen, the host or the co-hosts
 * change. Full screen gets 10; otherwise the game's document has one level for those on air and
 * one for everybody else.
 */
import { useAtomValue } from 'jotai';
import { useEffect } from 'react';
import { useVgData } from '../../app/hooks/useVgData';
import { cohostDataAtom } from '../../app/screenValues';
import { getUserId } from '../../app/user/identity';
import { greedyDocument } from './document';
import { useIsGameFullScreen } from './fullScreen';
import { useShowing } from './showing';

/** Over a live stream the game is quiet, and quieter still for those whose microphones are on. */
export function useVolume() {
  const { sounds } = useShowing();
  const isFullScreen = useIsGameFullScreen();
  const { hostId } = useVgData();
  const cohosts = useAtomValue(cohostDataAtom)?.participants;

  useEffect(() => {
    const { hostVolumeLevel, userVolumeLevel } = greedyDocument();
    // Without co-hosts the list holds the host alone.
    const onAir = [hostId, ...(cohosts ?? []).map(({ memberId }) => memberId)];
    const inLiveStream = onAir.includes(getUserId()) ? hostVolumeLevel : userVolumeLevel;
    sounds.setAllVolume(isFullScreen ? 10 : inLiveStream);
  }, [sounds, isFullScreen, hostId, cohosts]);
}
