import { useLivestreamData } from '../app/hooks/useLivestreamData';
import { useOneAtATime } from '../app/hooks/useOneAtATime';
import { hostHas } from '../app/host/callHost';
import { LivestreamModule } from '../app/host/LivestreamModule';
import { ZubiSpotPayment } from '../app/host/ZubiSpotPayment';
import { RoutesList } from '../app/router/paths';
import { useHistory } from '../app/router/Router';
import { addReferrer } from '../app/router/referrer';
import { screenPath } from '../app/router/screenPath';
import { useBackHandler } from '../app/router/useBackHandler';
import { PaymentScreenMode } from '../recharge/enums';
import { PaymentGatewayStatus } from './enums';
import { promotionStatus, transactionData } from './hostAnswer';
import { openGiftTray } from './openGiftTray';
import type { Payment } from './Payment';
import { useHostPayment, usePaymentRouteState } from './paymentOpening';
import { mustStay } from './state';
import { purposeOf, type Step, stepsOut, type Way } from './waysOut';

const { LIVE_SPOT_PAYMENT, SPOT_PAYMENT, HOST_LED_GAMES, FEED_VG } = PaymentScreenMode;
const { ACKNOWLEDGE_SUCCESS, ACKNOWLEDGE_FAILURE, PAYMENT_FAILURE } = PaymentGatewayStatus;

/**
 * The ways out of the payment sheet. What is paid for decides where each leads, and what the host is
 * told.
 */
export interface Exits {
  /** Whether a tap beside the sheet may leave it. */
  closesOnTap: boolean;
  /** A tap beside the sheet, and the button under a payment that can't be settled yet. */
  leave: () => void;
  /** The hardware back button. Always true: the press is taken, also while the user has to stay. */
  goBack: () => true;
  /** The button under a success. */
  finish: () => void;
  /** Where that leads: to the gifts, out of the module, or to the past transactions. */
  finishesWith: 'gifts' | 'close' | 'history';
  /** The button under a failure that can't be tried again. */
  giveUp: () => void;
}

/** A mistaken tap must not take away the button that says how it goes on. */
const STAYS_AFTER_FAILURE: string[] = [SPOT_PAYMENT, LIVE_SPOT_PAYMENT];

export function useExits(payment: Payment): Exits {
  const history = useHistory();
  const { closeAction, closeOrBack } = useBackHandler({ registerBackHandler: false });
  const { mode } = usePaymentRouteState();
  const { entity, redirectionMetaData = '' } = useHostPayment();
  const isInLiveRoom = useLivestreamData().livestreamId !== 'unknown';
  const purpose = purposeOf({ mode, entity, isInLiveRoom });
  const { rechargeStatus } = payment;

  const steps: Record<Step, () => void> = {
    'tell promotion': () =>
      ZubiSpotPayment.paymentCallback(
        promotionStatus(rechargeStatus),
        redirectionMetaData,
        transactionData(payment),
      ),
    'tell live promotion': () => {
      if (hostHas('LiveStream', 'onLiveSpotPaymentResult')) {
        LivestreamModule.onLiveSpotPaymentResult(rechargeStatus);
      } else closeOrBack();
    },
    'tell live room': () =>
      LivestreamModule.paymentCallback(
        rechargeStatus === ACKNOWLEDGE_SUCCESS ? 'SUCCESS' : 'FAILURE',
        purpose === HOST_LED_GAMES ? 'hostLedGames' : redirectionMetaData,
        transactionData(payment),
      ),
    back: closeOrBack,
    close: closeAction,
    gifts: () => openGiftTray(history, 'transaction_status', mode === FEED_VG),
    history: () =>
      history.replace(
        purpose === LIVE_SPOT_PAYMENT
          ? screenPath(RoutesList.LIVE_SPOT_TRANSACTION_HISTORY)
          : screenPath(RoutesList.FULLSCREEN_WALLET_TRANSACTION_HISTORY) +
              addReferrer('transaction_status'),
      ),
  };

  const take = useOneAtATime((way: Way) => {
    // After a close the sheet still stands for a moment, and the host has been told.
    if (!history.entries.length) return;
    for (const step of stepsOut(way, purpose, rechargeStatus)) steps[step]();
  });

  const hasFailed = [ACKNOWLEDGE_FAILURE, PAYMENT_FAILURE].includes(rechargeStatus);
  return {
    closesOnTap: !mustStay(payment) && !(hasFailed && STAYS_AFTER_FAILURE.includes(purpose)),
    leave: () => take('leave'),
    goBack() {
      if (!mustStay(payment)) take('goBack');
      return true;
    },
    finish: () => take('finish'),
    finishesWith: stepsOut('finish', purpose, rechargeStatus).at(-1) as Exits['finishesWith'],
    giveUp: () => take('giveUp'),
  };
}
