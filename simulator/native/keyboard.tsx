import { type ComponentProps, useEffect, useRef, useState } from 'react';
import { DeviceEventEmitter, TextInput, View, Keyboard as WebKeyboard } from 'react-native-web';
import { host } from '../host/host';

// The web edition knows it by its older name alone.
Object.assign(TextInput.State, { currentlyFocusedInput: TextInput.State.currentlyFocusedField });

export const KEYBOARD_HEIGHT = 270;
const NOT_TYPED = ['button', 'checkbox', 'radio', 'range', 'file', 'color'];

function isTyped(target: EventTarget | null) {
  if (target instanceof HTMLTextAreaElement) return true;
  return target instanceof HTMLInputElement && !NOT_TYPED.includes(target.type);
}

let isShown = false;

export function showKeyboard(shown: boolean) {
  if (shown === isShown) return;
  isShown = shown;
  document.documentElement.classList.toggle('has-keyboard', shown);
  const height = shown ? KEYBOARD_HEIGHT : 0;
  const endCoordinates = {
    screenX: 0,
    screenY: window.innerHeight - height,
    width: window.innerWidth,
    height,
  };
  for (const moment of ['Will', 'Did']) {
    if (shown && moment === 'Did') document.activeElement?.scrollIntoView({ block: 'nearest' });
    const name = `keyboard${moment}${shown ? 'Show' : 'Hide'}`;
    DeviceEventEmitter.emit(name, { duration: 0, easing: 'keyboard', endCoordinates });
  }
}

function followFocus() {
  const field = document.activeElement;
  showKeyboard(isTyped(field));
  if (isShown) field?.scrollIntoView({ block: 'nearest' });
}

// A desktop has no keyboard on its screen. This one comes and goes with the focus of a text field.
document.addEventListener('focusin', ({ target }) => {
  // It comes when the finger has left, which else would leave something else than it came down on.
  const isPressed = target instanceof Element && target.matches(':active');
  if (isPressed) document.addEventListener('mouseup', followFocus, { once: true });
  else followFocus();
});
document.addEventListener('focusout', ({ relatedTarget }) => showKeyboard(isTyped(relatedTarget)));

// On a phone the focus stays where it is when something else is tapped; screens give it up themselves.
document.addEventListener('mousedown', (event) => {
  if (isShown && !isTyped(event.target)) event.preventDefault();
});

export const Keyboard = {
  dismiss: () => {
    // On a phone a tap on a field doesn't reach the press areas around it, here it does.
    if (isTyped(window.event?.target ?? null)) return;
    WebKeyboard.dismiss();
    // The panel brings it up without a field.
    showKeyboard(false);
  },
  isVisible: () => isShown,
  addListener: (name: string, listener: (event: unknown) => void) =>
    DeviceEventEmitter.addListener(name, listener),
  removeAllListeners: (name: string) => DeviceEventEmitter.removeAllListeners(name),
};

type AvoidingProps = ComponentProps<typeof View> & {
  behavior?: 'padding' | 'height' | 'position';
  keyboardVerticalOffset?: number;
};

/** The Android host makes room for the keyboard itself. */
export function KeyboardAvoidingView({
  behavior,
  keyboardVerticalOffset = 0,
  style,
  ...props
}: AvoidingProps) {
  const view = useRef<HTMLElement>(null);
  const [paddingBottom, setPaddingBottom] = useState(0);
  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', () => {
      // Like the toolkit, it takes its place in its parent for that on the phone.
      const { offsetTop = 0, offsetHeight = 0 } = view.current ?? {};
      const keyboardTop = window.innerHeight - KEYBOARD_HEIGHT - keyboardVerticalOffset;
      setPaddingBottom(Math.max(0, offsetTop + offsetHeight - keyboardTop));
    });
    const hidden = Keyboard.addListener('keyboardDidHide', () => setPaddingBottom(0));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, [keyboardVerticalOffset]);
  const isAvoiding = behavior && host.platform === 'ios';
  return (
    <View {...props} ref={view as never} style={isAvoiding ? [style, { paddingBottom }] : style} />
  );
}
