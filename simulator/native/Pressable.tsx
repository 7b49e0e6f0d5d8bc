import type { ComponentProps } from 'react';
import { Pressable as WebPressable } from 'react-native-web';

/** On a phone a press begins at once. The browser waits, and drops one that is over by then. */
const AT_ONCE = { delayPressIn: 0 };

export function Pressable(props: ComponentProps<typeof WebPressable>) {
  return <WebPressable {...AT_ONCE} {...props} />;
}
