/*
 * Draws a round or square selection mark and, when given a press handler, wraps it in a touchable
 * that reports itself as a radio or a checkbox. The checked state comes wholly from the caller; a
 * press only calls back.
 */
import { TouchableOpacity, View } from 'react-native';
import { ImageUrls } from '../ImageUrls';
import { StyledImage } from '../StyledImage';
import { type StyleInput, tw } from '../tw';

export enum SelectInputTypes {
  RADIO = 'RADIO',
  CHECKBOX = 'CHECKBOX',
}

interface SelectInputProps {
  checked?: boolean;
  /** Without it the mark only shows what a row around it decides. */
  onClick?: () => void;
  disabled?: boolean;
  type?: SelectInputTypes;
  style?: StyleInput;
  /** Of the press area. */
  containerStyle?: StyleInput;
}

export function SelectInput({
  checked = false,
  onClick,
  disabled = false,
  type = SelectInputTypes.RADIO,
  style,
  containerStyle,
}: SelectInputProps) {
  const isCheckbox = type === SelectInputTypes.CHECKBOX;
  const mark = (
    <View
      style={tw.style(
        'center-h w-5 h-5 border-2 border-white',
        isCheckbox ? 'rounded' : 'rounded-full',
        style,
        isCheckbox && checked && 'bg-secondary border-secondary',
      )}
    >
      {checked && !isCheckbox && <View style={tw.style('w-2.5 h-2.5 rounded-full bg-white')} />}
      {checked && isCheckbox && <StyledImage url={ImageUrls.CHECK_COLORED} style="w-3.5 h-3.5" />}
    </View>
  );
  // Returned bare, the mark has no role or touchable of its own, so `disabled` and
  // `containerStyle` have no effect here and presses are left to whatever surrounds it.
  if (!onClick) return mark;
  return (
    <TouchableOpacity
      accessibilityRole={isCheckbox ? 'checkbox' : 'radio'}
      accessibilityState={{ checked, disabled }}
      disabled={disabled}
      onPress={() => onClick()}
      style={tw.style(containerStyle)}
    >
      {mark}
    </TouchableOpacity>
  );
}
