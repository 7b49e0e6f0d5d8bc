/*
 * Chooses between two looks for the end of the payment, paid or still processing, and draws the
 * chosen one with one button. Both buttons leave through the same finish, whatever their text
 * says.
 */
import { Button } from '../../ui/Button';
import { ImageUrls } from '../../ui/ImageUrls';
import { Status } from '../../ui/status/Status';
import { useExits } from '../exits';
import { getAnimationStatus } from '../status/getAnimationStatus';
import type { ResultProps } from '../status/PaymentTransactionFooter';
import { PictureResult } from './PictureResult';

/**
 * The button's text is kept with the look, so that the two can't get mixed up. PictureResult
 * doesn't read it.
 */
const success = {
  heading: 'Payment Successful',
  imageUrl: ImageUrls.PAYMENT_SUCCESS,
  isWide: true,
  text: 'Verification will start soon',
  button: 'Continue',
};

/** Also after a failure: the host looks into it. */
const processing = {
  heading: 'Payment Processing',
  imageUrl: ImageUrls.PAYMENT_PENDING,
  text: "We're processing your payment. It may take up to 45 minutes to update.\n Check your transaction history for updates.",
  button: 'Go to Profile',
};

/** The end of a payment for a promoted video. */
export function ZubiSpotPaymentStatus({ payment }: ResultProps) {
  const { finish } = useExits(payment);
  // The many states of a payment come down to one question here. Whatever getAnimationStatus
  // doesn't count as a success, a failure included, is shown as processing.
  const isPaid = getAnimationStatus(payment.rechargeStatus) === Status.SUCCESS;
  const look = isPaid ? success : processing;
  return (
    <PictureResult look={look}>
      <Button
        text={look.button}
        onClick={finish}
        bgColour="darkBg"
        textColor="yellow"
        containerStyle="h-12 rounded-full"
      />
    </PictureResult>
  );
}
