/*
 * Draws a bordered box with an info icon and a text beside it, which shrinks to wrap within the
 * box when it is long.
 */
import { Text, View } from 'react-native';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { tw } from '../../ui/tw';

export function Notice({ text }: { text: string }) {
  return (
    <View
      style={tw.style(
        'flex-row gap-2 mx-4 px-3 py-2 rounded-lg border border-darkTertiaryBackground',
      )}
    >
      <Icon iconUrl={ImageUrls.INFO_ICON} iconSize="4" />
      <Text style={tw.style('subHead shrink')}>{text}</Text>
    </View>
  );
}
