/*
 * Draws the centred "LIVE NOW" badge and keeps no state.
 */
import { Text, View } from 'react-native';
import { tw } from '../../../ui/tw';

export const LiveNow = () => (
  <View style={tw.style('center-h')}>
    <Text style={tw.style('subHeadBold text-white rounded bg-error px-2 py-1')}>LIVE NOW</Text>
  </View>
);
