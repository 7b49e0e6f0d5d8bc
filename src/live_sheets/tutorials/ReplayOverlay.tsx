import { Text, View } from 'react-native';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { tw } from '../../ui/tw';

/** Over the picture of a video that was watched to its end. */
export function ReplayOverlay() {
  return (
    <View style={tw.style('absolute inset-0 center-v bg-surface opacity-75')}>
      <Icon iconUrl={ImageUrls.REPLAY} iconSize="7" />
      <Text style={tw.style('subHeadBold text-white border border-white rounded px-2 py-1 mt-2')}>
        Replay
      </Text>
    </View>
  );
}
