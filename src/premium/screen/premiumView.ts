import { PaymentGatewayStatus } from '../../recharge/enums';
import type { PurchaseStep } from '../purchase/purchaseState';
import { hasOnlyBanner } from '../subscription';
import type { PremiumPage } from '../usePremiumPage';

type Page = Pick<PremiumPage, 'subscriptionData' | 'view'>;

export type PremiumView = 'loading' | 'error' | 'banner' | 'document' | 'plans';

/** What the premium screen is about now. */
export function premiumView(page: Page | null, error: unknown): PremiumView {
  if (!page) return error ? 'error' : 'loading';
  if (hasOnlyBanner(page.subscriptionData, page.view)) return 'banner';
  return page.view.showIdCollection ? 'document' : 'plans';
}

interface Payment {
  step: PurchaseStep;
  /** The record doesn't tell of it yet. */
  isPending: boolean;
}

/**
 * What has become of a payment, where the user has to know. As long as nobody can tell, it lies over
 * whatever sells plans, and over the error of a record that can't be loaded.
 */
export function paymentStatus(
  { step, isPending }: Payment,
  view: PremiumView,
  page: Page | null,
): PaymentGatewayStatus | undefined {
  if (step.kind === 'result') return step.status;
  const isUnderWay = isPending || page?.view.isPaymentRunning;
  const isInTheWay = view === 'plans' || view === 'error';
  return step.kind === 'resting' && isUnderWay && isInTheWay
    ? PaymentGatewayStatus.PROCESSING
    : undefined;
}
