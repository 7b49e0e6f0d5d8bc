import { generateDynamicURL } from '../../app/router/referrer';
import type { UserData } from '../../app/user/types';
import { CHECKOUT_URL, CUSTOM_CHECKOUT_URL } from '../constants';
import type { PageGateway } from '../gateways/pages';

interface Purchase {
  orderId?: string;
  /** What is bought, in words. */
  commodity: string;
  user: Pick<UserData, 'phoneNumber' | 'language'> | null;
}

/** Our own page learns all it needs later; the gateway's knows what stands in its address. */
export function pageAddress(gateway: PageGateway, { orderId, commodity, user }: Purchase): string {
  switch (gateway) {
    case 'RZPCT':
      return `${CUSTOM_CHECKOUT_URL}?`;
    case 'RZPAY':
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
}
