import { useEffect, useRef, useState } from 'react';
import { Text } from 'react-native';
import { tw } from '../../../ui/tw';
import { useBid } from './useBid';

const STEPS = 5;
const TICK = 100;

/** The digits climb while the coins arrive. Nothing but them draws again for it. */
export function BidAmount({ itemId }: { itemId: string }) {
  const bid = useBid(itemId);
  const [shown, setShown] = useState(bid);
  const held = useRef(bid);

  useEffect(() => {
    const show = (amount: number) => {
      held.current = amount;
      setShown(amount);
    };
    const step = Math.floor((bid - held.current) / STEPS);
    if (step < 1) return show(bid);

    // The first coin is still on its way at the first tick.
    let isFirst = true;
    const ticking = setInterval(() => {
      if (!isFirst) show(Math.min(held.current + step, bid));
      isFirst = false;
      if (held.current === bid) clearInterval(ticking);
    }, TICK);
    return () => {
      clearInterval(ticking);
      // Else the digits would stand still for as long as somebody taps fast.
      show(bid);
    };
  }, [bid]);

  return (
    <Text numberOfLines={1} style={tw.style('captionBold text-white shrink')}>
      {shown}
    </Text>
  );
}
