import { ScrollView, Text, TouchableOpacity, View } from 'react-native';
import { aboveHomeBar } from '../../ui/aboveHomeBar';
import { ImageUrls } from '../../ui/ImageUrls';
import { LinearGradientBg } from '../../ui/LinearGradientBg';
import { SafeAreaViewWrapper } from '../../ui/SafeAreaViewWrapper';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import { AvailableBenefit } from '../benefits/AvailableBenefit';
import { BlueExtraBenefits } from '../benefits/BlueExtraBenefits';
import { SUBSCRIPTION_STATUS, THEME_COLORS } from '../constants';
import { PremiumHeader } from '../PremiumHeader';
import { usePremiumPage } from '../usePremiumPage';
import { PlanCard } from './PlanCard';
import { RejectedState } from './RejectedState';
import { planInfo } from './statusPages';

/** The same in the newer look, for Zubi Blue. */
export function PlanInfoV2() {
  const { subscriptionData, view, mints, showMintsCount, setExtendPlan, onMenuClick } =
    usePremiumPage();
  const { chip, sentence, link, offer, purchaseType } = planInfo(subscriptionData, view);
  const choosePlan = () => setExtendPlan({ extend: true, purchaseType });
  const isInReview = view.statusConfig === SUBSCRIPTION_STATUS.UNDER_REVIEW;

  return (
    <SafeAreaViewWrapper underHomeBar={!offer} style="flex-1">
      <View style={tw.style('flex-1 bg-black')}>
        <ScrollView {...aboveHomeBar} bounces={false} showsVerticalScrollIndicator={false}>
          <StyledImage
            url={isInReview ? ImageUrls.ZUBI_BLUE_UR_BG : ImageUrls.ZUBI_BLUE_BG_POST_PURCHASE}
            resizeMode="cover"
            style="absolute top-0 w-full h-[344px]"
          />
          <PremiumHeader
            isBlue
            showTitle={false}
            showIcon={false}
            mints={mints}
            showMintsCount={showMintsCount}
            onMenuClick={onMenuClick}
          />
          {/* Lies over the panel that follows, which needs the room also where there is no card. */}
          <View style={tw.style('mt-36 mx-4 min-h-16 z-10')}>
            {chip && <PlanCard chip={chip} sentence={sentence} link={link} onPress={choosePlan} />}
          </View>
          {view.subscriptionStatus === SUBSCRIPTION_STATUS.REJECTED ? (
            <RejectedState />
          ) : (
            <>
              <AvailableBenefit />
              <BlueExtraBenefits />
            </>
          )}
        </ScrollView>
        {offer && (
          <View style={tw.style('-mt-4 px-4 pt-3 pb-4 rounded-t-2xl bg-black')}>
            <Text style={tw.style('subHeadBold mb-3 text-white text-center')}>{offer.text}</Text>
            <TouchableOpacity accessibilityRole="button" onPress={choosePlan}>
              <LinearGradientBg
                horizontal
                gradientBgColor={THEME_COLORS.BLUE}
                style={tw.style('center-v h-12 rounded-lg overflow-hidden')}
              >
                <Text style={tw.style('body2Bold text-black')}>{offer.button}</Text>
              </LinearGradientBg>
            </TouchableOpacity>
          </View>
        )}
      </View>
    </SafeAreaViewWrapper>
  );
}
