/*
 * Shows a modal that asks the user to verify the phone number, and opens the screen for it when
 * they agree. The parent owns the visibility and gets onClose when the user cancels or closes the
 * modal.
 */
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { RoutesList } from '../../app/router/paths';
import { useHistory } from '../../app/router/Router';
import { addReferrer, useReferrer } from '../../app/router/referrer';
import { screenPath } from '../../app/router/screenPath';
import { translate } from '../../app/texts';
import { GenericModal } from '../../ui/modals/GenericModal';
import type { UserVerificationFlowScreen } from '../enums';

interface CashoutVerificationModalProps {
  visible: boolean;
  onClose: () => void;
  /** Where the user goes on after the check. */
  flowScreen: `${UserVerificationFlowScreen}`;
}

/** Asks for the check of the phone number, without which some money doesn't move. */
export function CashoutVerificationModal({
  visible,
  onClose,
  flowScreen,
}: CashoutVerificationModalProps) {
  const history = useHistory();
  const { referrer } = useReferrer();
  // The referrer travels in the path and flowScreen in the state of the new entry. The wrapper
  // keeps a double tap from pushing the screen twice. The modal isn't closed here, so visible
  // stays as the parent has it.
  const verify = useOneAtATime(() =>
    history.push(screenPath(RoutesList.CASHOUT_VERIFICATION) + addReferrer(referrer), {
      flowScreen,
    }),
  );
  return (
    <GenericModal
      visible={visible}
      closeModal={onClose}
      buttonStacked
      data={{
        heading: translate('verify_mobile_number'),
        description: translate('verify_mobile_number_subtitle'),
        leftCtaText: translate('cancel'),
        ctaText: translate('verify'),
      }}
      leftCtaClick={onClose}
      leftCtaProps={{ textColor: 'white' }}
      ctaClick={verify}
      ctaProps={{ textColor: 'yellow' }}
    />
  );
}
