/*
 * Shows the day and time of a spot on the left and a button on the right that calls changeSpot.
 * The button keeps to the right edge by its own margin, even when there is no date beside it.
 */
import { Text, TouchableOpacity, View } from 'react-native';
import { formatToDateTime } from '../../app/format/dates';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { tw } from '../../ui/tw';

interface DateBarProps {
  /**
   * Missing or 0 hides the date. The check turns 0 into false, as React Native cannot draw a bare
   * number outside a Text.
   */
  createdOn?: number;
  changeSpot: () => void;
}

/** When the spot was bought, and the way to the others. */
export function DateBar({ createdOn, changeSpot }: DateBarProps) {
  return (
    <View style={tw.style('flex-row items-center px-4')}>
      {!!createdOn && (
        <Text style={tw.style('body2Bold text-white')}>
          {formatToDateTime(createdOn, 'DD MMM YY')}
          <Text style={tw.style('text-disabled')}>
            {` | ${formatToDateTime(createdOn, 'hh:mm')}`}
          </Text>
        </Text>
      )}
      <TouchableOpacity
        accessibilityRole="button"
        testID="changeSpotCta"
        hitSlop={12}
        style={tw.style('flex-row items-center ml-auto')}
        onPress={changeSpot}
      >
        <Text style={tw.style('body2Bold text-yellow')}>Change Spot</Text>
        <Icon iconUrl={ImageUrls.YELLOW_CHEVRON} iconSize="4" leftMargin="0.5" />
      </TouchableOpacity>
    </View>
  );
}
