/*
 * Draws the bar with the starting time and the main button. The creator sees the time in any case,
 * a viewer only while the schedule isn't live, when the button has the bar to itself.
 */
import { Text, View } from 'react-native';
import { isNotchIphone } from '../../app/device';
import { formatToDateTime } from '../../app/format/dates';
import { tw } from '../../ui/tw';
import { isLive } from '../details';
import { MainButton, type MainButtonProps } from './MainButton';

/** When it begins, and what to do until then. */
export function BottomBar(props: MainButtonProps) {
  // The props also go on to the button as a whole, so a new prop of the button reaches it without
  // a change here.
  const { isCreator, schedule } = props;
  return (
    <View
      style={tw.style(
        'flex-row items-center gap-4 px-4 py-3',
        isCreator ? 'bg-surface' : 'bg-black',
        // It reaches under the home bar.
        isNotchIphone && 'pb-9',
      )}
    >
      {(isCreator || !isLive(schedule.data)) && (
        <View>
          <Text style={tw.style('caption text-disabled')}>Going live on</Text>
          <Text style={tw.style('subHeadBold')}>
            {formatToDateTime(schedule.data.scheduleTs, 'D MMM hh:mm A')}
          </Text>
        </View>
      )}
      <MainButton {...props} />
    </View>
  );
}
