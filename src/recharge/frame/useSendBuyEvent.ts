/*
 * Gives a component a function that sends the analytics event for a press on Buy. The room and the
 * referrer come from hooks at render, while the pack, the user and the balances are read from
 * their stores at the moment of the press. The function only tracks; it starts no payment.
 */
import { useStore } from 'jotai';
import { EventModule } from '../../app/analytics/EventModule';
import { EVENT_IDS } from '../../app/analytics/eventIds';
import { isAndroid } from '../../app/constants';
import { useLivestreamData } from '../../app/hooks/useLivestreamData';
import { useReferrer } from '../../app/router/referrer';
import { useUserStore } from '../../app/user/userStore';
import { useVgStore } from '../../gifting/data/store';
import { benefitOf, roomFields } from '../eventFields';
import type { RechargeList } from '../types';
import { selectedRechargeAtom } from '../values';

interface Answer {
  data: RechargeList;
}

/** Tells that the user wants to buy the picked pack. The answer is what the packs came in. */
export function useSendBuyEvent() {
  // Taking the store instead of the atom's value spares the component a render for each new pick.
  const values = useStore();
  const room = useLivestreamData();
  const { referrer, currentScreen } = useReferrer();

  return (answer?: Answer | null) => {
    const pack = values.get(selectedRechargeAtom);
    // Without a pick nothing is sent.
    if (!pack) return;
    const { userData, codePushData } = useUserStore.getState();
    const { inflowBalance, outflowBalance } = useVgStore.getState();
    const benefit = benefitOf(pack);
    // Without an answer the event says that there is no flash sale and names no next screen. The
    // room's fields are spread last, so they win over fields of the same name above them.
    EventModule.trackWhereItHappens(room, {
      eventId: EVENT_IDS.CLICKED_BUY,
      livestreamId: room.livestreamId,
      cheersBalance: inflowBalance,
      mintsBalance: outflowBalance,
      inrValue: pack.amount,
      cheersValue: pack.virtualAmount,
      flashSale: Boolean(answer?.data.offersMeta),
      bonusOrDiscount: benefit.amount,
      discountType: benefit.type,
      referrerComponent: referrer,
      transactionId: `${userData?.userId}_${Date.now()}`,
      nextScreen: answer ? nextScreen(answer) : null,
      deviceId: userData?.deviceId,
      appVersion: userData?.appVersion,
      codePushVersion: codePushData?.label,
      currentScreen,
      networkType: room.iosEventData.networkType,
      ...roomFields(room),
    });
  };
}

function nextScreen({ data }: Answer) {
  if (!isAndroid) return 'ApplePay';
  // Two ways to pay or more lead to Intermediate; one, or an empty list, to Customized.
  return data.availablePaymentOptions.length > 1 ? 'Intermediate' : 'Customized';
}
