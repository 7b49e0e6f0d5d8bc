import { useRef } from 'react';
import { ScrollView, Text, TouchableOpacity, View } from 'react-native';
import { RoutesList } from '../../app/router/paths';
import { addReferrer } from '../../app/router/referrer';
import { useOpenScreen } from '../../app/router/useOpenScreen';
import { aboveHomeBar } from '../../ui/aboveHomeBar';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import { EXTENSION_CTA, PlanType } from '../constants';
import { EVENTS_NAME, trackZubiPremiumClickEvents } from '../events';
import { PremiumHeader } from '../PremiumHeader';
import type { PlanChoice } from '../plans/PlanCards';
import { PremiumPlans } from '../plans/PremiumPlans';
import { usePremiumPage } from '../usePremiumPage';
import { Banner } from './Banner';
import { PACK_DETAILS } from './cards';

/** What the user has, and how to have it for longer. */
export function ControlBody({ selectedOption, handleOptionSelect }: PlanChoice) {
  const page = usePremiumPage();
  const { view, plans } = page;
  const held = page.subscriptionData.subscription?.planType;
  const isBlue = held === PlanType.BLUE;
  const pack = PACK_DETAILS[isBlue ? PlanType.BLUE : PlanType.PLUS];

  const openScreen = useOpenScreen();
  const scroll = useRef<ScrollView>(null);
  const plansTop = useRef(0);

  const track = (ItemsClicked: string) =>
    trackZubiPremiumClickEvents({ ItemsClicked, referrer: EVENTS_NAME.REFERRER, planType: held });
  function showPlans() {
    track(`${EXTENSION_CTA.EXTEND_NOW}_Click`);
    scroll.current?.scrollTo({ y: plansTop.current });
  }
  function openBenefits() {
    track(EVENTS_NAME.KNOW_MORE);
    openScreen(RoutesList.ZUBI_PREMIUM_FAQ + addReferrer(EVENTS_NAME.REFERRER), { planType: held });
  }

  return (
    <View style={tw.style('flex-1 bg-black')}>
      <PremiumHeader
        isBlue={isBlue}
        mints={page.mints}
        showMintsCount={page.showMintsCount}
        onMenuClick={page.onMenuClick}
      />
      <ScrollView {...aboveHomeBar} ref={scroll} contentContainerStyle={tw.style('px-4 pb-8')}>
        <Banner onPress={track} onExtend={showPlans} />

        <Text style={tw.style('title mt-6 mb-2 text-white')}>{pack.header}</Text>
        {pack.features.map((feature) => (
          <Text key={feature} style={tw.style('subHead mt-1 leading-5')}>
            {pack.showBulletPoint && '• '}
            {feature}
          </Text>
        ))}
        {isBlue ? (
          <TouchableOpacity
            accessibilityRole="link"
            onPress={openBenefits}
            style={tw.style('center-h self-start py-3')}
          >
            <Text style={tw.style('subHeadBold text-linkBlue')}>Know More </Text>
            <Icon iconUrl={ImageUrls.KNOW_MORE_ICON} iconSize="4" />
          </TouchableOpacity>
        ) : (
          <View style={tw.style('items-center mt-6')}>
            {!view.isExpiringSoon && (
              <StyledImage
                url={ImageUrls.PLUS_ACTIVE_STATE}
                resizeMode="contain"
                style="w-full h-[248px]"
              />
            )}
            <Text style={tw.style('body1 mt-4 text-white text-center')}>
              Enjoy your ads free experience
            </Text>
          </View>
        )}

        {view.allowUserToMakePayment && (
          <View
            onLayout={({ nativeEvent }) => {
              plansTop.current = nativeEvent.layout.y;
            }}
            style={tw.style('gap-3 pt-6')}
          >
            <Text style={tw.style('title text-white')}>Choose an extension plan</Text>
            {plans.map((plan) => (
              <PremiumPlans
                key={plan.planProductId}
                option={plan}
                selectedOption={selectedOption}
                onSelect={handleOptionSelect}
                planType={page.planType}
              />
            ))}
          </View>
        )}
      </ScrollView>
    </View>
  );
}
