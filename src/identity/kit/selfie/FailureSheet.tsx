/*
 * Shows a failed status in a modal, with the server's reason as its subtitle. The retry button and
 * both ways of closing call the same onClose, so a retry takes the sheet away and sends nothing by
 * itself.
 */
import { ModalWrapper } from '../../../ui/modals/ModalWrapper';
import { GenericTransactionStatus } from '../../../ui/status/GenericTransactionStatus';
import { ThemedButton } from '../../../ui/themed/ThemedButton';
import { GuardianKycStatus } from '../constants';
import { useTranslation } from '../useTranslation';

interface FailureSheetProps {
  visible: boolean;
  /** The server's. */
  reason?: string;
  onClose: () => void;
}

/** Tells that the selfie isn't that of the person on the card. */
export function FailureSheet({ visible, reason, onClose }: FailureSheetProps) {
  const { translate } = useTranslation();
  // The constants are spread first so that the subtitle and status given here win. An empty reason
  // falls back as well.
  return (
    <ModalWrapper visible={visible} closeModal={onClose}>
      <GenericTransactionStatus
        {...GuardianKycStatus}
        subtitle={reason || GuardianKycStatus.subtitle}
        status="FAILURE"
        animatedBubbleStyle="mt-6"
        onClose={onClose}
        TopCTA={
          <ThemedButton
            text={translate('retry')}
            bgColour="secondaryCta"
            textColor="primaryCta"
            onClick={onClose}
            containerStyle="px-8 h-11 rounded-lg"
          />
        }
      />
    </ModalWrapper>
  );
}
