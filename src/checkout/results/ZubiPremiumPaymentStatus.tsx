import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { useHistory } from '../../app/router/Router';
import { translate } from '../../app/texts';
import { EVENTS_NAME, trackZubiPremiumClickEvents } from '../../premium/events';
import { returnToPremium } from '../../premium/returnToPremium';
import { Button } from '../../ui/Button';
import { ImageUrls } from '../../ui/ImageUrls';
import { PaymentGatewayStatus } from '../enums';
import { PictureResult, type ResultLook } from './PictureResult';

const { PAYMENT_SUCCESS, ACKNOWLEDGE_SUCCESS, PAYMENT_FAILURE, ACKNOWLEDGE_GATEWAY_FAILURE } =
  PaymentGatewayStatus;

const success: ResultLook = {
  heading: 'Payment Successful',
  imageUrl: ImageUrls.PAYMENT_SUCCESS,
  isWide: true,
  // The firm blank leads to two even lines on phones of any width.
  text: 'Payment is successful. Please proceed to see your\u00A0premium user benefits.',
};
const failed: ResultLook = {
  heading: 'Payment Failed',
  imageUrl: ImageUrls.ZUBI_BLUE_PAYMENT_FAILED,
  text: 'If any amount was debited from your account, it will be refunded in 3-5 working days.',
};
const processing: ResultLook = {
  heading: 'Payment Processing',
  imageUrl: ImageUrls.PAYMENT_PENDING,
  text: 'Please wait while we process \n your payment for Zubi Blue subscription.',
};

/** In every other state somebody still looks into the payment. */
const looks: Partial<Record<PaymentGatewayStatus, ResultLook>> = {
  [PAYMENT_SUCCESS]: success,
  [ACKNOWLEDGE_SUCCESS]: success,
  [PAYMENT_FAILURE]: failed,
  [ACKNOWLEDGE_GATEWAY_FAILURE]: failed,
};

interface ZubiPremiumPaymentStatusProps {
  rechargeStatus: PaymentGatewayStatus;
  handleRetry: () => void;
  /** Hears of "Continue". */
  onSuccess?: () => void;
  /** Leaves a payment that is still looked into. Without it there is no button meanwhile. */
  onClose?: () => void;
  /** Takes the place of the usual text. */
  description?: string;
  planType?: string;
}

/** What has become of a payment for the premium subscription. */
export function ZubiPremiumPaymentStatus({
  rechargeStatus,
  handleRetry,
  onSuccess,
  onClose,
  description,
  planType = '',
}: ZubiPremiumPaymentStatusProps) {
  const history = useHistory();
  const look = looks[rechargeStatus] ?? processing;

  const track = (ItemsClicked: string) =>
    trackZubiPremiumClickEvents({ ItemsClicked, referrer: EVENTS_NAME.REFERRER, planType });

  const retry = useOneAtATime(() => {
    handleRetry();
    track('Payment Failed! Retry Clicked');
  });

  const seeBenefits = useOneAtATime(() => {
    onSuccess?.();
    track('Payment Successful! Continue Clicked');
    returnToPremium(history);
  });

  const button = (text: string, onClick: () => void) => (
    <Button
      text={text}
      onClick={onClick}
      bgColour="darkBlue"
      textColor="white"
      containerStyle="h-12 rounded-full"
    />
  );
  return (
    <PictureResult look={{ ...look, text: description || look.text }}>
      {look === success && button(translate('continue'), seeBenefits)}
      {look === failed && button(translate('retry'), retry)}
      {look === processing && onClose && button(translate('close'), onClose)}
    </PictureResult>
  );
}
