/*
 * Decides by name which page a payment gets. What is sold counts before the screen the user came
 * from, and whatever matches neither gets the general 'status' page.
 */
import { PaymentSourceScreen } from '../../recharge/enums';
import type { PaymentRouteState } from '../../recharge/PaymentRouteState';
import { Status } from '../../ui/status/Status';
import type { CheckoutState } from '../state';
import { getAnimationStatus } from './getAnimationStatus';

/** The pages for what has become of a payment. */
export type ResultView =
  | 'status'
  | 'promotion'
  | 'premium'
  | 'live promotion'
  | 'welcome pack'
  | 'spin wheel'
  | 'welcome back';

/** For what the host, or the premium page, sells. They take over once the payment has ended. */
const endsByEntity: Record<string, ResultView | undefined> = {
  SPOT: 'promotion',
  ZUBI_PREMIUM: 'premium',
};

/**
 * Used for successes only: a failed payment from WELCOME_PACK gets 'status'.
 */
const successesBySource: Partial<Record<PaymentSourceScreen, ResultView>> = {
  [PaymentSourceScreen.WELCOME_PACK]: 'welcome pack',
  [PaymentSourceScreen.SPIN_WHEEL]: 'spin wheel',
  [PaymentSourceScreen.WELCOME_BACK]: 'welcome back',
};

const { SUCCESS, FAILURE } = Status;

export function resultView(
  { rechargeStatus, isUnsettled, isForOtherPack }: CheckoutState,
  entity = '',
  sourceScreen?: PaymentRouteState['sourceScreen'],
): ResultView {
  // Returned before the status is looked at, so this page also covers a payment that is still
  // running.
  if (entity === 'LIVE_SPOT') return 'live promotion';
  const end = getAnimationStatus(rechargeStatus);
  const own = endsByEntity[entity];
  // An unsettled payment may still look pending, so it has to be named here besides the two ends.
  // Otherwise SPOT would get the general page.
  if (own && (isUnsettled || end === SUCCESS || end === FAILURE)) return own;
  if (end !== SUCCESS || isForOtherPack || !sourceScreen) return 'status';
  return successesBySource[sourceScreen] ?? 'status';
}
