import { type PrimitiveAtom, useAtomValue } from 'jotai';
import { Coin } from '../../ui/Coin';
import { priceWithTheme } from '../data/prices';
import type { GiftData } from '../data/types';

interface GiftTotalProps {
  gift: GiftData;
  quantityAtom: PrimitiveAtom<number>;
}

/** The price on the gift's tile, as many times as it will be sent. */
export function GiftTotal({ gift, quantityAtom }: GiftTotalProps) {
  const quantity = useAtomValue(quantityAtom);
  return (
    <Coin
      amount={priceWithTheme(gift) * quantity}
      iconSize="3.5"
      textSize="captionBold"
      textColor="secondary"
    />
  );
}
