/*
 * Draws a back arrow, a title cut to one line, and the children at the right end. The arrow's
 * action comes from a hook that the caller passes in.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { ImageUrls } from '../../../ui/ImageUrls';
import { ThemedIcon } from '../../../ui/themed/ThemedIcon';
import { useTheme } from '../../../ui/themed/ThemeProvider';
import { useTailwind } from '../../../ui/themed/useTailwind';
import type { KitServices } from '../KitServices';

interface HeaderProps extends Pick<KitServices, 'useBackHandler'> {
  title?: string;
  /** At the right end. */
  children?: ReactNode;
}

/** The top row of a screen. While it is shown, the hardware back button does what its icon does. */
export function Header({ title, children, useBackHandler }: HeaderProps) {
  const tw = useTailwind();
  // Being a hook, the prop must stay the same function for as long as the header is mounted, or
  // React's order of hooks breaks.
  const { closeOrBack } = useBackHandler();
  // The light theme alone gets a border; in the other one the style is simply false.
  const isLight = useTheme() === 'light';
  return (
    <View style={tw.style('between-h px-4 py-3', isLight && 'border border-surface')}>
      <View style={tw.style('center-h shrink')}>
        <ThemedIcon
          iconUrl={ImageUrls.ARROW_BACK}
          tintColor={tw.color('iconTintColor')}
          onPress={closeOrBack}
          hitSlop={{ top: 12, bottom: 12, left: 16, right: 12 }}
          accessibilityLabel="Back"
        />
        <Text numberOfLines={1} style={tw.style('body1 ml-3 shrink')}>
          {title}
        </Text>
      </View>
      <View style={tw.style('center-h')}>{children}</View>
    </View>
  );
}
