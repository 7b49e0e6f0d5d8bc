/*
 * Watches the receiver, the participants and the selected gift in one effect, and asks the host
 * app for a toast when they clash. Because the participants count as well, it can also speak up
 * when the camera goes off after the choice.
 */
import { useAtomValue } from 'jotai';
import { useEffect } from 'react';
import { useVgData } from '../../app/hooks/useVgData';
import { Toast } from '../../app/host/Toast';
import { hostParticipantsAtom, selectedCohostAtom } from '../../app/screenValues';
import { selectedGiftAtom } from '../trayValues';

/** Tells when a gift that changes how its receiver looks would be lost on them. Draws nothing. */
export function LensGiftToast() {
  const { receiverId: hostId } = useVgData();
  // A chosen co-host comes first; null or an empty id falls back to the receiver from the screen's
  // data.
  const receiverId = useAtomValue(selectedCohostAtom) || hostId;
  const participants = useAtomValue(hostParticipantsAtom);
  const selectedGift = useAtomValue(selectedGiftAtom);

  useEffect(() => {
    const receiver = participants?.find(({ memberId }) => memberId === receiverId);
    if (receiver?.isVideoMute && selectedGift?.extraGiftMeta?.isLensGift) {
      Toast.show('Creator Camera is off', Toast.LONG);
    }
  }, [receiverId, participants, selectedGift]);
  return null;
}
