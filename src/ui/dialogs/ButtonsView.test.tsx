/*
 * Checks that a row of buttons runs one action at a time, whether that action succeeds or fails.
 * The action of Pay hangs on a promise that the test settles by hand, so the row can be examined
 * while it runs and again once it has ended.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ButtonsView } from './ButtonsView';

const press = (name: string) => fireEvent.press(screen.getByLabelText(name));
const isDisabled = (name: string) =>
  screen.getByLabelText(name).props.accessibilityState.disabled as boolean;

test.each([
  ['success', () => {}],
  [
    'failure',
    () => {
      throw new Error('declined');
    },
  ],
])('no other action starts before the running one has ended with a %s', async (_ending, end) => {
  let answer = () => {};
  const pay = jest.fn(() =>
    new Promise<void>((resolve) => {
      // Resolving only starts the ending: `end` runs after it and may turn it into a rejection.
      answer = resolve;
    }).then(end),
  );
  const cancel = jest.fn();
  const never = jest.fn();
  render(
    <ButtonsView
      buttons={[
        { title: 'Cancel', onPress: cancel },
        { title: 'Pay', onPress: pay },
        { title: 'Sold out', onPress: never, disabled: true },
      ]}
    />,
  );
  // Both taps come before the row is drawn again.
  act(() => {
    press('Pay');
    press('Pay');
    press('Cancel');
  });
  // The running button shows no title, so from here on it is found by its accessibility label.
  expect(screen.queryByText('Pay')).toBeNull();
  expect(isDisabled('Cancel')).toBe(true);

  await act(async () => answer());
  expect(screen.getByText('Pay')).toBeTruthy();
  expect(['Cancel', 'Pay', 'Sold out'].map(isDisabled)).toEqual([false, false, true]);
  // The extra taps were dropped, not queued for later.
  expect([pay, cancel, never].map((mock) => mock.mock.calls.length)).toEqual([1, 0, 0]);
});
