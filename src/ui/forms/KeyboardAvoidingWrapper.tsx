import type { ReactNode } from 'react';
import { Keyboard, KeyboardAvoidingView, Pressable, ScrollView } from 'react-native';
import { isAndroid } from '../../app/constants';
import { tw } from '../tw';

/** Keeps a form clear of the keyboard. A tap beside its fields puts the keyboard away. */
export function KeyboardAvoidingWrapper({ children }: { children?: ReactNode }) {
  const content = (
    <Pressable accessible={false} onPress={Keyboard.dismiss} style={tw.style('flex-1')}>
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
      automaticallyAdjustKeyboardInsets
      keyboardShouldPersistTaps="handled"
      bounces={false}
      style={tw.style('flex-1')}
      // What stands under the fields stays in sight, unless that would leave them no room.
      contentContainerStyle={tw.style('flex-1 min-h-40')}
    >
      {content}
    </ScrollView>
  );
}
