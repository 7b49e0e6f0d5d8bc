/*
 * Fills the front card with a dark layer, an icon and a fixed line when there is no card text to
 * show.
 */
import { Text, View } from 'react-native';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { tw } from '../../ui/tw';

export function NoContent() {
  return (
    <View style={tw.style('grow center-h bg-black/50')}>
      <Icon iconUrl={ImageUrls.EXCLAMATION_ICON} iconSize="4" rightMargin="2" />
      <Text style={tw.style('subHeadSemiBold text-white')}>No content to show</Text>
    </View>
  );
}
