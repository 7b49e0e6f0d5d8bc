/*
 * Renders the empty and the error screen to check the texts they fill in and the button they share
 * through `MessagePage`.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { CustomEmptyScreen } from './CustomEmptyScreen';
import { ErrorScreen } from './ErrorScreen';

const texts = () => screen.UNSAFE_getAllByType(Text).map(({ props }) => props.children);

// The whole list of texts is compared, so the label of an unexpected button would fail the case,
// too.
test.each([
  [<ErrorScreen key="" />, ['OOPS!', 'Something went wrong. Please try again']],
  [<ErrorScreen key="" title="" subtitle="Sold out" />, ['', 'Sold out']],
  [<CustomEmptyScreen key="" title={null} />, ['No Data Found', 'No Data to Show']],
])('says what happened, without a button', (page, expected) => {
  render(page);
  expect(texts()).toEqual(expected);
});

test('offers a retry', () => {
  const onRefresh = jest.fn();
  render(<CustomEmptyScreen onRefresh={onRefresh} />);
  fireEvent.press(screen.getByText('Refresh'));
  // Called once and without the press event.
  expect(onRefresh.mock.calls).toEqual([[]]);
});
