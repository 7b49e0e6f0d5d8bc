import type { PaymentOption } from '../../constants';

interface MintsPaymentProps {
  paymentOption: PaymentOption;
  handleSelect: (option: PaymentOption) => void;
  /** Rupees. */
  finalPriceForUser: number;
  /** A purchase has begun, and the sheet stays until it is known how it goes on. */
  loading: boolean;
  handleCtaClick: () => void;
  onClose: () => void;
}

/** Money or mints. */
export function MintsPayment(_: MintsPaymentProps) {
  return null;
}
