import type { ReactNode, Ref } from 'react';
import { Text, TextInput, type TextInputProps, View } from 'react-native';
import { type StyleInput, tw } from './tw';

export interface InputProps extends TextInputProps {
  ref?: Ref<TextInput>;
  /** Inside the box, before and after the field. */
  Prefix?: ReactNode;
  Suffix?: ReactNode;
  /** Under the box. */
  Caption?: ReactNode;
  isSubmitting?: boolean;
  /** What is wrong with the text; shown once the field has been touched. */
  fieldError?: string;
  fieldTouched?: boolean;
  /** What the server said about the text. It goes first. */
  fieldSubmitError?: string;
  containerStyle?: StyleInput;
  inputStyle?: StyleInput;
  errorTextStyle?: StyleInput;
}

/** A text field in a box, with its message under it. */
export function Input({
  Prefix,
  Suffix,
  Caption,
  editable = true,
  isSubmitting = false,
  fieldError,
  fieldTouched = false,
  fieldSubmitError,
  containerStyle,
  inputStyle,
  errorTextStyle,
  ...props
}: InputProps) {
  const message = fieldSubmitError || (fieldTouched && fieldError);

  return (
    <View style={tw.style('flex-1')}>
      <View style={tw.style('flex-row items-center h-12 rounded-lg bg-surface', containerStyle)}>
        {Prefix}
        <TextInput
          placeholderTextColor={tw.color('disabled')}
          style={tw.style('body2 flex-1 self-stretch px-3 py-2', inputStyle)}
          {...props}
          editable={editable && !isSubmitting}
        />
        {Suffix && <View style={tw.style('mr-2')}>{Suffix}</View>}
      </View>
      {Caption}
      {message ? (
        <Text style={tw.style('caption text-error', errorTextStyle)}>{message}</Text>
      ) : null}
    </View>
  );
}
