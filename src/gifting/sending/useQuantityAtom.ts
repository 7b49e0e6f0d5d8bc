import { atom, useStore } from 'jotai';
import { useEffect, useState } from 'react';
import { giftIdToSendAtom } from '../trayValues';

/**
 * How many of the gift to send: one, until the sender wants more of it. In an atom, so that only
 * what shows the number is drawn again with it.
 */
export function useQuantityAtom() {
  const store = useStore();
  const [quantityAtom] = useState(() => atom(1));
  useEffect(
    () => store.sub(giftIdToSendAtom, () => store.set(quantityAtom, 1)),
    [store, quantityAtom],
  );
  return quantityAtom;
}
