import { useEffect } from 'react';
import { EventModule } from '../../app/analytics/EventModule';
import { isAndroid } from '../../app/constants';
import { useVgData } from '../../app/hooks/useVgData';
import { onReturnToApp } from '../../app/host/onReturnToApp';
import { useParams } from '../../app/router/Router';
import { useReferrer } from '../../app/router/referrer';
import { countCoins } from '../data/countCoins';
import { useVgStore } from '../data/store';

const TRAY_OPENED = 778;

/** Asks for the gifts and the coins, and tells that the tray was opened once both are known. */
export function useTrayOpening() {
  const vgData = useVgData();
  const { referrer } = useReferrer();
  const { giftId } = useParams();

  async function open() {
    const { livestreamId, isFeedVg, source, iosEventData } = vgData;
    const gifts = useVgStore.getState();
    const [category = 'unknown', { balance }] = await Promise.all([
      gifts.fetchGiftingSheetData(livestreamId, isFeedVg, source, giftId),
      gifts.getInflowBalance(),
      gifts.getOutflowBalance(),
    ]);
    EventModule.trackWhereItHappens(vgData, {
      eventId: TRAY_OPENED,
      livestreamId,
      hostId: vgData.hostId,
      videoId: vgData.entityId,
      referrer_component: vgData.freeCheersSource === 'bottom_sheet' ? 'Free Claim' : referrer,
      cheers_balance: balance,
      ...(!isAndroid && iosEventData),
      current_screen: source,
      gift_category_name: category,
      user_role: iosEventData.user_role,
    });
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each opening
  useEffect(() => {
    // What fails is reported by the store.
    open().catch(() => {});
    // A payment on our website may end when the tray is open again.
    return onReturnToApp(countCoins);
  }, []);
}
