/*
 * Asks the user to go through the identity checks before a payout. Both "Later" and closing the
 * sheet end in onRequestClose, while "Verify" looks up the next step through useCashoutRoad and
 * opens its screen.
 */
import { useCurrency } from '../../app/hooks/useCurrency';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { translate } from '../../app/texts';
import { GenericModal } from '../../ui/modals/GenericModal';
import { useCashoutRoad } from './useCashoutRoad';

/** Tells that nothing is paid out before the identity checks, and leads to the next of them. */
export function KYCInfoModal({ onRequestClose }: { onRequestClose: () => void }) {
  const { outFlowCurrencyName } = useCurrency();
  const { findStep, openStep } = useCashoutRoad();
  const verify = useOneAtATime(async () => {
    const step = await findStep();
    // A null needs no answer here: findStep has shown its own toast where one is due.
    if (step) openStep(step);
  });
  return (
    <GenericModal
      visible
      closeModal={onRequestClose}
      buttonStacked
      data={{
        heading: translate('kycPending'),
        description: `${translate('kycIsRequired')} ${outFlowCurrencyName}`,
        leftCtaText: translate('later'),
        ctaText: translate('verify'),
      }}
      leftCtaClick={onRequestClose}
      ctaClick={verify}
      ctaProps={{ textColor: 'success' }}
    />
  );
}
