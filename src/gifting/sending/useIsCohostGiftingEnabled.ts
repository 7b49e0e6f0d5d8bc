import { useAtomValue } from 'jotai';
import { useVgData } from '../../app/hooks/useVgData';
import { cohostGiftingEnabledAtom } from '../../app/screenValues';

/** Whether a gift may go to somebody else on the stage than the host of the live stream. */
export function useIsCohostGiftingEnabled(): boolean {
  const isEnabled = useAtomValue(cohostGiftingEnabledAtom);
  const { isLiveStreamVg } = useVgData();
  return isEnabled && isLiveStreamVg;
}
