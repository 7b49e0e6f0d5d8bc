import type { AnalyticsEvent } from '../../app/analytics/buildRecord';
import type { PaymentData } from '../../app/componentData';
import type { PaymentRouteState } from '../PaymentRouteState';
import type { RechargeList } from '../types';

/** All that the recharge sheet and the wallet's page do differently, apart from their looks. */
export interface SurfaceSettings {
  isBottomSheet: boolean;
  /** What the host app wants the payments server to know. */
  commonBodyData?: PaymentData['commonBodyData'];
  /** Another screen lies over the page. */
  isCovered?: boolean;
  /** Where a pack is paid for, and what the payment sheet is told about it. */
  paymentPath: string;
  toPay: (list: RechargeList) => PaymentRouteState;
  /** Asks the user to verify their phone number, where some packs need that. */
  askForNumber?: () => void;
  /** What analytics are told of the opening, beside what both surfaces tell. */
  openingFields: Record<string, unknown>;
  trackOpening: (event: AnalyticsEvent) => void;
}
