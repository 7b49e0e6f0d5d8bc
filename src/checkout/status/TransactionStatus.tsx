/*
 * Puts together the general result page: the summary of the status, the buttons in the footer and,
 * after a success, a video. The payment comes through the props, but the video's data comes from
 * the route state.
 */
import { View } from 'react-native';
import { isVideoPlayerAvailable } from '../../ui/hostViews/VideoPlayer';
import { tw } from '../../ui/tw';
import { PaymentGatewayStatus } from '../enums';
import { usePaymentRouteState } from '../paymentOpening';
import { getMessage } from './getMessage';
import { PaymentOnboarding } from './PaymentOnboarding';
import { PaymentTransactionFooter, type ResultProps } from './PaymentTransactionFooter';
import { ResultPage } from './ResultPage';
import { StatusSummary } from './StatusSummary';

/** Any state of a payment that has no page of its own. */
export function TransactionStatus(props: ResultProps) {
  const { payment } = props;
  const { rechargeStatus } = payment;
  const { paymentOnboardingMeta } = usePaymentRouteState();
  // Just the acknowledged success counts. PAYMENT_SUCCESS already has the success animation, but
  // it doesn't bring up the video yet.
  const isPaid = rechargeStatus === PaymentGatewayStatus.ACKNOWLEDGE_SUCCESS;
  return (
    <ResultPage footer={<PaymentTransactionFooter {...props} />}>
      <StatusSummary rechargeStatus={rechargeStatus} message={getMessage(payment)} />
      {isPaid && isVideoPlayerAvailable && (
        <View style={tw.style('mt-4')}>
          <PaymentOnboarding data={paymentOnboardingMeta} />
        </View>
      )}
    </ResultPage>
  );
}
