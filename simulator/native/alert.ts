/*
 * Turns an alert into a question for the simulated host. Each answer carries a function as its
 * value, and the one that comes back is called once the question is settled.
 */
import type { AlertButton, AlertOptions } from 'react-native';
import { host } from '../host/host';

export const Alert = {
  alert(
    title = '',
    text?: string,
    buttons: AlertButton[] = [{}],
    { cancelable, onDismiss }: AlertOptions = {},
  ) {
    host.record({ name: 'Alert.alert', args: [title, text] });
    const isAndroid = host.platform === 'android';
    host
      .ask({
        kind: 'alert',
        title,
        text,
        // There is no room for more on Android.
        answers: (isAndroid ? buttons.slice(0, 3) : buttons).map((button) => ({
          text: button.text ?? 'OK',
          // Wrapped so that a button without onPress still gives a function to call.
          value: () => button.onPress?.(),
          look: button.style === 'default' ? undefined : button.style,
        })),
        beside: isAndroid && cancelable ? () => onDismiss?.() : undefined,
      })
      .then((follow) => follow());
  },
};
