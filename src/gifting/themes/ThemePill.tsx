/*
 * Draws one theme as a rounded button with picture, name, price and surcharge. It keeps no state:
 * the row above decides which pill is selected and what a press does.
 */
import { Pressable, Text, View } from 'react-native';
import { numberWithCommas } from '../../app/format/numbers';
import { Coin } from '../../ui/Coin';
import { tw } from '../../ui/tw';
import { giftPrice } from '../data/prices';
import type { GiftData } from '../data/types';
import { GiftPicture } from '../tile/GiftPicture';

interface ThemePillProps {
  variant: GiftData;
  /**
   * Sets the colours and also the state that screen readers announce.
   */
  isSelected: boolean;
  onPress: () => void;
}

/** One theme, with what it costs on top of the gift. */
export function ThemePill({ variant, isSelected, onPress }: ThemePillProps) {
  // Optional, and turned into a boolean before it is drawn, so that a surcharge of 0 shows nothing
  // instead of a stray number. 1500 is shown as + 1,500.
  const surcharge = variant.extraGiftMeta?.extraAmount;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityState={{ selected: isSelected }}
      onPress={onPress}
      style={tw.style(
        'flex-row items-center pl-1.5 pr-3 py-1 rounded-full border',
        isSelected ? 'bg-banner/25 border-banner' : 'bg-white/10 border-transparent',
      )}
    >
      <GiftPicture gift={variant} style="w-8 h-8" />
      <View style={tw.style('ml-1')}>
        <Text numberOfLines={1} style={tw.style('caption max-w-32')}>
          {variant.giftName}
        </Text>
        <Coin amount={giftPrice(variant)} textSize="captionBold" iconSize="4" spacing="1.25">
          {!!surcharge && (
            <Text style={tw.style('captionBold')}> + {numberWithCommas(surcharge)}</Text>
          )}
        </Coin>
      </View>
    </Pressable>
  );
}
