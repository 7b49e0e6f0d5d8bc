/*
 * Draws one row of a single-choice list of spots: date and time on the left, the coupon text on
 * the right, and a tag on the upper edge if there is a hint. The row keeps no state: the mark
 * comes in as a prop, and a tap only reports the id.
 */
import { memo } from 'react';
import { Pressable, Text, View } from 'react-native';
import { formatToDateTime } from '../../app/format/dates';
import { tw } from '../../ui/tw';
import type { SpotMeta } from '../types';

interface SpotItemProps {
  spot: SpotMeta;
  isSelected: boolean;
  /**
   * Gets "" when the pressed spot has no id.
   */
  setSelectedSpot: (spotId: string) => void;
}

/**
 * `memo` compares props by identity, so a new `setSelectedSpot` function on each render of the
 * parent would draw every row again.
 */
export const SpotItem = memo(function SpotItem({
  spot: { spotId, createdOn, couponMeta, hint },
  isSelected,
  setSelectedSpot,
}: SpotItemProps) {
  const colour = isSelected ? 'text-yellow' : 'text-white';
  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelected }}
      onPress={() => setSelectedSpot(spotId ?? '')}
      style={tw.style(
        'between-h gap-3 px-3 mx-4 mb-2 rounded-lg border bg-surface',
        hint ? 'h-16 pt-4' : 'h-12',
        isSelected ? 'border-yellow' : 'border-darkGray',
      )}
    >
      {!!hint && (
        <View style={tw.style('absolute top-0 left-3 px-2 rounded-b bg-disabled')}>
          <Text style={tw.style('overlineBold text-black text-center')}>{hint}</Text>
        </View>
      )}
      {!!createdOn && (
        <Text style={tw.style('body2Bold', colour)}>
          {formatToDateTime(createdOn, 'DD MMM YY')}
          <Text style={tw.style(!isSelected && 'text-disabled')}> | </Text>
          {formatToDateTime(createdOn, 'hh:mm')}
        </Text>
      )}
      <Text numberOfLines={1} style={tw.style('body2Bold text-right flex-1', colour)}>
        {couponMeta}
      </Text>
    </Pressable>
  );
});
