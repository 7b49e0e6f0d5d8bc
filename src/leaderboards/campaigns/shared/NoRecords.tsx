import { Text, View } from 'react-native';
import { tw } from '../../../ui/tw';

/** On a board without anybody. */
export const NoRecords = () => (
  <View style={tw.style('h-60 center-v')}>
    <Text style={tw.style('body2Bold text-center')}>No Records</Text>
  </View>
);
