/*
 * Fills an error screen with the reason that came along in the route's state, and leaves by its
 * button.
 */
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { useLocation } from '../../app/router/Router';
import { useBackHandler } from '../../app/router/useBackHandler';
import { translate } from '../../app/texts';
import { ErrorScreen } from '../../ui/ErrorScreen';
import type { PaymentMethodsData } from '../types';

/** Tells a user who may not buy coins why. */
export function BlockedRecharge() {
  // State may be missing when the screen is opened directly. An empty message becomes undefined,
  // so that ErrorScreen falls back to its own text.
  const { state } = useLocation<{ blockedRechargeData?: PaymentMethodsData } | undefined>();
  const leave = useOneAtATime(useBackHandler().closeOrBack);
  return (
    <ErrorScreen
      title=""
      subtitle={state?.blockedRechargeData?.rechargeBlockedMessage || undefined}
      btnText={translate('close')}
      onRefresh={leave}
    />
  );
}
