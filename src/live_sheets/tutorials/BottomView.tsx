/*
 * Puts the video's length in a small dark label over a shade that deepens from clear to 30% black
 * towards the foot; a missing length counts as 0 seconds, so the label is there in any case.
 */
import { Text, View } from 'react-native';
import { secondsToHms } from '../../app/format/durations';
import { LinearGradientBg } from '../../ui/LinearGradientBg';
import { tw } from '../../ui/tw';

const SHADE = { colors: ['black', 'black'], opacity: [0, 0.3] };

/** How long the video is, at the foot of its picture. */
export function BottomView({ videoLength = 0 }: { videoLength?: number }) {
  return (
    <LinearGradientBg
      gradientBgColor={SHADE.colors}
      gradientOpacity={SHADE.opacity}
      style={tw.style('absolute inset-x-0 bottom-0 h-6 flex-row items-end p-1')}
    >
      <View style={tw.style('bg-black/70 rounded px-1')}>
        <Text style={tw.style('overlineSemiBold text-white')}>{secondsToHms(videoLength)}</Text>
      </View>
    </LinearGradientBg>
  );
}
