/*
 * Draws one row of a radio list: picture, title and subtitle of a gateway, a ribbon if the pack
 * has an offer for it, and a radio button. The row keeps no state of its own. It compares its
 * option with the one that the parent holds and hands a press back through the callback, so the
 * mark moves when the parent renders again with another selection.
 */
import { Text, TouchableOpacity, View } from 'react-native';
import type { Gateway } from '../../recharge/paymentMethods';
import { RadioInput } from '../../ui/forms/RadioInput';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import { PaymentOptionsMetaData } from '../constants';
import { OfferStrip } from './OfferStrip';

interface PaymentGatewayItemProps {
  option: Gateway;
  selectedOption?: Gateway;
  /** What the pack offers to who pays in this way. */
  offerTitle?: string;
  onSelect: (option: Gateway) => void;
}

/** One way to pay. */
export function PaymentGatewayItem({
  option,
  selectedOption,
  offerTitle,
  onSelect,
}: PaymentGatewayItemProps) {
  // Each gateway that gets a row needs an entry in this table: taking fields out of undefined
  // would throw while the list renders.
  const { imageUrl, title, subtitle } = PaymentOptionsMetaData[option];
  const isChosen = option === selectedOption;
  // Shared by the row and the radio button inside it, so a press on either chooses the same
  // option.
  const select = () => onSelect(option);

  return (
    <TouchableOpacity
      accessibilityRole="radio"
      accessibilityState={{ checked: isChosen }}
      activeOpacity={0.8}
      onPress={select}
      style={tw.style('flex-row items-center gap-3 py-3')}
    >
      <View style={tw.style('w-11 h-11 rounded-full bg-surface center-v')}>
        <StyledImage url={imageUrl} resizeMode="contain" style="w-7 h-7" />
      </View>
      <View style={tw.style('flex-1 items-start')}>
        <Text style={tw.style('subHeadBold')}>{title}</Text>
        {subtitle ? <Text style={tw.style('subHead text-disabled')}>{subtitle}</Text> : null}
        {offerTitle && (
          <OfferStrip cutOutSize={13} cutOutOffset={6} containerStyle="mt-1 py-0.5 pl-1.5 pr-3">
            <Icon
              iconUrl={ImageUrls.DISCOUNT_ICON_URL}
              iconSize="3"
              rightMargin="1"
              tintColor="white"
            />
            <Text numberOfLines={2} style={tw.style('caption text-white shrink')}>
              {offerTitle}
            </Text>
          </OfferStrip>
        )}
      </View>
      <RadioInput checked={isChosen} checkedColor={tw.color('secondary')} onClick={select} />
    </TouchableOpacity>
  );
}
