import { useBackCloses } from '../../app/router/useBackCloses';
import type { PaymentGatewayStatus } from '../../checkout/enums';
import { PlanType } from '../constants';
import { totalOf } from '../subscription';
import { hasOpenSheet } from './purchaseState';
import { MintsPayment } from './sheets/MintsPayment';
import { PaymentProcessing } from './sheets/PaymentProcessing';
import type { Purchase } from './usePurchase';

interface PurchaseSheetsProps {
  purchase: Purchase;
  /** What has become of a payment. */
  paymentStatus?: PaymentGatewayStatus;
}

/** What a purchase lays over all of the premium screen. */
export function PurchaseSheets({ purchase, paymentStatus }: PurchaseSheetsProps) {
  const { step, selectedOption, closeSheet } = purchase;
  const isChoosing = hasOpenSheet(step);
  const isPaying = step.kind === 'paying in mints';
  // While mints are moving it stays, and so does the user: only here they hear what has become of it.
  useBackCloses(isChoosing, closeSheet);

  return (
    <>
      {isChoosing && (
        <MintsPayment
          paymentOption={purchase.paymentOption}
          handleSelect={purchase.handlePaymentSelection}
          finalPriceForUser={totalOf(selectedOption) ?? 0}
          loading={step.kind !== 'choosing'}
          handleCtaClick={purchase.openPaymentWebSdk}
          onClose={isPaying ? undefined : closeSheet}
        />
      )}
      {paymentStatus && (
        <PaymentProcessing
          paymentStatus={paymentStatus}
          // Only a payment in mints has buttons here, and those buy no other plans.
          planType={PlanType.BLUE}
          onSuccess={purchase.goOn}
        />
      )}
    </>
  );
}
