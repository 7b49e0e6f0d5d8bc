/*
 * Lists the benefits of the user's plan, from a JSON document that holds the texts and the cards.
 * What the page knows of the subscription then shapes the list: eligible offers decide which
 * benefits appear, and the status decides whether they can be pressed. A plan that follows the
 * present one is announced on top.
 */
import { Text, View } from 'react-native';
import { openUrl } from '../../app/links';
import { JSON_STORE_KEYS } from '../../ui/documents/documentKeys';
import { useJsonStore } from '../../ui/documents/useJsonStore';
import { ErrorScreen } from '../../ui/ErrorScreen';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { LoadingScreen } from '../../ui/LoadingScreen';
import { tw } from '../../ui/tw';
import { SUBSCRIPTION_STATUS } from '../constants';
import { BluePanel } from '../status/BluePanel';
import { usePremiumPage } from '../usePremiumPage';
import { type Benefit, BenefitCard } from './BenefitCard';
import { BenefitsHeading } from './BenefitsHeading';
import { isOffered } from './isOffered';
import { BENEFIT_KEYS, ZUBI_SPOT_DEEP_LINK } from './spotDiscount';
import { UpcomingPlan } from './UpcomingPlan';

interface AvailableBenefits {
  header?: string;
  subHead?: string;
  text?: string;
  availableBenefits?: Benefit[];
}

/**
 * One benefit leads somewhere so far as this function goes; a press on another id, or on a card
 * without one, has no effect.
 */
function runAction(id?: string) {
  if (id === BENEFIT_KEYS.SPOT_DISCOUNT_10p) openUrl(ZUBI_SPOT_DEEP_LINK);
}

/** What the user has of the plan. */
export function AvailableBenefit() {
  // The subscription comes from the page and the texts from the document, so the loading and error
  // states below concern the document alone.
  const { subscriptionData, view } = usePremiumPage();
  const { data, loading, error, reload } = useJsonStore<AvailableBenefits>(
    JSON_STORE_KEYS.ZUBI_BLUE_AVAILABLE_BENEFITS,
  );
  if (loading) return <LoadingScreen extraStyle="flex-none h-60" />;
  // Stands in for the whole panel, the upcoming plan included, until reload brings the document.
  if (error) {
    return (
      <View style={tw.style('h-80')}>
        <ErrorScreen onRefresh={reload} />
      </View>
    );
  }

  // An absent document or list gives no cards instead of a failure in the filter below.
  const { header, subHead, text, availableBenefits = [] } = data ?? {};
  // A plan that is about to end counts as active until the server says otherwise.
  const isActive = view.subscriptionStatus === SUBSCRIPTION_STATUS.ACTIVE;
  // Cards get no onPress at all unless the plan is active. Their key is the id, or the title where
  // there is none, so those must differ from card to card.
  return (
    <BluePanel>
      {view.hasNextPlan && <UpcomingPlan {...subscriptionData.upcomingSubscription} />}
      {header ? (
        <View style={tw.style('center-h gap-1')}>
          <Icon iconUrl={ImageUrls.LEAF_ART} iconSize="2.5" />
          <Text style={tw.style('overlineBold shrink text-black text-center')}>{header}</Text>
          <Icon
            iconUrl={ImageUrls.LEAF_ART}
            iconSize="2.5"
            style={{ transform: [{ rotate: '90deg' }] }}
          />
        </View>
      ) : null}
      <BenefitsHeading text={subHead} textStyle="text-black" />
      <Text style={tw.style('subHead w-[70%] mt-1 mb-5 text-black text-center')}>{text}</Text>
      <View style={tw.style('w-full gap-3')}>
        {availableBenefits
          .filter((benefit) => isOffered(benefit, subscriptionData.eligibleOffers))
          .map((benefit) => (
            <BenefitCard
              key={benefit.id ?? benefit.title}
              benefit={benefit}
              onPress={isActive ? () => runAction(benefit.id) : undefined}
            />
          ))}
      </View>
    </BluePanel>
  );
}
