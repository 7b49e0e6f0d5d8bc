import { useAtomValue } from 'jotai';
import { useVgData } from '../../app/hooks/useVgData';
import { ToolTip } from '../../ui/tooltips/ToolTip';
import { selectedGiftAtom } from '../trayValues';

/** Points to the send button below it, for whoever has free coins to give away. */
export function SendGiftNudge() {
  const { freeCheersEnabled, freeCheersSource } = useVgData();
  const hasGift = !!useAtomValue(selectedGiftAtom);
  if (!freeCheersEnabled || !hasGift) return null;
  const earnsReward = freeCheersSource === 'bottom_sheet';
  return (
    <ToolTip
      id="send-gift-nudge"
      text={earnsReward ? 'Tap here to send gift and claim reward' : 'Tap here to send gift'}
      arrowBias={earnsReward ? 92 : 86}
      containerStyle="bottom-full right-3"
    />
  );
}
