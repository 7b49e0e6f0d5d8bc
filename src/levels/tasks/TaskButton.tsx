/*
 * Draws the pill button that leads to a task: a gradient for challenges, and a spinner in place of
 * the words while busy.
 */
import { ActivityIndicator, Text, TouchableOpacity } from 'react-native';
import { LinearGradientBg } from '../../ui/LinearGradientBg';
import { tw } from '../../ui/tw';

interface TaskButtonProps {
  text: string;
  backgroundColor: string;
  isChallenge: boolean;
  /**
   * Doesn't disable the button, so `onPress` has to cope with repeated presses. The accessibility
   * label stays when the spinner hides the text.
   */
  isBusy: boolean;
  onPress: () => void;
}

export const TaskButton = ({
  text,
  backgroundColor,
  isChallenge,
  isBusy,
  onPress,
}: TaskButtonProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={text}
    accessibilityState={{ busy: isBusy }}
    activeOpacity={0.8}
    onPress={onPress}
    style={tw.style('w-full h-12 rounded-full overflow-hidden', { backgroundColor })}
  >
    <LinearGradientBg
      horizontal
      gradientBgColor={isChallenge ? CHALLENGE : null}
      style={tw.style('flex-1 center-h')}
    >
      {isBusy ? (
        <ActivityIndicator color="white" />
      ) : (
        <Text style={tw.style('body1 text-white')}>{text}</Text>
      )}
    </LinearGradientBg>
  </TouchableOpacity>
);

const CHALLENGE = ['#2AA9BB', '#02BD65'];
