import { useAtomValue } from 'jotai';
import type { LiveStreamData } from '../componentData';
import { baseComponentDataAtom, freeCheersAtom } from '../screenValues';
import { useUserStore } from '../user/userStore';

/** The live stream that the host opened the screen in. Without one every field has its default. */
export function useLivestreamData() {
  const liveStreamData = useAtomValue(baseComponentDataAtom)?.liveStreamData ?? {};
  const freeCheersEnabled = useAtomValue(freeCheersAtom);
  const userId = useUserStore((state) => state.userData?.userId);
  const { hostId } = liveStreamData;

  return {
    livestreamId: liveStreamData.liveStreamId || 'unknown',
    // The host receives the gifts.
    receiverId: hostId || 'unknown',
    hostId: hostId || 'unknown',
    iosEventData: livestreamEventData(liveStreamData, hostId || null),
    freeCheersEnabled,
    freeCheersSource: liveStreamData.freeCheersSource || 'unknown',
    isSuperPolice: liveStreamData.isSuperPolice || false,
    isHost: Boolean(hostId) && hostId === userId,
    liveFeedRequestId: liveStreamData.liveFeedRequestId || null,
  };
}

/** What analytics events tell about the live stream, mostly on iOS; hence the mixed names. */
export function livestreamEventData(data: LiveStreamData, hostId: string | null) {
  return {
    no_of_cohost: data.noOfCohost || 0,
    hostId,
    host_status: data.hostStatus || null,
    livestream_status: data.livestreamStatus || null,
    networkBitrate: data.networkBitrate || null,
    networkBitrateAudio: data.networkBitrateAudio || null,
    networkType: data.networkType || null,
    user_role: data.userRole || null,
    screenMode: data.screenMode || null,
  };
}
