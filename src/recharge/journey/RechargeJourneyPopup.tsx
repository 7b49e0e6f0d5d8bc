/*
 * Shows the popup that `useRechargeJourneyPopup` has decided on, and carries out the user's
 * answer. The hook owns the shown state and passes it in with its setter; this component adds the
 * picked pack, the purchase and the way out.
 */
import { useAtomValue } from 'jotai';
import { use } from 'react';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { useBackHandler } from '../../app/router/useBackHandler';
import { ModalWrapper } from '../../ui/modals/ModalWrapper';
import { SafeAreaEdges } from '../../ui/safeAreaEdges';
import { selectedRechargeAtom } from '../values';
import { JourneyOffer } from './JourneyOffer';
import { journeyContent } from './journeyContent';
import type { useRechargeJourneyPopup } from './useRechargeJourneyPopup';

export interface RechargeJourneyPopupProps
  extends Omit<ReturnType<typeof useRechargeJourneyPopup>, 'handleBack'> {
  /** Buys the picked pack. */
  onRechargeClick: () => void;
  /**
   * Must be the value that the hook was given. Otherwise the hook could count a popup for which
   * this component finds no words.
   */
  isFlashSale: boolean;
}

/** Asks somebody who leaves with a picked pack to stay. */
export function RechargeJourneyPopup({
  rechargeJourneyPopup,
  showRechargeJourneyPopup,
  setShowRechargeJourneyPopup,
  onRechargeClick,
  isFlashSale,
}: RechargeJourneyPopupProps) {
  const pack = useAtomValue(selectedRechargeAtom);
  // A page has kept its distance from the phone's lower edge, a sheet leaves that to its content.
  const edges = use(SafeAreaEdges);
  // Only the way out is wanted here. The press on the back button is handled by the hook that
  // opens the popup.
  const { closeOrBack } = useBackHandler({ registerBackHandler: false });
  const hide = () => setShowRechargeJourneyPopup(false);
  // A double tap would otherwise go back twice, and so leave the screen under this one too.
  const leave = useOneAtATime(() => {
    hide();
    closeOrBack();
  });
  function buy() {
    onRechargeClick();
    hide();
  }

  const content = journeyContent(rechargeJourneyPopup, isFlashSale);
  // The pick can change while the popup is mounted, so it is checked again here; the offer cannot
  // be drawn without a pack.
  if (!content || !pack) return null;
  // The edges are read outside the modal and provided again inside it, so that the offer keeps to
  // those of the surface it belongs to.
  return (
    <ModalWrapper
      visible={showRechargeJourneyPopup}
      closeModal={hide}
      backgroundColor="black"
      useView
    >
      <SafeAreaEdges value={edges}>
        <JourneyOffer content={content} pack={pack} onContinue={buy} onLeave={leave} />
      </SafeAreaEdges>
    </ModalWrapper>
  );
}
