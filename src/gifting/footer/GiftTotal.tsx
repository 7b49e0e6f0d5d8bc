import { type PrimitiveAtom, useAtomValue } from 'jotai';
import { Coin } from '../../ui/Coin';
import { giftPrice } from '../prices';
import type { GiftData } from '../types';

interface GiftTotalProps {
  gift: GiftData;
  quantityAtom: PrimitiveAtom<number>;
}

/** The price on the gift's tile, as many times as it will be sent. */
export function GiftTotal({ gift, quantityAtom }: GiftTotalProps) {
  const quantity = useAtomValue(quantityAtom);
  const price = giftPrice(gift) + (gift.extraGiftMeta?.extraAmount ?? 0);
  return (
    <Coin amount={price * quantity} iconSize="3.5" textSize="captionBold" textColor="secondary" />
  );
}
