/*
 * Draws the benefits, the title and the plans as one scrolling page between a backdrop and a
 * header. usePlanMotion gets the plan type and gives back the scroll handler along with the
 * animated values, which are handed to the layers, so these move together. The layers lie in the
 * order in which they are drawn: backdrop, page, then the header with its black ground.
 */
import { useState } from 'react';
import { Animated, View } from 'react-native';
import { belowStatusBar } from '../../ui/belowStatusBar';
import { ImageUrls } from '../../ui/ImageUrls';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import { PlanBenefitsList } from '../benefits/PlanBenefitsList';
import { PlanType } from '../constants';
import { usePremiumPage } from '../usePremiumPage';
import { Backdrop } from './Backdrop';
import { PlanCards, type PlanChoice } from './PlanCards';
import { PlanTitle } from './PlanTitle';
import { PremiumHeaderVariant } from './PremiumHeaderVariant';
import { BENEFITS_HEIGHT, usePlanMotion } from './usePlanMotion';

/** The plans, under a picture of what they bring. */
export function PlanShowcase(choice: PlanChoice) {
  const { planType, subscriptionData } = usePremiumPage();
  // For Zubi Plus the benefits stay mounted and keep their height, but take no touches and are
  // hidden from screen readers.
  const isBlue = planType === PlanType.BLUE;
  // What remains in looks is for one layer each: shade for the backdrop, corners for the title,
  // and the others for the views they style.
  const { distance, onScroll, darkness, shares, ...looks } = usePlanMotion(planType);
  // Height of the scroll view, 0 until its first layout. The content is at least this plus
  // distance and BENEFITS_HEIGHT tall, and those two are what lies above the title. With a height
  // of 600 the page can thus be scrolled until the title sticks to the top, even if there is a
  // single plan.
  const [height, setHeight] = useState(0);

  return (
    <View style={tw.style('flex-1')}>
      <Backdrop plusShare={shares.PLUS} shade={looks.shade} />
      <View style={tw.style('flex-1 pt-14', belowStatusBar)}>
        <Animated.ScrollView
          bounces={false}
          overScrollMode="never"
          scrollEventThrottle={10}
          onScroll={onScroll}
          onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
          stickyHeaderIndices={[1]}
          // Few plans can be scrolled up to the header, too.
          contentContainerStyle={{ minHeight: height + distance + BENEFITS_HEIGHT }}
          style={looks.content}
        >
          <View style={{ paddingTop: distance }}>
            <Animated.View
              pointerEvents={isBlue ? 'auto' : 'none'}
              aria-hidden={!isBlue}
              style={[{ height: BENEFITS_HEIGHT }, looks.benefits]}
            >
              <PlanBenefitsList
                planType={planType}
                eligibleOffers={subscriptionData.eligibleOffers}
              />
            </Animated.View>
            <Animated.View
              pointerEvents="none"
              style={[tw.style('absolute -top-6 inset-x-0 items-center'), looks.heading]}
            >
              <StyledImage
                url={ImageUrls.ZUBI_BLUE_HEADING}
                resizeMode="contain"
                style={['w-full max-w-[420px]', { aspectRatio: 1217 / 501 }]}
              />
            </Animated.View>
          </View>
          <PlanTitle
            shares={shares}
            corners={looks.corners}
            isRecurring={choice.selectedOption?.isRecurring}
          />
          <View style={tw.style('flex-grow bg-black')}>
            <PlanCards {...choice} />
          </View>
        </Animated.ScrollView>
      </View>
      <View pointerEvents="box-none" style={tw.style('absolute top-0 inset-x-0')}>
        <Animated.View
          pointerEvents="none"
          style={[tw.style('absolute inset-x-0 -top-16 bottom-0 bg-black'), { opacity: darkness }]}
        />
        <PremiumHeaderVariant darkness={darkness} />
      </View>
    </View>
  );
}
