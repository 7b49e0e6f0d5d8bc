import { type ComponentProps, useEffect, useState } from 'react';
import { DeviceEventEmitter, View, Keyboard as WebKeyboard } from 'react-native-web';
import { host } from '../host/host';

const HEIGHT = 270;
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
  const height = shown ? HEIGHT : 0;
  const endCoordinates = {
    screenX: 0,
    screenY: window.innerHeight - height,
    width: window.innerWidth,
    height,
  };
  for (const moment of ['Will', 'Did']) {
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
  const [isCovered, setIsCovered] = useState(isShown);
  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', () => setIsCovered(true));
    const hidden = Keyboard.addListener('keyboardDidHide', () => setIsCovered(false));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);
  const isAvoiding = isCovered && behavior && host.platform === 'ios';
  const paddingBottom = HEIGHT + keyboardVerticalOffset;
  return <View {...props} style={isAvoiding ? [style, { paddingBottom }] : style} />;
}
