import type { ComponentType, Ref } from 'react';
import { type ColorValue, type TextInput, View } from 'react-native';
import { Icon } from '../Icon';
import { Input, type InputProps } from '../Input';
import { type StyleInput, tw } from '../tw';

export interface TextFieldInputProps extends Omit<InputProps, 'ref' | 'style'> {
  iconUrl?: string;
  tintColor?: ColorValue;
  inputRef?: Ref<TextInput>;
  /** Of the whole row. */
  style?: StyleInput;
  Field?: ComponentType<InputProps>;
}

/** A field of a form, with a sign in front that tells what belongs in it. */
export function TextFieldInput({
  iconUrl,
  tintColor,
  inputRef,
  style,
  Field = Input,
  ...props
}: TextFieldInputProps) {
  return (
    <View style={tw.style('flex-row', style)}>
      {iconUrl ? (
        <View style={tw.style('h-12 justify-center mr-4')}>
          <Icon iconUrl={iconUrl} tintColor={tintColor} />
        </View>
      ) : null}
      <Field {...props} ref={inputRef} />
    </View>
  );
}
