/*
 * Checks how the size and margin props of `Icon` turn into points, and when it takes presses.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Icon, type IconProps } from './Icon';

// One unit is 4 points, so "2.5" gives 10. `style` has the last word: its 7 beats the 4 of
// `rightMargin`, and its `w-1` the usual width of 24.
test.each<[Partial<IconProps>, object]>([
  [{}, { width: 24, height: 24 }],
  [{ iconSize: '4' }, { width: 16, height: 16 }],
  [
    { width: '8', height: '' },
    { width: 32, height: 24 },
  ],
  [{ leftMargin: '2.5' }, { width: 24, height: 24, marginLeft: 10 }],
  [
    { rightMargin: '1', style: ['w-1', { marginRight: 7 }] },
    { width: 4, height: 24, marginRight: 7 },
  ],
])('%j', (props, style) => {
  render(<Icon iconUrl="https://cdn.example.com/rose.png" {...props} />);
  expect(screen.getByRole('image')).toHaveStyle(style);
});

test('takes presses unless it is disabled', () => {
  const onPress = jest.fn();
  const { rerender } = render(<Icon onPress={onPress} />);
  fireEvent.press(screen.getByRole('image'));
  rerender(<Icon onPress={onPress} disabled />);
  fireEvent.press(screen.getByRole('image'));
  // Two presses, but only the one before `disabled` counts.
  expect(onPress).toHaveBeenCalledTimes(1);
});
