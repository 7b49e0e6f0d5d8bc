/*
 * Fills the generic modal with the notice of a 10% deduction. It keeps no state: the parent sets
 * modalOpen, and has to clear it when onRequestClose is called.
 */
import { translate } from '../../app/texts';
import { GenericModal } from '../../ui/modals/GenericModal';

interface TaxApplicableModalProps {
  modalOpen: boolean;
  onRequestClose: () => void;
}

export const TaxApplicableModal = ({ modalOpen, onRequestClose }: TaxApplicableModalProps) => (
  <GenericModal
    visible={modalOpen}
    closeModal={onRequestClose}
    data={{
      heading: translate('taxApplicable'),
      description: 'TDS at the rate of 10% on withdrawal amount will be deducted',
      ctaText: translate('close'),
    }}
  />
);
