import { useEffect, useRef } from 'react';
import { useReferrer } from '../../app/router/referrer';
import { useCashoutStore } from '../kyc/store';
import { WalletEventsTracking } from '../WalletEventsTracking';
import { inflowOf, outflowOf, type Wallet } from './loadWallet';

/**
 * Tells that the wallet was opened: at once where nothing can be redeemed, and with the identity
 * status where there are earned coins. Analytics expect both of a wallet that fits both.
 */
export function useOpeningEvents() {
  const { referrer, currentScreen } = useReferrer();
  const stopWaiting = useRef(() => {});
  useEffect(() => () => stopWaiting.current(), []);

  return (wallet: Wallet) => {
    const outflow = outflowOf(wallet);
    const balances = {
      cheers_balance: inflowOf(wallet)?.availableBalance ?? 0,
      mints_balance: outflow?.availableBalance ?? null,
    };
    if (balances.mints_balance === null || !outflow?.isRedeemEnabled) {
      WalletEventsTracking.walletOpenEvent(null, referrer, null, currentScreen, balances);
    }
    if (!outflow) return;
    // A failure leaves the step of the last visit, which then stands for today's.
    stopWaiting.current = useCashoutStore.subscribe(({ kycStatus }) => {
      if (kycStatus === null) return;
      stopWaiting.current();
      const { redeemable } = outflow;
      WalletEventsTracking.walletOpenEvent(redeemable, referrer, kycStatus, currentScreen);
    });
  };
}
