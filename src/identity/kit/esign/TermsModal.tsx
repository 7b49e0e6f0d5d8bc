/*
 * Shows the whole agreement in a full-screen modal that scrolls by itself. The parent owns the
 * visibility: closing merely reports false, and the modal goes once the parent passes that back.
 * The memo skips redraws while the flag, the setter and the contract stay the same.
 */
import { memo } from 'react';
import { ScrollView } from 'react-native';
import { FullScreenModal } from '../../../ui/modals/FullScreenModal';
import { useTailwind } from '../../../ui/themed/useTailwind';
import type { EsignTerms } from '../types';
import { useTranslation } from '../useTranslation';
import { TermsPages } from './TermsPages';

interface TermsModalProps extends Pick<EsignTerms, 'contract'> {
  isTermsModalOpen: boolean;
  /**
   * Called with false here; the form's link is what passes true.
   */
  setTermsModal: (isOpen: boolean) => void;
}

/** The agreement to read through. */
export const TermsModal = memo(function TermsModal({
  isTermsModalOpen,
  setTermsModal,
  contract,
}: TermsModalProps) {
  const tw = useTailwind();
  const { translate } = useTranslation();
  return (
    <FullScreenModal
      visible={isTermsModalOpen}
      closeModal={() => setTermsModal(false)}
      title={translate('terms_and_conditions')}
    >
      <ScrollView contentContainerStyle={tw.style('px-4 pb-4')}>
        <TermsPages contract={contract} />
      </ScrollView>
    </FullScreenModal>
  );
});
