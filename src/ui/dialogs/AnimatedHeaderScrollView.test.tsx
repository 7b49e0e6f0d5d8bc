/*
 * Scrolls the view to several offsets and reads the backdrop's opacity after each, with the
 * default fade range of 248 to 298.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, StyleSheet } from 'react-native';
import { AnimatedHeaderScrollView } from './AnimatedHeaderScrollView';

test("the header's backdrop fades in while the content runs under it", () => {
  render(<AnimatedHeaderScrollView renderHeader={() => null} useNativeDriver={false} />);
  const opacityAt = (y: number) => {
    act(
      () =>
        void fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), {
          nativeEvent: { contentOffset: { y } },
        }),
    );
    return StyleSheet.flatten(screen.getByTestId('header-backdrop').props.style).opacity;
  };
  // 273 lies 25 of the 50 points into the range, hence 0.5; past 298 the opacity stays at 1.
  expect([0, 248, 273, 298, 900].map(opacityAt)).toEqual([0, 0, 0.5, 1, 1]);
});
