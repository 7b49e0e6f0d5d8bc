import { useAtomValue } from 'jotai';
import { useState } from 'react';
import type { RechargeOption } from '../app/rechargeOption';
import { useLocation } from '../app/router/Router';
import { baseComponentDataAtom } from '../app/screenValues';
import { PaymentScreenMode } from '../recharge/enums';
import type { PaymentRouteState } from '../recharge/PaymentRouteState';
import { selectedRechargeAtom } from '../recharge/values';

const { VG, ZUBI_BLUE, SPOT_PAYMENT, LIVE_SPOT_PAYMENT } = PaymentScreenMode;

/** What the opener of the payment sheet wants. */
export function usePaymentRouteState() {
  const { state } = useLocation<PaymentRouteState | undefined>();
  return { mode: VG as NonNullable<PaymentRouteState['mode']>, ...state };
}

/** What the host, or the premium page, wants to be paid. */
export function useHostPayment() {
  const data = useAtomValue(baseComponentDataAtom)?.paymentData ?? {};
  return { ...data, entity: data.commonBodyData?.entity };
}

/** These sell something of their own, so a pack of coins that was picked earlier isn't meant. */
const SELLS_ITS_OWN: string[] = [ZUBI_BLUE, SPOT_PAYMENT, LIVE_SPOT_PAYMENT];

/** The pack that is being paid for. Whatever is picked once the sheet is open is for the next payment. */
export function useSelectedRecharge(): RechargeOption | null {
  const picked = useAtomValue(selectedRechargeAtom);
  const { rechargeOption = null } = useHostPayment();
  const { mode } = usePaymentRouteState();
  const [pack] = useState(
    SELLS_ITS_OWN.includes(mode) ? (rechargeOption ?? picked) : (picked ?? rechargeOption),
  );
  return pack;
}
