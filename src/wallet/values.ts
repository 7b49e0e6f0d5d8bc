import { atom } from 'jotai';

/** Set after a payment: whichever of the wallet's pages is shown clears it and loads again. */
export const reloadWalletAtom = atom(false);
