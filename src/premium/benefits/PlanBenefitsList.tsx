/*
 * Shows a plan's benefits as a horizontal strip of cards that snaps card by card. The list comes
 * from a stored document and is cut down to what the user's offers allow before it reaches the
 * strip. Pressing a card first tracks the tap with the card's text, then opens the benefits page
 * of the same plan.
 */
import { useMemo } from 'react';
import { TouchableOpacity } from 'react-native';
import { RoutesList } from '../../app/router/paths';
import { addReferrer } from '../../app/router/referrer';
import { useOpenScreen } from '../../app/router/useOpenScreen';
import { useJsonStore } from '../../ui/documents/useJsonStore';
import { AutoScrollList } from '../../ui/lists/AutoScrollList';
import { tw } from '../../ui/tw';
import type { PlanType } from '../constants';
import { EVENTS_NAME, trackZubiPremiumClickEvents } from '../events';
import type { EligibleOffers } from '../types';
import { isOffered } from './isOffered';
import { type PremiumBenefit, PremiumBenefitCard } from './PremiumBenefitCard';

interface PlanBenefitsListProps {
  planType: PlanType;
  /**
   * While it is undefined, benefits with an expId are left out and those without one are shown.
   */
  eligibleOffers?: EligibleOffers;
}

/** The place of a card, with the space around it. */
const BENEFIT_CARD_WIDTH = 163;

/** What the plan brings, as cards that move on by themselves. */
export function PlanBenefitsList({ planType, eligibleOffers }: PlanBenefitsListProps) {
  const openScreen = useOpenScreen();
  // The name occurs twice: it is the document's key, and also the field inside the document that
  // holds the list.
  const { data } = useJsonStore<{ zubiBlueBenefits?: PremiumBenefit[] }>('zubiBlueBenefits');
  // Another list would make the strip wait anew.
  const benefits = useMemo(
    () => (data?.zubiBlueBenefits ?? []).filter((benefit) => isOffered(benefit, eligibleOffers)),
    [data, eligibleOffers],
  );

  // The default keeps a card without a text from being tracked as "BannerClickundefined". A card
  // with the text "Fewer ads" gives "BannerClickFewer ads".
  function openBenefits({ text = '' }: PremiumBenefit) {
    trackZubiPremiumClickEvents({
      ItemsClicked: EVENTS_NAME.FAQ,
      referrer: `BannerClick${text}`,
      planType,
    });
    // The referrer in the address makes the opened page show benefits and not questions, and
    // planType in the state picks whose benefits they are. Both are needed.
    openScreen(RoutesList.ZUBI_PREMIUM_FAQ + addReferrer(EVENTS_NAME.REFERRER), { planType });
  }

  // BENEFIT_CARD_WIDTH has to stay in step with the card: 147 for its box and 8 on each side from
  // px-2 make 163. Snapping and getItemLayout both count on it; for index 2 the offset is 2 * 163
  // = 326.
  return (
    <AutoScrollList
      horizontal
      data={benefits}
      keyExtractor={(_, place) => String(place)}
      getItemLayout={(_, index) => ({
        index,
        length: BENEFIT_CARD_WIDTH,
        offset: index * BENEFIT_CARD_WIDTH,
      })}
      snapToInterval={BENEFIT_CARD_WIDTH}
      showDots={false}
      showsHorizontalScrollIndicator={false}
      style={tw.style('h-[186px]')}
      contentContainerStyle={tw.style('px-2')}
      renderItem={({ item }) => (
        <TouchableOpacity
          accessibilityRole="button"
          activeOpacity={0.8}
          onPress={() => openBenefits(item)}
          style={tw.style('px-2')}
        >
          <PremiumBenefitCard {...item} />
        </TouchableOpacity>
      )}
    />
  );
}
