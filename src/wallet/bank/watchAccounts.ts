import type { RequestExtras } from '../../app/api/facade';
import { VendorStatus } from '../enums';
import { CashoutService } from '../service';

/** Asks the server. Without an answer nobody knows of one. */
export type IsAdded = () => Promise<boolean>;

/** Notes which accounts there are, to tell later whether one with this number has been added. */
export async function watchAccounts(accountNumber: string): Promise<IsAdded> {
  const before = await findAccounts(accountNumber);
  return async function isAdded() {
    try {
      const now = await findAccounts(accountNumber, { isQuiet: true });
      return now.some((id) => !before.includes(id));
    } catch {
      return false;
    }
  };
}

/** Those that the bank has accepted. The server hides all but the last digits of an account. */
async function findAccounts(accountNumber: string, extras?: RequestExtras) {
  const { data = [] } = await CashoutService.redeemPaymentMethods(extras);
  return data
    .filter(
      ({ identifier, vendorStatus }) =>
        vendorStatus === VendorStatus.ACTIVE && identifier?.endsWith(accountNumber.slice(-4)),
    )
    .map(({ id }) => id);
}
