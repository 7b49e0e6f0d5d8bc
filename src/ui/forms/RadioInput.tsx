import { TouchableOpacity, View } from 'react-native';
import { type StyleInput, tw } from '../tw';

interface RadioInputProps {
  checked: boolean;
  /** Of the ring while it is off. */
  color?: string;
  /** Of ring and dot while it is on. */
  checkedColor?: string;
  disabled?: boolean;
  /** Of the ring. */
  style?: StyleInput;
  /** Of the area to tap. */
  containerStyle?: StyleInput;
  onClick?: () => void;
}

export function RadioInput({
  checked,
  color = '#fff',
  checkedColor = '#fff',
  disabled = false,
  style,
  containerStyle,
  onClick,
}: RadioInputProps) {
  return (
    <TouchableOpacity
      testID="radio-input"
      accessibilityRole="radio"
      accessibilityState={{ checked, disabled }}
      disabled={disabled}
      onPress={() => onClick?.()}
      style={tw.style(containerStyle)}
    >
      <View
        testID="radio-input-circle"
        style={tw.style(
          'w-5 h-5 rounded-full border-2 center-v',
          { borderColor: checked ? checkedColor : color },
          style,
        )}
      >
        {checked && (
          <View style={tw.style('w-2.5 h-2.5 rounded-full', { backgroundColor: checkedColor })} />
        )}
      </View>
    </TouchableOpacity>
  );
}
