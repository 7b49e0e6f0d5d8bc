/*
 * Takes the gifting store's current balances and renames them for the cashout requests: inflow
 * becomes credit, outflow becomes debit.
 */
import { useVgStore } from '../gifting/data/store';
import type { BalanceProof } from './cashoutTypes';

/** Read at the moment of sending. */
export function balanceProof(): BalanceProof {
  const { inflowBalance, outflowBalance, totalOutflowEarned } = useVgStore.getState();
  return {
    creditBalanceAmount: inflowBalance,
    debitBalanceAmount: outflowBalance,
    totalDebitEarnedAmount: totalOutflowEarned,
  };
}
