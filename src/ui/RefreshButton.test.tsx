/*
 * Presses the same button once at rest and once while loading, with one handler for both, so the
 * second press must have been ignored.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { RefreshButton } from './RefreshButton';

test('takes presses only while nothing is loading', () => {
  const refresh = jest.fn();
  const { rerender } = render(<RefreshButton resetLeaderBoard={refresh} />);
  fireEvent.press(screen.getByLabelText('Refresh'));
  rerender(<RefreshButton resetLeaderBoard={refresh} loading />);
  fireEvent.press(screen.getByLabelText('Refresh'));
  expect(refresh).toHaveBeenCalledTimes(1);
});
