import { PROCESSING_DESC } from '../../premium/constants';
import { PaymentGatewayStatus } from '../enums';
import { useExits } from '../exits';
import type { ResultProps } from '../status/PaymentTransactionFooter';
import { ZubiPremiumPaymentStatus } from './ZubiPremiumPaymentStatus';

/** The premium page's own view of a payment, on the payment sheet. */
export function PremiumResult({ payment }: ResultProps) {
  const { rechargeStatus, isUnsettled, currentOrder, handleRetry } = payment;
  const { leave } = useExits(payment);
  // When our server has refused to confirm an order, the bank may have the money all the same.
  const isUnconfirmed = currentOrder && rechargeStatus === PaymentGatewayStatus.PAYMENT_FAILURE;
  return (
    <ZubiPremiumPaymentStatus
      rechargeStatus={rechargeStatus}
      // The page below reads how the plan stands.
      handleRetry={isUnconfirmed ? leave : handleRetry}
      onClose={leave}
      description={isUnsettled ? PROCESSING_DESC : undefined}
    />
  );
}
