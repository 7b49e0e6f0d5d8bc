/*
 * Draws a text field with its hint laid over it. One animated number, raised, places both: at 0
 * the hint rests on the line of the text, at 1 it is small and above, with the text pushed down a
 * little. Focus, blur and changes of the value move that number, while an error message recolours
 * the box, the hint and the text.
 */
import { useEffect, useImperativeHandle, useRef } from 'react';
import { Animated, Pressable, Text, TextInput, useAnimatedValue, View } from 'react-native';
import type { InputProps } from '../../../ui/Input';
import { useTailwind } from '../../../ui/themed/useTailwind';

const RED = { box: '#FEF0F1', label: '#BE0623', text: '#790011' };

/** A field whose hint moves up to make room for the text. */
export function InputBox({
  ref,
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
  placeholder,
  value,
  onFocus,
  onBlur,
  ...props
}: InputProps) {
  const tw = useTailwind();
  const field = useRef<TextInput>(null);
  // The field needs a ref of its own for the press handler below, so the caller's ref is pointed
  // at the same input.
  useImperativeHandle(ref, () => field.current as TextInput);

  const raised = useAnimatedValue(0);
  // The native driver can animate transforms but not layout, so the hint is moved and scaled, and
  // a height or font size can't be tied to this number.
  const move = (toValue: 0 | 1) =>
    Animated.timing(raised, {
      toValue,
      duration: toValue ? 50 : 100,
      useNativeDriver: true,
    }).start();
  // biome-ignore lint/correctness/useExhaustiveDependencies: only the text moves the hint
  useEffect(() => move(value === '' ? 0 : 1), [value]);
  // Turns the number into a distance or scale: between(0, -16) gives 0 at rest, -8 halfway and -16
  // when raised.
  const between = (resting: number, up: number) =>
    raised.interpolate({ inputRange: [0, 1], outputRange: [resting, up] });

  const mayType = editable && !isSubmitting;
  // The server's message comes first and needs no touch. The form's own waits until the field has
  // been touched, so nobody is corrected before typing.
  const message = fieldSubmitError || (fieldTouched && fieldError);
  const box = { backgroundColor: message ? RED.box : tw.color('surface') };
  return (
    <View style={tw.style('flex-1')}>
      <View style={tw.style('flex-row items-center h-14 rounded-lg', box, containerStyle)}>
        {Prefix}
        <Pressable
          accessible={false}
          disabled={!mayType}
          onPress={() => field.current?.focus()}
          style={tw.style('flex-1 h-14 rounded-lg', box)}
        >
          <Animated.View
            pointerEvents="none"
            style={[
              tw.style('absolute inset-0 z-10 justify-center'),
              {
                transform: [
                  { translateX: between(6, -20) },
                  { translateY: between(0, -16) },
                  { scale: between(1, 0.8) },
                ],
              },
            ]}
          >
            <Text style={tw.style('body2', { color: message ? RED.label : '#32323E' })}>
              {placeholder}
            </Text>
          </Animated.View>
          <Animated.View
            style={[tw.style('flex-1'), { transform: [{ translateY: between(0, 6) }] }]}
          >
            <TextInput
              accessibilityLabel={editable ? placeholder : undefined}
              {...props}
              ref={field}
              value={value}
              editable={mayType}
              style={tw.style(
                'body2Bold flex-1 px-3 py-2',
                inputStyle,
                message && { color: RED.text },
              )}
              onFocus={(event) => {
                // The value may still be empty, and the effect above runs on a changed value only,
                // so focus has to raise the hint itself.
                move(1);
                onFocus?.(event);
              }}
              onBlur={(event) => {
                // With text in the field the hint must stay up, or it would cover what was typed.
                if (value === '') move(0);
                onBlur?.(event);
              }}
            />
          </Animated.View>
        </Pressable>
        {Suffix && <View style={tw.style('mr-2')}>{Suffix}</View>}
      </View>
      {Caption}
      {message ? (
        <Text style={tw.style('caption text-error text-right', errorTextStyle)}>{message}</Text>
      ) : null}
    </View>
  );
}
