/*
 * Shows the summary of the payment with a single button that closes the sheet or goes back.
 */
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { useBackHandler } from '../../app/router/useBackHandler';
import { translate } from '../../app/texts';
import { Button } from '../../ui/Button';
import { PaymentTransactionMetaData } from '../constants';
import type { ResultProps } from '../status/PaymentTransactionFooter';
import { ResultPage } from '../status/ResultPage';
import { StatusSummary } from '../status/StatusSummary';

/** The pack that was won on the wheel is paid for, and the wheel waits below. */
export function SpinWheelPaymentSuccess({ payment: { rechargeStatus } }: ResultProps) {
  // Just the way out is wanted from this hook, so it is told to register no handler for the back
  // button.
  const { closeOrBack } = useBackHandler({ registerBackHandler: false });
  const done = useOneAtATime(closeOrBack);
  // A state without an entry in the table gives no message, and the summary gets undefined.
  return (
    <ResultPage
      footer={<Button text={translate('done')} onClick={done} containerStyle="h-12 rounded-full" />}
    >
      <StatusSummary
        rechargeStatus={rechargeStatus}
        message={PaymentTransactionMetaData[rechargeStatus]?.subtitle}
      />
    </ResultPage>
  );
}
