/*
 * Draws one effect of the strip as a small card: picture, then price or the word "View", then how
 * long a bought copy lasts. It holds no state; the strip tells it whether it is selected and what
 * a press does.
 */
import { Text, TouchableOpacity, View } from 'react-native';
import { Coin, CoinTextType } from '../../ui/Coin';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import { nameOf, writeTerm } from './effectTexts';
import type { EntryEffectItem } from './types';

interface ExploreCardProps {
  entryEffectItem: EntryEffectItem;
  showsPrice: boolean;
  isSelected: boolean;
  onPress: () => void;
}

/**
 * What remains in `effect` still holds both fields that `nameOf` reads.
 */
export function EntryEffectExploreCard({
  entryEffectItem: { iconUrl, price, ownershipExpiry, ...effect },
  showsPrice,
  isSelected,
  onPress,
}: ExploreCardProps) {
  // The border is there in either state, only transparent when not selected, so selecting doesn't
  // shift the content. The term is a length of time, not a date: 604,800,000 ms is written "7D".
  // `Boolean` matters for a term of 0, which would otherwise be rendered as a bare number outside
  // a text element.
  return (
    <TouchableOpacity
      testID="entry-effect-purchase-item"
      accessibilityRole="button"
      accessibilityLabel={nameOf(effect)}
      accessibilityState={{ selected: isSelected }}
      activeOpacity={0.8}
      onPress={onPress}
      style={tw.style(
        'w-20 p-2 items-center rounded-xl border bg-white/10',
        isSelected ? 'border-white' : 'border-transparent',
      )}
    >
      <StyledImage url={iconUrl} resizeMode="contain" accessible={false} style="w-12 h-12" />
      {showsPrice ? (
        <Coin
          amount={price}
          textType={CoinTextType.NORMAL}
          iconSize="3.5"
          textSize="caption2Bold"
          textColor="white"
          viewStyle="mt-1"
        />
      ) : (
        <Text style={tw.style('caption2Bold text-white mt-1')}>View</Text>
      )}
      {Boolean(ownershipExpiry) && (
        <View style={tw.style('flex-row items-center')}>
          <Text style={tw.style('overline')}>{`${writeTerm(ownershipExpiry ?? 0)}  `}</Text>
          <Icon
            iconUrl={ImageUrls.CLOCK_ICON}
            iconSize="2.5"
            tintColor="white"
            accessible={false}
          />
        </View>
      )}
    </TouchableOpacity>
  );
}
