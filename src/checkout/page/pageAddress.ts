import { PaymentOptionType } from '../../app/constants';
import type { GatewayCode } from '../../app/rechargeOption';
import { generateDynamicURL } from '../../app/router/referrer';
import type { UserData } from '../../app/user/types';
import { CHECKOUT_URL, CUSTOM_CHECKOUT_URL } from '../../recharge/constants';

interface Purchase {
  orderId?: string;
  /** What is bought, in words. */
  commodity: string;
  user: Pick<UserData, 'phoneNumber' | 'language'> | null;
}

/** Our own page learns all it needs later; the gateway's knows what stands in its address. */
export function pageAddress(gateway: GatewayCode, { orderId, commodity, user }: Purchase): string {
  if (gateway === PaymentOptionType.RAZORPAY_CUSTOM) return `${CUSTOM_CHECKOUT_URL}?`;
  return generateDynamicURL({
    url: CHECKOUT_URL,
    pathData: {
      order_id: orderId ?? '',
      contact: user?.phoneNumber,
      commodity,
      language: user?.language,
      showDesc: 't',
    },
  });
}
