import {
  TextFieldInput as PlainField,
  type TextFieldInputProps,
} from '../../../ui/forms/TextFieldInput';
import { useTheme } from '../../../ui/themed/ThemeProvider';
import { useTailwind } from '../../../ui/themed/useTailwind';
import { InputBox } from './InputBox';

/** The field of the theme around it, with a sign in front that tells what belongs in it. */
export function TextFieldInput(props: TextFieldInputProps) {
  const tw = useTailwind();
  const isLight = useTheme() === 'light';
  return (
    <PlainField
      tintColor={tw.color('iconTintColor')}
      {...props}
      Field={isLight ? InputBox : undefined}
    />
  );
}
