/*
 * Checks which message `Input` shows under its box, and when its field can be edited.
 */
import { render, screen } from '@testing-library/react-native';
import { Input, type InputProps } from './Input';

const WRONG = 'Please enter name';
const REFUSED = 'Name does not match';

// A field error waits for the touch; a submit error does not, and it takes the other's place.
test.each<[InputProps, string | null]>([
  [{ fieldError: WRONG }, null],
  [{ fieldError: WRONG, fieldTouched: true }, WRONG],
  [{ fieldTouched: true }, null],
  [{ fieldError: WRONG, fieldTouched: true, fieldSubmitError: REFUSED }, REFUSED],
  [{ fieldSubmitError: REFUSED }, REFUSED],
])('%j shows %j', (props, message) => {
  render(<Input {...props} />);
  // Looks for both texts, so a second message shown beside the right one fails as well.
  const shown = [WRONG, REFUSED].filter((text) => screen.queryByText(text));
  expect(shown).toEqual(message ? [message] : []);
});

// Submitting locks the field even where `editable` is true.
test.each<[InputProps, boolean]>([
  [{}, true],
  [{ editable: false }, false],
  [{ editable: true, isSubmitting: true }, false],
])('%j takes letters: %j', (props, editable) => {
  render(<Input placeholder="Name" {...props} />);
  expect(screen.getByPlaceholderText('Name').props.editable).toBe(editable);
});
