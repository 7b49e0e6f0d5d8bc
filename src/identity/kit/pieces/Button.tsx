import { Text, TouchableOpacity } from 'react-native';
import type { BaseIconProps } from '../../../ui/BaseIcon';
import type { ButtonProps as PlainButtonProps } from '../../../ui/Button';
import { ThemedIcon } from '../../../ui/themed/ThemedIcon';
import type { darkThemeColors } from '../../../ui/themed/themes';
import { useTailwind } from '../../../ui/themed/useTailwind';

type ThemeColor = keyof typeof darkThemeColors;

export interface ButtonProps
  extends Pick<
    PlainButtonProps,
    'text' | 'onClick' | 'disabled' | 'textSize' | 'containerStyle' | 'style' | 'textStyle'
  > {
  bgColour?: ThemeColor;
  textColor?: ThemeColor;
  disabledBgColour?: ThemeColor;
  disabledTextColour?: ThemeColor;
  iconProps?: BaseIconProps;
  suffixIconProps?: BaseIconProps;
}

/** The button of the theme around it. */
export function Button({
  text = 'click',
  onClick,
  disabled = false,
  bgColour = 'primary',
  textColor = 'surface',
  disabledBgColour = 'disabled',
  disabledTextColour = 'surface',
  textSize = 'subHeadBold',
  containerStyle,
  style,
  textStyle,
  iconProps,
  suffixIconProps,
}: ButtonProps) {
  const tw = useTailwind();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={1}
      disabled={disabled}
      onPress={() => onClick?.()}
      style={tw.style(
        'center-h p-2 min-w-14',
        `bg-${disabled ? disabledBgColour : bgColour}`,
        containerStyle,
        style,
      )}
    >
      {iconProps && <ThemedIcon {...iconProps} />}
      <Text
        style={tw.style(
          textSize,
          `text-${disabled ? disabledTextColour : textColor} text-center shrink`,
          textStyle,
        )}
      >
        {text}
      </Text>
      {suffixIconProps && <ThemedIcon {...suffixIconProps} />}
    </TouchableOpacity>
  );
}
