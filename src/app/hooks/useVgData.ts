import { useAtomValue } from 'jotai';
import { matchPath } from '../router/matchPath';
import { RoutesList } from '../router/paths';
import { useLocation } from '../router/Router';
import { baseComponentDataAtom, freeCheersAtom } from '../screenValues';
import { useUserStore } from '../user/userStore';
import { livestreamEventData } from './useLivestreamData';

/** Where gifts go: to the host of the live stream, or to the creator of a short video. */
export function useVgData() {
  const componentData = useAtomValue(baseComponentDataAtom);
  const liveStreamData = componentData?.liveStreamData ?? {};
  const virtualGiftingData = componentData?.virtualGiftingData ?? {};
  const freeCheersEnabled = useAtomValue(freeCheersAtom);
  const userId = useUserStore((state) => state.userData?.userId);
  const { pathname } = useLocation();
  const receiverId = liveStreamData.hostId || virtualGiftingData.receiverId || 'unknown';

  return {
    livestreamId: liveStreamData.liveStreamId || 'unknown',
    receiverId,
    receiverHandle: virtualGiftingData.receiverHandle || 'unknown',
    isSuperPolice: liveStreamData.isSuperPolice || false,
    source: virtualGiftingData.source || 'unknown',
    entityId: virtualGiftingData.entityId || 'unknown',
    hostId: receiverId,
    isFeedVg: isFeedPath(pathname),
    isLiveStreamVg: Boolean(liveStreamData.liveStreamId),
    iosEventData: livestreamEventData(liveStreamData, receiverId),
    freeCheersEnabled,
    freeCheersSource: liveStreamData.freeCheersSource || 'unknown',
    generatorMeta: liveStreamData.generatorMeta,
    // The creator of a short video is its receiver, but hosts nothing.
    isHost: Boolean(liveStreamData.hostId) && liveStreamData.hostId === userId,
    totalEarnings: liveStreamData.totalEarnings || 0,
    svgFeedTrayHeightVariant: virtualGiftingData.svgFeedTrayHeightVariant || 'unknown',
  };
}

function isFeedPath(pathname: string): boolean {
  const { BOTTOMSHEET_VG_FEED_SENDGIFTS, BOTTOMSHEET_VG_FEED_LEADERBOARD } = RoutesList;
  return [BOTTOMSHEET_VG_FEED_SENDGIFTS, BOTTOMSHEET_VG_FEED_LEADERBOARD].some(
    (pattern) => matchPath(pathname, pattern, false) !== null,
  );
}
