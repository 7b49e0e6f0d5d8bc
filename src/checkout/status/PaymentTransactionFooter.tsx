/*
 * Picks the buttons under a payment's result, first by whether the payment is unsettled and then
 * by its `rechargeStatus`. The ways out come from `useExits`, while another attempt goes through
 * the payment's own handlers. A status without a case gets no button.
 */
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { translate } from '../../app/texts';
import { Button, type ButtonProps } from '../../ui/Button';
import { PaymentGatewayStatus } from '../enums';
import { useExits } from '../exits';
import type { Payment } from '../Payment';
import { useHostPayment } from '../paymentOpening';

export interface ResultProps {
  payment: Payment;
  /** With a single one there is no other to try. */
  numberOfPaymentOptions: number;
}

const {
  ACKNOWLEDGE_SUCCESS,
  PAYMENT_FAILURE,
  ACKNOWLEDGE_REJECT,
  ACKNOWLEDGE_GATEWAY_FAILURE,
  ACKNOWLEDGE_FAILURE,
  TRY_LATER,
} = PaymentGatewayStatus;

const quiet = { bgColour: 'surface', textColor: 'primary' } as const;

/**
 * The props are spread last, so a caller can override the size and shape given here.
 */
const FooterButton = (props: ButtonProps) => (
  <Button textSize="body2Bold" containerStyle="h-12 rounded-full" {...props} />
);

/** The buttons that lead on from a payment. */
export function PaymentTransactionFooter({ payment, numberOfPaymentOptions }: ResultProps) {
  const { leave, finish, finishesWith, giveUp } = useExits(payment);
  const { successRedirectionCtaText } = useHostPayment();
  const retry = useOneAtATime(payment.handleRetry);

  // Asked before the switch: an unsettled payment can stand at ACKNOWLEDGE_PROCESSING, for which
  // the switch has no button, and the user would be left without one.
  if (payment.isUnsettled) {
    return <FooterButton text={translate('close')} onClick={leave} {...quiet} />;
  }
  switch (payment.rechargeStatus) {
    case ACKNOWLEDGE_SUCCESS: {
      if (finishesWith === 'history') {
        return (
          <FooterButton
            text={translate('seePastTransaction')}
            onClick={finish}
            bgColour="background"
            textColor="secondary"
          />
        );
      }
      const text = translate(finishesWith === 'gifts' ? 'continueGifting' : 'close');
      // With `||` an empty text from the host gives way to the translated one too, which `??`
      // would not do.
      return <FooterButton text={successRedirectionCtaText || text} onClick={finish} />;
    }
    case PAYMENT_FAILURE:
    case ACKNOWLEDGE_REJECT:
    case ACKNOWLEDGE_GATEWAY_FAILURE:
      return (
        <>
          {numberOfPaymentOptions > 1 && (
            <FooterButton text={translate('tryOther')} onClick={payment.handleReset} />
          )}
          <FooterButton
            text={translate('retry')}
            onClick={retry}
            bgColour="background"
            textColor="disabled"
          />
        </>
      );
    // `giveUp` and `leave` end differently. In the tests, Close closes everything after
    // ACKNOWLEDGE_FAILURE, but returns to the screen below from an unsettled payment.
    case ACKNOWLEDGE_FAILURE:
      return <FooterButton text={translate('close')} onClick={giveUp} {...quiet} />;
    case TRY_LATER:
      return <FooterButton text={translate('understood')} onClick={giveUp} {...quiet} />;
    default:
      return null;
  }
}
