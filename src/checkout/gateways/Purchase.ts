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

/** How our server is asked whether an order was paid. */
export interface Confirmation {
  /** What the checkout page or the UPI app has come to. */
  result: object;
  /** The page's gateway, for analytics. */
  method: string;
  /** Begins the report of a failure. */
  failureText: string;
  /**
   * Our question is what collects the money, so when it is refused nobody has paid. A UPI app has
   * taken the money by then.
   */
  collects: boolean;
  /** The page has told of a failure. Only our server can know better, so its silence changes nothing. */
  hasFailed?: boolean;
}
