import { useEffect, useRef, useState } from 'react';
import { priceOf } from '../../recharge/price';
import { PaymentGatewayStatus } from '../enums';
import type { Payment } from '../Payment';
import { getPaymentOptions } from '../page/getPaymentOptions';
import { useHostPayment } from '../paymentOpening';
import type { PaymentMethodData } from '../serviceTypes';

/** What the checkout page will offer. Asked for whenever the user has yet to choose how to pay. */
export function usePaymentMethodData(payment: Payment, referrerSource: string) {
  const { commonBodyData, isSubscription } = useHostPayment();
  const [data, setData] = useState<PaymentMethodData>();
  const newest = useRef(0);
  const hasYetToChoose = payment.rechargeStatus === PaymentGatewayStatus.UNINITIATED;

  // biome-ignore lint/correctness/useExhaustiveDependencies: what is paid for stays the same
  useEffect(() => {
    if (!hasYetToChoose) return;
    newest.current += 1;
    const request = newest.current;
    const { finalPrice } = priceOf(payment.selectedRecharge);
    // An answer that comes after the choice still reaches a page that is loading.
    getPaymentOptions(finalPrice, commonBodyData, referrerSource, isSubscription).then((answer) => {
      if (request === newest.current) setData(answer);
    });
  }, [hasYetToChoose]);

  return data;
}
