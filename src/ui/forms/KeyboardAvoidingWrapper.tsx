import { type ReactNode, useEffect, useRef } from 'react';
import {
  Keyboard,
  KeyboardAvoidingView,
  Pressable,
  ScrollView,
  TextInput,
  type View,
} from 'react-native';
import { isAndroid } from '../../app/constants';
import { useKeyboard } from '../hooks/useKeyboard';
import { tw } from '../tw';

/** Between the field and the upper edge. */
const MARGIN = 16;

/** Keeps a form clear of the keyboard. A tap beside its fields puts the keyboard away. */
export function KeyboardAvoidingWrapper({ children }: { children?: ReactNode }) {
  const page = useRef<ScrollView>(null);
  const form = useRef<View>(null);
  const keyboard = useKeyboard();
  useEffect(() => {
    // What follows the field comes into view with it, and the button at the end where there is room.
    const field = keyboard ? TextInput.State.currentlyFocusedInput() : null;
    if (form.current) {
      field?.measureLayout(form.current, (_x, y) =>
        // At once: a key that is pressed meanwhile would end a slower way.
        page.current?.scrollTo({ y: y - MARGIN, animated: false }),
      );
    }
  }, [keyboard]);

  const content = (
    <Pressable ref={form} accessible={false} onPress={Keyboard.dismiss} style={tw.style('flex-1')}>
      {children}
    </Pressable>
  );
  if (isAndroid) {
    return (
      <KeyboardAvoidingView behavior="padding" style={tw.style('flex-1')}>
        {content}
      </KeyboardAvoidingView>
    );
  }
  return (
    <ScrollView
      ref={page}
      automaticallyAdjustKeyboardInsets
      keyboardShouldPersistTaps="handled"
      bounces={false}
      style={tw.style('flex-1')}
      // Fills only what the keyboard leaves, so a button at the end comes up with it.
      contentContainerStyle={tw.style('grow', { marginBottom: keyboard })}
    >
      {content}
    </ScrollView>
  );
}
