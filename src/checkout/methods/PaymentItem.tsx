/*
 * Draws a gateway as a bordered button with its icon, its name and a strip of the options it
 * takes. The gateway decides the look and nothing else. A press calls the handler without saying
 * which one was pressed, so the parent has to bind the option itself.
 */
import { Text, TouchableOpacity, View } from 'react-native';
import type { Gateway } from '../../recharge/paymentMethods';
import { Icon } from '../../ui/Icon';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import { GiapPaymentMethodsConstant } from '../constants';
import { billingLook } from './billingLook';

interface PaymentItemProps {
  paymentOption: Gateway;
  onPress: () => void;
}

/** One of those who can take the money. Whoever has no look of their own is with us. */
export function PaymentItem({ paymentOption, onPress }: PaymentItemProps) {
  // A gateway without an entry borrows the look of RZPCT. The optional reads below let the button
  // render even if that entry is missing as well.
  const look = GiapPaymentMethodsConstant[paymentOption] ?? GiapPaymentMethodsConstant.RZPCT;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.8}
      onPress={onPress}
      style={tw.style('flex-row gap-3 p-4 rounded-lg', billingLook.border)}
    >
      <Icon iconUrl={look?.icon} />
      <View style={tw.style('flex-1 gap-2')}>
        <Text style={tw.style('font-roboto text-[17px] text-[#202124]', { fontWeight: '500' })}>
          {look?.name}
        </Text>
        <View style={tw.style('flex-row items-center gap-2')}>
          <StyledImage
            url={look?.optionsIcon}
            resizeMode="contain"
            style={[{ width: 192, height: 20 }, 'shrink']}
          />
          <Text style={tw.style(billingLook.smallPrint)}>and more</Text>
        </View>
      </View>
    </TouchableOpacity>
  );
}
