/*
 * Works out the phone's insets from the platform and the window's size. A hook gives them as
 * numbers, and a view adds them to its own padding or margin. The provider only passes its
 * children through, since the hook asks the window and the host directly.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native-web';
import { host } from '../host/host';

interface Insets {
  top: number;
  right: number;
  bottom: number;
  left: number;
}

const NONE: Insets = { top: 0, right: 0, bottom: 0, left: 0 };

/** On iOS the root view reaches under the notch and the home bar; on Android it ends before them. */
function insetsOf({ width, height }: { width: number; height: number }): Insets {
  if (host.platform !== 'ios') return NONE;
  // A window of 390 by 844 counts as tall, as 844 is over 780. One of 375 by 667 doesn't, and gets
  // only the 20 at the top.
  if (height > 2 * width) return { ...NONE, top: 47, bottom: 34 };
  if (width > 2 * height) return { ...NONE, right: 47, bottom: 21, left: 47 };
  return height > width ? { ...NONE, top: 20 } : NONE;
}

const SIDES = { top: 'Top', right: 'Right', bottom: 'Bottom', left: 'Left' } as const;
type Side = keyof typeof SIDES;
type SafeAreaProps = ComponentProps<typeof View> & {
  edges?: readonly Side[] | Partial<Record<Side, 'off' | 'additive' | 'maximum'>>;
  mode?: 'padding' | 'margin';
};

export function SafeAreaView({ edges, mode = 'padding', style, ...props }: SafeAreaProps) {
  const insets = useSafeAreaInsets();
  const own = StyleSheet.flatten(style) as Record<string, number | undefined>;
  const isOn = (side: Side) => {
    if (!edges) return true;
    // A list names the sides that are on. In an object, a side left out counts as 'off'.
    return 'includes' in edges ? edges.includes(side) : (edges[side] ?? 'off') !== 'off';
  };
  const spaces = (Object.keys(SIDES) as Side[]).filter(isOn).map((side) => {
    const axis = side === 'top' || side === 'bottom' ? 'Vertical' : 'Horizontal';
    // The most specific space wins: paddingTop, then paddingVertical, then padding. With a padding
    // of 16 and an inset of 47, paddingTop becomes 63.
    const before = own?.[`${mode}${SIDES[side]}`] ?? own?.[`${mode}${axis}`] ?? own?.[mode] ?? 0;
    return [`${mode}${SIDES[side]}`, before + insets[side]];
  });
  return <View {...props} style={[style, Object.fromEntries(spaces)]} />;
}

export const useSafeAreaInsets = () => insetsOf(useWindowDimensions());
export const SafeAreaProvider = ({ children }: { children: ReactNode }) => children;
