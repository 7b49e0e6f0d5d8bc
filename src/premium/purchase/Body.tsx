/*
 * Chooses what fills the premium page and whether anything can be bought there. The page context
 * says which plan the user has and which is on show, `purchase` holds the selected option and
 * starts the payment. From both follows `isOnSale`, on which the footer, the price breakup and the
 * room at the bottom depend.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { isAndroid } from '../../app/constants';
import { openChromeCustomTab, openUrl } from '../../app/links';
import { useBackCloses } from '../../app/router/useBackCloses';
import { useTapShield } from '../../ui/modals/ModalTapShield';
import { SafeAreaViewWrapper } from '../../ui/SafeAreaViewWrapper';
import { tw } from '../../ui/tw';
import { PlanType } from '../constants';
import { EVENTS_NAME, trackZubiPremiumClickEvents } from '../events';
import { PremiumInfoVariant } from '../plans/PremiumInfoVariant';
import { ControlBody } from '../status/ControlBody';
import { PlanInfoV2 } from '../status/PlanInfoV2';
import { opensWithPlans } from '../subscription';
import { usePremiumPage } from '../usePremiumPage';
import { buyButtonText } from './order';
import { Footer } from './sheets/Footer';
import { PriceBreakupSheet } from './sheets/PriceBreakupSheet';
import type { Purchase } from './usePurchase';

interface BodyProps {
  purchase: Purchase;
  /** What has become of a payment lies over the page, so nothing is sold there. */
  isCovered: boolean;
}

/** The plans on sale, or the one that the user has, and below them the price and the buy button. */
export function Body({ purchase, isCovered }: BodyProps) {
  const page = usePremiumPage();
  const { subscriptionData, view, planType, extendPlan } = page;
  const { selectedOption, handleOptionSelect } = purchase;
  // Both the plans on sale and ControlBody get the same selection, so the footer's price fits
  // whichever of them is shown.
  const choice = { selectedOption, handleOptionSelect };
  // The buy button comes up where the user has just asked for more of the plan.
  useTapShield(extendPlan.extend);
  // A covered page sells nothing, whatever the rest says. Otherwise a user who may not pay at the
  // moment still gets the footer after asking for an extension.
  const isOnSale = !isCovered && (view.allowUserToMakePayment || extendPlan.extend);

  const [showPriceBreakup, setShowPriceBreakup] = useState(false);
  // What the user asked for is kept apart from what is shown. If a payment covers the page, the
  // sheet goes although `showPriceBreakup` stays true, and it is back when the sale goes on.
  const isBreakupShown = showPriceBreakup && isOnSale;
  function togglePriceBreakup() {
    // Reads the state from before the change: if the sheet was open, this press is tracked as
    // hiding it.
    trackZubiPremiumClickEvents({
      ItemsClicked: showPriceBreakup ? EVENTS_NAME.PRICE_BREAKUP_HIDE : EVENTS_NAME.PRICE_BREAKUP,
      referrer: EVENTS_NAME.REFERRER,
      planType,
    });
    setShowPriceBreakup(!showPriceBreakup);
  }
  // Goes by what is really shown, so a sheet that is hidden for now doesn't take the back button.
  // Closing it this way is tracked like a press.
  useBackCloses(isBreakupShown, togglePriceBreakup);

  const { privacyPolicy } = subscriptionData;
  const openTerms = () => (isAndroid ? openChromeCustomTab(privacyPolicy) : openUrl(privacyPolicy));

  // The order of the cases counts: the plans on sale come before the user's own plan, and only
  // when none of their three conditions holds does `showNewVariantForBlue` choose between the two
  // status pages.
  return (
    <SafeAreaViewWrapper underHomeBar={!isOnSale} style="flex-1">
      <View style={tw.style('flex-1')}>
        <View style={tw.style('flex-1')}>
          {opensWithPlans(view) || isCovered || extendPlan.extend ? (
            <PremiumInfoVariant {...choice} />
          ) : view.showNewVariantForBlue ? (
            <PlanInfoV2 />
          ) : (
            <ControlBody {...choice} />
          )}
          {isBreakupShown && (
            <PriceBreakupSheet
              priceBreakup={selectedOption?.priceBreakup}
              isBlue={planType === PlanType.BLUE}
              togglePriceBreakup={togglePriceBreakup}
              handleLinkClick={openTerms}
            />
          )}
        </View>
        {isOnSale && (
          <Footer
            plan={selectedOption}
            planType={planType}
            buttonText={buyButtonText(page)}
            showPriceBreakup={showPriceBreakup}
            togglePriceBreakup={togglePriceBreakup}
            isBusy={purchase.isServerAsked}
            onBuy={purchase.handlePaymentThroughMints}
          />
        )}
      </View>
    </SafeAreaViewWrapper>
  );
}
