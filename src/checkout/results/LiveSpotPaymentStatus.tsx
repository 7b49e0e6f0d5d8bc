/*
 * Shows the state of the payment with a message that getMessage makes from the payment and the two
 * promotion texts below, over the usual footer.
 */
import { getMessage } from '../status/getMessage';
import { PaymentTransactionFooter, type ResultProps } from '../status/PaymentTransactionFooter';
import { ResultPage } from '../status/ResultPage';
import { StatusSummary } from '../status/StatusSummary';

/**
 * The text for an unsettled payment tells when paying again is all right, so that nobody pays
 * twice meanwhile.
 */
const PROMOTION = {
  paid: 'Amount has been debited from your account.',
  unsettled:
    'Your promotion starts as soon as the payment is confirmed. If it isn’t among your past transactions in ten minutes, you can pay again.',
};

/** Any state of a payment for a live stream's promotion. */
export const LiveSpotPaymentStatus = (props: ResultProps) => (
  <ResultPage footer={<PaymentTransactionFooter {...props} />}>
    <StatusSummary
      rechargeStatus={props.payment.rechargeStatus}
      message={getMessage(props.payment, PROMOTION)}
      size="25"
    />
  </ResultPage>
);
