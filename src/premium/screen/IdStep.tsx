/*
 * Puts the premium header above the document upload. The mints, the menu handler and the view with
 * its subscription id are read from the premium page's context, while the handlers for leaving and
 * submitting come as props.
 */
import { View } from 'react-native';
import { tw } from '../../ui/tw';
import { IdCollection } from '../idProof/IdCollection';
import { PremiumHeader } from '../PremiumHeader';
import { usePremiumPage } from '../usePremiumPage';

interface IdStepProps {
  isPaymentPage: boolean;
  /**
   * Goes to the header, which then opens the warning on back instead of leaving.
   */
  setWarningFlag: (isOpen: boolean) => void;
  onSubmission: () => Promise<void>;
}

/** The plan is paid, and begins with the user's document. */
export function IdStep({ isPaymentPage, setWarningFlag, onSubmission }: IdStepProps) {
  const { view, mints, showMintsCount, onMenuClick } = usePremiumPage();
  return (
    <View style={tw.style('flex-1')}>
      <PremiumHeader
        isBlue
        setWarningFlag={setWarningFlag}
        mints={mints}
        showMintsCount={showMintsCount}
        onMenuClick={onMenuClick}
      />
      <IdCollection
        subscriptionId={view.subscriptionId}
        isPaymentPage={isPaymentPage}
        onSubmission={onSubmission}
      />
    </View>
  );
}
