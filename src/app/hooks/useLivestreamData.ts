import { useAtomValue } from 'jotai';
import { baseComponentDataAtom, freeCheersAtom } from '../screenValues';
import { useUserStore } from '../user/userStore';

/** The live stream that the host opened the screen in. Without one every field has its default. */
export function useLivestreamData() {
  const live = useAtomValue(baseComponentDataAtom)?.liveStreamData ?? {};
  const freeCheersEnabled = useAtomValue(freeCheersAtom);
  const userId = useUserStore((state) => state.userData?.userId);
  const hostId = live.hostId || 'unknown';

  return {
    livestreamId: live.liveStreamId || 'unknown',
    // The host receives the gifts.
    receiverId: hostId,
    hostId,
    /** What analytics events tell about the live stream, mostly on iOS; hence the mixed names. */
    iosEventData: {
      no_of_cohost: live.noOfCohost || 0,
      hostId: live.hostId || null,
      host_status: live.hostStatus || null,
      livestream_status: live.livestreamStatus || null,
      networkBitrate: live.networkBitrate || null,
      networkBitrateAudio: live.networkBitrateAudio || null,
      networkType: live.networkType || null,
      user_role: live.userRole || null,
      screenMode: live.screenMode || null,
    },
    freeCheersEnabled,
    freeCheersSource: live.freeCheersSource || 'unknown',
    isSuperPolice: live.isSuperPolice || false,
    isHost: Boolean(live.hostId) && live.hostId === userId,
    liveFeedRequestId: live.liveFeedRequestId || null,
  };
}
