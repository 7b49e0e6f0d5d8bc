/*
 * Chooses the page for a payment's current state and draws it, with a close icon above it where
 * needed. `resultView` turns the payment, what is sold and the screen it came from into a name,
 * and `views` turns that name into a component. The choice is made at each render, so the page
 * changes as the payment moves on.
 */
import { useAtomValue } from 'jotai';
import type { ComponentType } from 'react';
import { baseComponentDataAtom } from '../../app/screenValues';
import { translate } from '../../app/texts';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { tw } from '../../ui/tw';
import { useExits } from '../exits';
import { useHostPayment, usePaymentRouteState } from '../paymentOpening';
import { LiveSpotPaymentStatus } from '../results/LiveSpotPaymentStatus';
import { PremiumResult } from '../results/PremiumResult';
import { SpinWheelPaymentSuccess } from '../results/SpinWheelPaymentSuccess';
import { WelcomeBackSuccess } from '../results/WelcomeBackSuccess';
import { WelcomePackSuccess } from '../results/WelcomePackSuccess';
import { ZubiSpotPaymentStatus } from '../results/ZubiSpotPaymentStatus';
import type { ResultProps } from './PaymentTransactionFooter';
import { type ResultView, resultView } from './resultView';
import { TransactionStatus } from './TransactionStatus';

/**
 * The full `Record` makes the compiler ask for a component whenever a name is added to
 * `ResultView`.
 */
const views: Record<ResultView, ComponentType<ResultProps>> = {
  status: TransactionStatus,
  promotion: ZubiSpotPaymentStatus,
  premium: PremiumResult,
  'live promotion': LiveSpotPaymentStatus,
  'welcome pack': WelcomePackSuccess,
  'spin wheel': SpinWheelPaymentSuccess,
  'welcome back': WelcomeBackSuccess,
};

/** All that the payment sheet shows once a payment has begun. */
export function PaymentTransactionStatus(props: ResultProps) {
  const { entity } = useHostPayment();
  const { sourceScreen } = usePaymentRouteState();
  const { closesOnTap, leave } = useExits(props.payment);
  // While there is no component data, the area counts as present, since `!undefined` is true. Only
  // an explicit flag from the host takes it away.
  const hasTapArea = !useAtomValue(baseComponentDataAtom)?.shouldRemoveExtraTapableArea;

  const view = resultView(props.payment, entity, sourceScreen);
  // The components are constants of the module. A new render with the same view therefore keeps
  // the page mounted, with its state.
  const View = views[view];
  // An iPhone has no back button, and not every button of a result leads out.
  const needsClose = view === 'live promotion' || (closesOnTap && !hasTapArea);
  return (
    <>
      {needsClose && (
        <Icon
          iconUrl={ImageUrls.CLOSE}
          onPress={leave}
          accessibilityLabel={translate('close')}
          hitSlop={{ top: 12, right: 12, bottom: 12, left: 12 }}
          wrapperStyle={tw.style('self-start ml-4 mt-4')}
        />
      )}
      <View {...props} />
    </>
  );
}
