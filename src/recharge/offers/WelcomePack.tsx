/*
 * Shows the welcome pack in a bottom sheet, either over another page or on its own.
 * useWelcomeOffer supplies the offer, the pay action and the rest of the request, which goes to
 * NoOffer as long as there is no offer. The route state sets the mode: if it carries
 * handleEmptyArea, a tap outside and the back button both run leave, and the sheet gets a
 * translucent ground.
 */
import { View } from 'react-native';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { useLocation } from '../../app/router/Router';
import { useReferrer } from '../../app/router/referrer';
import { useBackCloses } from '../../app/router/useBackCloses';
import { BottomSheet } from '../../ui/BottomSheet';
import { SafeAreaViewWrapper } from '../../ui/SafeAreaViewWrapper';
import { tw } from '../../ui/tw';
import type { WelcomePackRouteState } from '../types';
import { DoubleRibbonHeading } from './DoubleRibbonHeading';
import { NoOffer } from './NoOffer';
import { OfferButton } from './OfferButton';
import { useOfferShownEvent } from './useOfferShownEvent';
import { useWelcomeOffer } from './useWelcomeOffer';
import { WelcomePackBody } from './WelcomePackBody';

/** A pack of coins for who has never bought any. */
export function WelcomePack() {
  const { state } = useLocation<WelcomePackRouteState | undefined>();
  const { referrer } = useReferrer();
  // From the quick gifts banner the payment is laid over this sheet, so back returns here. From
  // elsewhere it replaces the sheet. A handleWelcomePackPayClick in the route state takes over the
  // opening and overrules both.
  const { offer, pay, ...request } = useWelcomeOffer('welcomePack', {
    staysUnderPayment: referrer === 'Quick Gifts Offer Banner',
    openPayment: state?.handleWelcomePackPayClick,
  });
  useOfferShownEvent(referrer);

  const leave = useOneAtATime(() => state?.handleEmptyArea?.());
  const isOverPage = Boolean(state?.handleEmptyArea);
  // The page below would take the button for itself, out of sight.
  useBackCloses(isOverPage, leave);

  return (
    <BottomSheet
      handleEmptyArea={isOverPage ? leave : undefined}
      containerStyle={isOverPage && 'bg-surface/70'}
    >
      {offer ? (
        <SafeAreaViewWrapper style="grow shrink bg-background">
          <DoubleRibbonHeading offer={offer} />
          <WelcomePackBody offer={offer} />
          <View style={tw.style('px-4 py-3')}>
            <OfferButton
              offer={offer}
              isEligible={offer.isEligible ?? false}
              bgColour="yellow"
              onClick={pay}
            />
          </View>
        </SafeAreaViewWrapper>
      ) : (
        <NoOffer {...request} />
      )}
    </BottomSheet>
  );
}
