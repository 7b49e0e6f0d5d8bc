import { useAtom } from 'jotai';
import { useEffect } from 'react';
import { reloadWalletAtom } from './values';

/** For a page of the wallet: loads again what a payment has changed. */
export function useReloadWhenPaid(reload: () => void) {
  const [isReloadWanted, setIsReloadWanted] = useAtom(reloadWalletAtom);
  useEffect(() => {
    if (!isReloadWanted) return;
    setIsReloadWanted(false);
    reload();
  }, [isReloadWanted, setIsReloadWanted, reload]);
}
