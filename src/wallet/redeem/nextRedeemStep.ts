import type {
  AddBankAccountRouteState,
  CashoutLayoutRecord,
  InvoiceRouteState,
  PayoutAccountRecord,
} from '../cashoutTypes';
import type { AccountsLoad } from './accounts/usePayoutAccounts';

/** What holds when Redeem is pressed. */
export interface RedeemAttempt {
  /** What the amount comes to; null while that isn't known. */
  conversion: Partial<CashoutLayoutRecord> | null;
  asksForNumber?: boolean;
  account?: PayoutAccountRecord;
  accountsLoad: AccountsLoad;
}

export type RedeemStep =
  | { kind: 'ignore' | 'verify number' | 'load accounts' | 'explain failure' }
  | { kind: 'add account'; state: AddBankAccountRouteState }
  | { kind: 'show summary'; state: InvoiceRouteState };

/** What a press on Redeem leads to. */
export function nextRedeemStep(attempt: RedeemAttempt): RedeemStep {
  const { conversion, asksForNumber, account, accountsLoad } = attempt;
  if (!conversion) return { kind: 'ignore' };
  if (asksForNumber) return { kind: 'verify number' };
  const amount = conversion.cashOutAmount;
  if (account) {
    if (!amount) return { kind: 'explain failure' };
    return {
      kind: 'show summary',
      state: { title: 'Summary', bankId: account.id, amountToRedeem: amount },
    };
  }
  // Whoever has an account must not be asked for it again only because it didn't load.
  if (accountsLoad === 'running') return { kind: 'ignore' };
  if (accountsLoad === 'failed') return { kind: 'load accounts' };
  return { kind: 'add account', state: { cashoutAmount: amount ?? -1 } };
}
