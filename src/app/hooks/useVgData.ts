import { useAtomValue } from 'jotai';
import { matchPath } from '../router/matchPath';
import { RoutesList } from '../router/paths';
import { useLocation } from '../router/Router';
import { baseComponentDataAtom } from '../screenValues';
import { useLivestreamData } from './useLivestreamData';

/** Where gifts go: to the host of the live stream, or to the creator of a short video. */
export function useVgData() {
  const live = useLivestreamData();
  const { liveStreamData, virtualGiftingData } = useAtomValue(baseComponentDataAtom) ?? {};
  const { pathname } = useLocation();
  const receiverId = liveStreamData?.hostId || virtualGiftingData?.receiverId || 'unknown';

  return {
    // With `isHost` as it is: the creator of a short video is its receiver, but hosts nothing.
    ...live,
    receiverId,
    hostId: receiverId,
    iosEventData: { ...live.iosEventData, hostId: receiverId },
    receiverHandle: virtualGiftingData?.receiverHandle || 'unknown',
    source: virtualGiftingData?.source || 'unknown',
    entityId: virtualGiftingData?.entityId || 'unknown',
    isFeedVg: isFeedPath(pathname),
    isLiveStreamVg: Boolean(liveStreamData?.liveStreamId),
    generatorMeta: liveStreamData?.generatorMeta,
    totalEarnings: liveStreamData?.totalEarnings || 0,
    svgFeedTrayHeightVariant: virtualGiftingData?.svgFeedTrayHeightVariant || 'unknown',
  };
}

function isFeedPath(pathname: string): boolean {
  const { BOTTOMSHEET_VG_FEED_SENDGIFTS, BOTTOMSHEET_VG_FEED_LEADERBOARD } = RoutesList;
  return [BOTTOMSHEET_VG_FEED_SENDGIFTS, BOTTOMSHEET_VG_FEED_LEADERBOARD].some(
    (pattern) => matchPath(pathname, pattern, false) !== null,
  );
}
