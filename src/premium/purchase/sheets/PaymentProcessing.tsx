import type { PaymentGatewayStatus } from '../../../recharge/enums';
import type { PlanType } from '../../constants';

interface PaymentProcessingProps {
  paymentStatus: PaymentGatewayStatus;
  planType: PlanType;
  /** Both buttons. */
  onSuccess: () => void;
}

/** What has become of a payment. Nobody can buy below it, but everybody can leave. */
export function PaymentProcessing(_: PaymentProcessingProps) {
  return null;
}
