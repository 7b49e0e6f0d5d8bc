/*
 * Renders the themed button and checks its resolved styles and its presses. The colour cases cross
 * the disabled state with a background picture; the last test settles which style wins.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Button, type ButtonProps } from './Button';

const colours = {
  bgColour: 'red',
  textColor: 'white',
  disabledBgColour: 'darkGray',
  disabledTextColour: 'yellow',
} as const;

// Columns: name, props, background, label colour, and how many calls one press makes. An empty
// `bgImageProps` is enough to turn the background transparent.
test.each<[string, ButtonProps, string, string, number]>([
  ['enabled', {}, '#FF0F46', '#fff', 1],
  ['disabled', { disabled: true }, '#666666', '#FFCD0A', 0],
  ['disabled, on a picture', { disabled: true, bgImageProps: {} }, 'transparent', '#FFCD0A', 0],
  ['on a picture', { bgImageProps: {} }, 'transparent', '#fff', 1],
])('%s', (_, props, backgroundColor, color, presses) => {
  const onClick = jest.fn();
  render(<Button {...colours} {...props} text="Buy" onClick={onClick} />);
  expect(screen.getByRole('button')).toHaveStyle({ backgroundColor });
  expect(screen.getByText('Buy')).toHaveStyle({ color });
  fireEvent.press(screen.getByText('Buy'));
  expect(onClick).toHaveBeenCalledTimes(presses);
});

test('`style` wins over `containerStyle`, and that over the own look', () => {
  // `p-4` replaces the own `p-2`, the width of 9 beats `min-w-20`, white beats red, and the
  // untouched `rounded-md` stays as 6.
  render(<Button containerStyle="p-4 min-w-20 bg-red" style={[{ minWidth: 9 }, 'bg-white']} />);
  expect(screen.getByRole('button')).toHaveStyle({
    paddingTop: 16,
    minWidth: 9,
    backgroundColor: '#fff',
    borderRadius: 6,
  });
});
