/*
 * Fills the place of an empty list with the text it is given.
 */
import { Text, View } from 'react-native';
import { tw } from '../../ui/tw';

export function NothingThere({ text }: { text: string }) {
  return (
    <View style={tw.style('flex-1 center-v px-6')}>
      <Text style={tw.style('body1 text-center')}>{text}</Text>
    </View>
  );
}
