/*
 * Shows the welcome-back offer in a bottom sheet, and a loading, error or empty screen as long as
 * there is no offer.
 */
import { useBackHandler } from '../../app/router/useBackHandler';
import { BottomSheet } from '../../ui/BottomSheet';
import { useIsInLivestream } from '../../ui/shells/useIsInLivestream';
import { NoOffer } from './NoOffer';
import { useWelcomeOffer } from './useWelcomeOffer';
import { WelcomeBackCard } from './WelcomeBackCard';

/** A pack of coins for who has bought some long ago. */
export function WelcomeBack() {
  // What remains besides the offer and `pay` tells `NoOffer` which of its screens to show.
  const { offer, pay, ...request } = useWelcomeOffer('welcomeBack', { staysUnderPayment: true });
  const { closeAction, closeOrBack } = useBackHandler();
  const isInLivestream = useIsInLivestream();

  // The sheet gives up its own background only once the card is there to bring one.
  return (
    <BottomSheet
      handleEmptyArea={isInLivestream ? closeAction : closeOrBack}
      style={offer && 'bg-transparent'}
    >
      {offer ? <WelcomeBackCard offer={offer} onPay={pay} /> : <NoOffer {...request} />}
    </BottomSheet>
  );
}
