/*
 * Draws one subscription as a pressable row with its icon, name and amount. The whole row is the
 * button, and the parent decides what it opens.
 */
import { Text, TouchableOpacity, View } from 'react-native';
import { writeRupees } from '../../app/format/numbers';
import type { Subscription } from '../../checkout/serviceTypes';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { tw } from '../../ui/tw';

type SubscriptionItemProps = Subscription & { onPress: () => void };

/**
 * A missing amount is written as zero rupees; the default covers undefined but not null.
 */
export function SubscriptionItem({ icon, name, amount = 0, onPress }: SubscriptionItemProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      style={tw.style('flex-row items-center gap-3 px-4 py-3')}
      onPress={onPress}
    >
      <Icon iconUrl={icon} iconSize="10" resizeMode="contain" />
      <View style={tw.style('flex-1')}>
        <Text style={tw.style('body2Bold')}>{name}</Text>
        <Text style={tw.style('subHead text-fadeBlack')}>
          Subscription Amount:
          <Text style={tw.style('subHeadBold')}>{` ${writeRupees(amount)}`}</Text>
        </Text>
      </View>
      <Icon iconUrl={ImageUrls.CHEVRON_RIGHT_2} iconSize="4" />
    </TouchableOpacity>
  );
}
