/*
 * Shows the coupon's text and the amount spent on it, either with the currency symbol or with an
 * icon in its place.
 */
import { Text, View } from 'react-native';
import { CURRENCY_SYMBOL } from '../../../app/constants';
import { Icon } from '../../../ui/Icon';
import { ImageUrls } from '../../../ui/ImageUrls';
import { tw } from '../../../ui/tw';
import { SummaryRow } from './SummaryRow';

interface CouponProps {
  couponMeta?: string;
  amount?: number;
  currency?: string;
}

/** What was bought, and for how much. */
export function Coupon({ couponMeta, amount = 0, currency }: CouponProps) {
  // Only "INR" counts as money. Another currency, or none, gets the icon.
  const isMoney = currency === 'INR';
  return (
    <SummaryRow title={couponMeta}>
      <View style={tw.style('flex-row items-center')}>
        <Text style={tw.style('subHead text-disabled')}>Amount Spent : </Text>
        {!isMoney && <Icon iconUrl={ImageUrls.ZODA} iconSize="4" rightMargin="0.5" />}
        <Text style={tw.style('subHeadBold')}>
          {isMoney && CURRENCY_SYMBOL}
          {amount}
        </Text>
      </View>
    </SummaryRow>
  );
}
