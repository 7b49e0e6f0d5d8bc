/*
 * Takes the amount in coins and shows what it is worth, with one line below for its state. The
 * digits and their conversion live in the Amount that is passed in, so typing goes up through
 * amount.type and comes back as digits, error and shown. The only state kept here is whether the
 * note about tax is open.
 */
import { useState } from 'react';
import { ActivityIndicator, Text, TouchableOpacity, View, type ViewProps } from 'react-native';
import { numberWithCommas, writeRupees } from '../../app/format/numbers';
import { translate } from '../../app/texts';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { Input } from '../../ui/Input';
import { StyledImage } from '../../ui/StyledImage';
import { theme } from '../../ui/theme';
import { tw } from '../../ui/tw';
import type { CashoutLayoutRecord } from '../cashoutTypes';
import { TaxApplicableModal } from './TaxApplicableModal';
import type { Amount } from './useConversion';

/**
 * RedeemForm uses onLayout to learn where the field lies, and scrolls there when the keyboard
 * opens.
 */
interface RedeemInputProps extends Pick<ViewProps, 'onLayout'> {
  data: CashoutLayoutRecord;
  amount: Amount;
}

/** Takes the amount, and tells what it comes to. */
export function RedeemInput({ data, amount, onLayout }: RedeemInputProps) {
  // The field shows the digits with commas, and amount.type gets the text with them: "1,000" is
  // asked about as 1000. The placeholder is the smallest amount that can be redeemed, or 0 when
  // the layout has none. While nothing is converted the worth reads ₹0.
  return (
    <View onLayout={onLayout} style={tw.style('my-auto items-center py-4 gap-2')}>
      <View style={tw.style('flex-row w-44')}>
        <Input
          Prefix={<Icon iconUrl={ImageUrls.ZODA_LG} iconSize="8" />}
          accessibilityLabel="Amount"
          keyboardType="number-pad"
          placeholder={String(data.minimumRedeemable ?? 0)}
          value={numberWithCommas(amount.digits)}
          onChangeText={amount.type}
          containerStyle="bg-transparent"
          // As far from the end as the coin is from the start: the digits stand in the middle.
          inputStyle="heading text-center min-w-0 pl-0 pr-8"
        />
      </View>
      <StyledImage url={ImageUrls.REDEEM_DIVIDER} style="w-56 h-0.5" />
      <Text style={tw.style('title')}>= {writeRupees(amount.shown?.cashOutAmountINR ?? 0)}</Text>
      <View style={tw.style('center-h min-h-6')}>
        <AmountLine amount={amount} />
      </View>
    </View>
  );
}

/**
 * An error goes before the spinner, so an amount that is refused doesn't look as if it were still
 * being converted. After both, the sum that is left after tax is shown, and a press on it explains
 * the tax.
 */
function AmountLine({ amount: { isConverted, error, shown } }: { amount: Amount }) {
  const [isTaxExplained, setIsTaxExplained] = useState(false);
  if (error !== null) {
    return <Text style={tw.style('subHead text-error text-center')}>{error}</Text>;
  }
  if (!isConverted) return <ActivityIndicator size="small" color={theme.colors.primary} />;
  return (
    <>
      <Text style={tw.style('subHead')}>{translate('finalAmountAfterTax')}</Text>
      <TouchableOpacity
        accessibilityRole="button"
        onPress={() => setIsTaxExplained(true)}
        hitSlop={{ top: 12, right: 12, bottom: 12, left: 12 }}
        style={tw.style('flex-row items-center')}
      >
        <Text style={tw.style('subHeadBold')}>{` ${writeRupees(shown?.postTaxINR ?? 0)}`}</Text>
        <Icon iconUrl={ImageUrls.I_ICON} iconSize="4" leftMargin="1" />
      </TouchableOpacity>
      <TaxApplicableModal
        modalOpen={isTaxExplained}
        onRequestClose={() => setIsTaxExplained(false)}
      />
    </>
  );
}
