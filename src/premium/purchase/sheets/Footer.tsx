/*
 * Shows what the selected plan costs beside the button that buys it, with an offer above and the
 * renewal terms below where the plan has them. Prices are worked out from the plan on each render.
 * Whether the breakup is open and whether a purchase is under way is the parent's to know, and
 * presses are handed up to it.
 */
import { ActivityIndicator, Text, TouchableOpacity, View } from 'react-native';
import { CURRENCY_SYMBOL } from '../../../app/constants';
import { Icon } from '../../../ui/Icon';
import { ImageUrls } from '../../../ui/ImageUrls';
import { LinearGradientBg } from '../../../ui/LinearGradientBg';
import { tw } from '../../../ui/tw';
import { type PlanType, THEME_COLORS } from '../../constants';
import { listPriceOf, totalOf } from '../../subscription';
import type { PremiumPlan } from '../../types';

interface FooterProps {
  /**
   * Without a plan the bar and its button are still drawn, just without prices.
   */
  plan?: PremiumPlan;
  planType: PlanType;
  buttonText: string;
  /** The list of what the price is made up of is open. */
  showPriceBreakup: boolean;
  /**
   * Called from the price and from the renewal text alike.
   */
  togglePriceBreakup: () => void;
  /** A press waits for our server. */
  isBusy?: boolean;
  /**
   * The button isn't disabled while `isBusy` is set, so this can be called again during the wait
   * and has to cope with that.
   */
  onBuy: () => void;
}

/** The price of the selected plan, and the button that buys it. */
export function Footer({
  plan,
  planType,
  buttonText,
  showPriceBreakup,
  togglePriceBreakup,
  isBusy = false,
  onBuy,
}: FooterProps) {
  // Its title gives way while the breakup is open.
  const offer = plan?.priceBreakup?.OCCASIONAL_DISCOUNT;
  // Undefined means that no price is known and none is drawn. A total of 0 is a price and is
  // shown.
  const total = totalOf(plan);
  // Here 0 counts as nothing to strike out, unlike in the total.
  const listPrice = listPriceOf(plan);

  // The grey layer comes first so that the rest is drawn over it. While busy the label turns
  // transparent instead of going away, and the spinner lies on top of it.
  return (
    <View>
      {/* An iPhone's safe area ends above its lower edge. */}
      <View style={tw.style('absolute inset-x-0 top-0 -bottom-10 bg-dullGrey')} />
      {!!offer?.title && !showPriceBreakup && (
        <Text style={tw.style('caption2Bold text-white text-center px-4 py-1 bg-banner')}>
          {offer.title}
        </Text>
      )}
      <View style={tw.style('flex-row items-center gap-3 px-4 py-3')}>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityState={{ expanded: showPriceBreakup }}
          onPress={togglePriceBreakup}
          style={tw.style('flex-1')}
        >
          <View style={tw.style('flex-row items-center gap-1')}>
            <Text style={tw.style('subHead text-disabled shrink')}>
              {plan?.isRecurring ? 'You Pay' : 'Total Price'}
            </Text>
            <Icon
              iconUrl={ImageUrls.DOWN_ARROW}
              iconSize="4"
              style={showPriceBreakup && { transform: [{ rotate: '180deg' }] }}
            />
          </View>
          <View style={tw.style('flex-row flex-wrap items-center gap-x-2')}>
            {total !== undefined && (
              <Text style={tw.style('title text-white')}>{CURRENCY_SYMBOL + total}</Text>
            )}
            {!!listPrice && <StruckPrice price={listPrice} />}
          </View>
        </TouchableOpacity>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityState={{ busy: isBusy }}
          activeOpacity={0.8}
          testID="GetZubiBlueButton"
          onPress={onBuy}
          style={tw.style('rounded-xl overflow-hidden')}
        >
          <LinearGradientBg
            gradientBgColor={THEME_COLORS[planType]}
            style={tw.style('center-h min-h-12 px-5')}
          >
            {/* Keeps the button as wide as it was. */}
            <Text style={tw.style('body2Bold text-black', isBusy && 'opacity-0')}>
              {buttonText}
            </Text>
            {isBusy && <ActivityIndicator color="black" style={tw.style('absolute inset-0')} />}
          </LinearGradientBg>
        </TouchableOpacity>
      </View>
      {!!plan?.autoRenewText && (
        <Text
          onPress={togglePriceBreakup}
          style={tw.style('captionLight text-disabled px-4 pb-3 -mt-2')}
        >
          {plan.autoRenewText}
        </Text>
      )}
    </View>
  );
}

/**
 * The stroke is a thin view laid across the number and tilted by 5 degrees. It has no top or
 * bottom of its own, so `justify-center` on the parent is what puts it at mid-height.
 */
const StruckPrice = ({ price }: { price: number }) => (
  <View style={tw.style('justify-center')}>
    <Text style={tw.style('body2 text-fadeBlack')}>{price}</Text>
    <View
      style={tw.style('absolute inset-x-0 h-0.5 bg-disabledText', {
        transform: [{ rotate: '-5deg' }],
      })}
    />
  </View>
);
