/*
 * Renders the field inside a theme and checks which error is shown and where the hint goes. The
 * first test runs in both themes, because the light one draws InputBox and the dark one the plain
 * field. The second is for the light field, and follows the hint through the calls to
 * Animated.timing.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Animated, TextInput } from 'react-native';
import { ThemeProvider } from '../../../ui/themed/ThemeProvider';
import { TextFieldInput } from './TextFieldInput';

type Props = React.ComponentProps<typeof TextFieldInput>;

const field = (theme: 'light' | 'dark', props: Props) => (
  <ThemeProvider theme={theme}>
    <TextFieldInput placeholder="PAN Number" {...props} />
  </ThemeProvider>
);

test.each(['light', 'dark'] as const)('the %s field tells what the server says first', (theme) => {
  const { rerender } = render(field(theme, { fieldError: 'Too short' }));
  expect(screen.queryByText('Too short')).toBeNull();
  rerender(field(theme, { fieldError: 'Too short', fieldTouched: true }));
  expect(screen.getByText('Too short')).toBeOnTheScreen();
  // The field is no longer touched here, so the server's text must show without that.
  rerender(field(theme, { fieldError: 'Too short', fieldSubmitError: 'Unknown' }));
  expect(screen.getByText('Unknown')).toBeOnTheScreen();
  rerender(field(theme, { isSubmitting: true }));
  expect(screen.UNSAFE_getByType(TextInput).props.editable).toBe(false);
});

test('the light field’s hint makes room for a text, and comes back when there is none', () => {
  const timing = jest.spyOn(Animated, 'timing');
  const lastMove = () => timing.mock.lastCall?.[1].toValue;
  const { rerender } = render(field('light', { value: '' }));
  expect(lastMove()).toBe(0);
  fireEvent(screen.getByLabelText('PAN Number'), 'focus');
  expect(lastMove()).toBe(1);
  fireEvent(screen.getByLabelText('PAN Number'), 'blur');
  expect(lastMove()).toBe(0);
  rerender(field('light', { value: 'ABCDE1234F' }));
  expect(lastMove()).toBe(1);
  // A blur with text starts no move, so the last one on record is still the rise.
  fireEvent(screen.getByLabelText('PAN Number'), 'blur');
  expect(lastMove()).toBe(1);
});
