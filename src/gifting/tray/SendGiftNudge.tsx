import { useAtomValue, useSetAtom } from 'jotai';
import { useLayoutEffect, useState } from 'react';
import { useVgData } from '../../app/hooks/useVgData';
import { ToolTip } from '../../ui/tooltips/ToolTip';
import { useVgStore } from '../data/store';
import { isSendNudgeDueAtom, selectedGiftAtom } from '../trayValues';

/** Points to the send button below it, for whoever has free coins to give away. */
export function SendGiftNudge() {
  const { freeCheersEnabled, freeCheersSource } = useVgData();
  const hasGift = !!useAtomValue(selectedGiftAtom);
  const areCoinsAwaited = useVgStore((state) => state.inflowFetchCancelToken !== null);
  const [isOver, setIsOver] = useState(false);

  // A gift is selected as soon as it is known which one the coins pay for, if that is ever told.
  const isDue = !!freeCheersEnabled && (hasGift ? !isOver : areCoinsAwaited);
  const setIsDue = useSetAtom(isSendNudgeDueAtom);
  useLayoutEffect(() => {
    setIsDue(isDue);
    return () => setIsDue(false);
  }, [isDue, setIsDue]);

  if (!freeCheersEnabled || !hasGift) return null;
  const earnsReward = freeCheersSource === 'bottom_sheet';
  return (
    <ToolTip
      id="send-gift-nudge"
      text={earnsReward ? 'Tap here to send gift and claim reward' : 'Tap here to send gift'}
      arrowBias={earnsReward ? 92 : 86}
      containerStyle="bottom-full right-3"
      onHideTooltip={() => setIsOver(true)}
    />
  );
}
