import type { Ref } from 'react';
import { type ColorValue, type TextInput, View } from 'react-native';
import { Icon } from '../Icon';
import { Input, type InputProps } from '../Input';
import { type StyleInput, tw } from '../tw';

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
  ...props
}: TextFieldInputProps) {
  return (
    <View style={tw.style('flex-row', style)}>
      {iconUrl ? (
        <View style={tw.style('h-12 justify-center mr-4')}>
          <Icon iconUrl={iconUrl} tintColor={tintColor} />
        </View>
      ) : null}
      <Input {...props} ref={inputRef} />
    </View>
  );
}
