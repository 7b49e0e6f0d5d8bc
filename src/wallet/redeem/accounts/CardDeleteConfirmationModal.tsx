/*
 * Asks for confirmation before an account is deleted, and leaves both the deletion and the closing
 * to the parent. It is visible for as long as it is mounted, so the parent closes it by no longer
 * rendering it.
 */
import { translate } from '../../../app/texts';
import { GenericModal } from '../../../ui/modals/GenericModal';
import type { PayoutAccountRecord } from '../../cashoutTypes';

interface CardDeleteConfirmationModalProps {
  /** The account to delete. */
  bank: PayoutAccountRecord;
  onRequestClose: () => void;
  onDelete: () => void;
  /**
   * Disables only the delete button; cancel still works meanwhile.
   */
  isDeleting: boolean;
}

export function CardDeleteConfirmationModal({
  bank,
  onRequestClose,
  onDelete,
  isDeleting,
}: CardDeleteConfirmationModalProps) {
  // The highlighted part is the identifier's last four characters: XXXX1234 gives 1234.
  return (
    <GenericModal
      visible
      closeModal={onRequestClose}
      buttonStacked
      data={{
        heading: translate('delete_bank'),
        description: translate('delete_bank_description'),
        highlightedDescription: bank.identifier?.slice(-4),
        leftCtaText: translate('cancel'),
        ctaText: translate('delete'),
      }}
      leftCtaClick={onRequestClose}
      ctaClick={onDelete}
      ctaProps={{
        textColor: 'red',
        disabled: isDeleting,
        disabledBgColour: 'surface',
        disabledTextColour: 'disabled',
      }}
    />
  );
}
