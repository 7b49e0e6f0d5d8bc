import type { Ref } from 'react';
import { type ColorValue, type TextInput, View } from 'react-native';
import { Input, type InputProps } from '../../../ui/Input';
import { ThemedIcon } from '../../../ui/themed/ThemedIcon';
import { useTheme } from '../../../ui/themed/ThemeProvider';
import { useTailwind } from '../../../ui/themed/useTailwind';
import type { StyleInput } from '../../../ui/tw';
import { InputBox } from './InputBox';

interface TextFieldInputProps extends Omit<InputProps, 'ref' | 'style'> {
  iconUrl?: string;
  tintColor?: ColorValue;
  inputRef?: Ref<TextInput>;
  /** Of the whole row. */
  style?: StyleInput;
}

/** A field of a form, with a sign in front that tells what belongs in it. */
export function TextFieldInput({
  iconUrl,
  tintColor,
  inputRef,
  style,
  inputStyle,
  errorTextStyle,
  ...props
}: TextFieldInputProps) {
  const tw = useTailwind();
  const isLight = useTheme() === 'light';
  const Field = isLight ? InputBox : Input;
  return (
    <View style={tw.style('flex-row', style)}>
      {iconUrl ? (
        <View style={tw.style('h-12 justify-center')}>
          <ThemedIcon
            iconUrl={iconUrl}
            rightMargin="4"
            tintColor={tintColor ?? tw.color('iconTintColor')}
          />
        </View>
      ) : null}
      <Field
        {...props}
        ref={inputRef}
        inputStyle={isLight ? inputStyle : tw.style('body2', inputStyle)}
        errorTextStyle={tw.style('caption text-error mt-1', errorTextStyle)}
      />
    </View>
  );
}
