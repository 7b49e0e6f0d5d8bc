import type { PaymentData } from '../../app/componentData';
import { getUserId } from '../../app/user/identity';
import type { PaymentContext } from '../events';
import type { OrderDetails } from '../types';

/**
 * One attempt to pay, as it began. What the screens, the host or another user want by the time of a
 * late answer belongs to the next one.
 */
export interface Purchase extends PaymentContext, Pick<PaymentData, 'commonBodyData'> {
  userId: string;
  isSubscription?: boolean;
  isWelcomePack?: boolean;
  /** All that the checkout page has ordered: a double tap there makes two orders. */
  pageOrders?: OrderDetails[];
}

/** Nobody's order may be asked for, or paid, in another user's name. */
export const isStillTheirs = ({ userId }: Purchase) => getUserId() === userId;
