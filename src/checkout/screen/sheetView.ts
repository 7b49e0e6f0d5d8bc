/*
 * Picks the one view that the sheet draws, where the first check that matches wins.
 */
import { PaymentGatewayStatus } from '../enums';
import type { Payment } from '../Payment';
import type { OfferedMethods } from './useOfferedMethods';

export type SheetView = 'payment' | 'error' | 'loading' | 'no way to pay' | 'choice';

/** A payment that has begun is shown, whatever else goes on meanwhile. */
export function sheetView(
  { rechargeStatus, selectedRecharge }: Pick<Payment, 'rechargeStatus' | 'selectedRecharge'>,
  { error, isLoading, paymentOptions }: Omit<OfferedMethods, 'reload' | 'isGaipEnabled'>,
  startsItself: boolean,
): SheetView {
  if (rechargeStatus !== PaymentGatewayStatus.UNINITIATED) return 'payment';
  if (error) return 'error';
  if (isLoading) return 'loading';
  if (!paymentOptions.length || !selectedRecharge) return 'no way to pay';
  // A payment that starts itself counts as 'payment' while the status is still UNINITIATED, so the
  // list of methods isn't drawn before it.
  return startsItself ? 'payment' : 'choice';
}
