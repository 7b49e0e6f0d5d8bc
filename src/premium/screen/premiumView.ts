import { PaymentGatewayStatus } from '../../checkout/enums';
import type { Purchase } from '../purchase/usePurchase';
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

/**
 * What has become of a payment, where the user has to know. As long as nobody can tell, it lies over
 * whatever sells plans, and over the error of a record that can't be loaded.
 */
export function paymentStatus(
  { step, isUnderWay }: Pick<Purchase, 'step' | 'isUnderWay'>,
  view: PremiumView,
): PaymentGatewayStatus | undefined {
  if (step.kind === 'result') return step.status;
  const isInTheWay = view === 'plans' || view === 'error';
  return isUnderWay && isInTheWay ? PaymentGatewayStatus.PROCESSING : undefined;
}
