import { PROCESSING_DESC } from '../../premium/constants';
import { useExits } from '../exits';
import type { ResultProps } from '../status/PaymentTransactionFooter';
import { ZubiPremiumPaymentStatus } from './ZubiPremiumPaymentStatus';

/** The premium page's own view of a payment, on the payment sheet. */
export function PremiumResult({ payment }: ResultProps) {
  const { rechargeStatus, isUnsettled, handleRetry } = payment;
  const { leave } = useExits(payment);
  return (
    <ZubiPremiumPaymentStatus
      rechargeStatus={rechargeStatus}
      handleRetry={handleRetry}
      onClose={leave}
      description={isUnsettled ? PROCESSING_DESC : undefined}
    />
  );
}
