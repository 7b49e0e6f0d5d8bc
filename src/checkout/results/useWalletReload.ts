import { useSetAtom } from 'jotai';
import { useEffect } from 'react';
import { PaymentScreenMode } from '../../recharge/enums';
import { reloadWalletAtom } from '../../wallet/values';
import { usePaymentRouteState } from '../paymentOpening';

/** The wallet below still offers what has just been bought. */
export function useWalletReload() {
  const { mode } = usePaymentRouteState();
  const reloadWallet = useSetAtom(reloadWalletAtom);
  useEffect(() => {
    if (mode === PaymentScreenMode.WALLET) reloadWallet(true);
  }, [mode, reloadWallet]);
}
