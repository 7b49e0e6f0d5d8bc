/*
 * Decides what a press on back does on a surface that sells coins: leave, close the popup, or open
 * it. It asks only users in two of the experiment's variants who have picked a pack, and only if
 * the editors have words for the moment and the counts are below their limits. The caller renders
 * the popup from the returned state and can send its own back buttons through the same handler.
 */
import { useStore } from 'jotai';
import { useCallback, useState } from 'react';
import { LIVE_EXPERIMENTS } from '../../app/experiments/liveExperiments';
import { useVariant } from '../../app/experiments/useVariant';
import { useIsOpen } from '../../app/hooks/useIsOpen';
import { useLatest } from '../../app/hooks/useLatest';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { useBackHandler } from '../../app/router/useBackHandler';
import { JSON_STORE_KEYS } from '../../ui/documents/documentKeys';
import { useJsonStore } from '../../ui/documents/useJsonStore';
import { selectedRechargeAtom } from '../values';
import { journeyContent } from './journeyContent';
import { mayShowPopup, readPopupCounts, storePopupCounts } from './popupCounts';
import type { RechargeJourneyMeta } from './types';

const { name, variants } = LIVE_EXPERIMENTS.RECHARGE_JOURNEY_POPUP;

interface SurfaceState {
  /** The back button belongs to another screen, which lies over this one. */
  isCovered: boolean;
  isFlashSale: boolean;
}

/** Looks after the way back from a surface that sells coins: now and then, a popup asks to stay. */
export function useRechargeJourneyPopup({ isCovered, isFlashSale }: SurfaceState) {
  const variant = useVariant({ expName: name });
  const isTried = variant === variants.VARIANT2 || variant === variants.VARIANT3;
  const { data: meta } = useJsonStore<RechargeJourneyMeta>(JSON_STORE_KEYS.RECHARGE_JOURNEY_META);
  const [isShown, setIsShown] = useState(false);

  const values = useStore();
  const isOpen = useIsOpen();
  // The handler goes on after a wait, when the `isCovered` that it closed over may be out of date.
  const latest = useLatest({ isCovered });
  const { closeOrBack } = useBackHandler({ registerBackHandler: false });

  // A second quick press would leave under the popup that the first one has just opened.
  const handleBack = useOneAtATime(async () => {
    // The pick is read at the press, so picking a pack causes no render here.
    const canAsk = isTried && journeyContent(meta, isFlashSale) && values.get(selectedRechargeAtom);
    if (!meta || !canAsk) {
      closeOrBack();
      return;
    }
    // With the popup open, back only closes it and counts nothing; the press after that is judged
    // afresh.
    if (isShown) {
      setIsShown(false);
      return;
    }
    const { today, ever } = await readPopupCounts();
    // While the counts were read, the surface may have closed or a payment may have covered it.
    // Going on would show a popup, or go back, on the wrong screen.
    if (!isOpen.current || latest.current.isCovered) return;
    if (!mayShowPopup(meta, { today, ever })) {
      closeOrBack();
      return;
    }
    setIsShown(true);
    // Counted when shown, whatever the user answers: 0 today and 2 ever become 1 and 3. An `ever`
    // of NaN cannot get here, since the check above refuses it.
    storePopupCounts({ today: today + 1, ever: ever + 1 });
  });

  const onBackPressed = useCallback(() => {
    handleBack();
    // Answers at once that the press is taken, because the decision itself comes later.
    return true;
  }, [handleBack]);
  // Registered only while uncovered, so that a screen above gets its own presses.
  useBackHandler({ registerBackHandler: !isCovered, onBackPressed });

  return {
    rechargeJourneyPopup: meta,
    showRechargeJourneyPopup: isShown,
    setShowRechargeJourneyPopup: setIsShown,
    handleBack,
  };
}
