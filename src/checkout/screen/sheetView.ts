import { PaymentGatewayStatus } from '../../recharge/enums';
import type { CheckoutState } from '../state';
import type { OfferedMethods } from './useOfferedMethods';

export type SheetView = 'payment' | 'error' | 'loading' | 'no way to pay' | 'choice';

/** A payment that has begun is shown, whatever else goes on meanwhile. */
export function sheetView(
  { rechargeStatus }: Pick<CheckoutState, 'rechargeStatus'>,
  { error, isLoading, paymentOptions }: Omit<OfferedMethods, 'reload' | 'isGaipEnabled'>,
): SheetView {
  if (rechargeStatus !== PaymentGatewayStatus.UNINITIATED) return 'payment';
  if (error) return 'error';
  if (isLoading) return 'loading';
  if (!paymentOptions.length) return 'no way to pay';
  return paymentOptions.length > 1 ? 'choice' : 'payment';
}
