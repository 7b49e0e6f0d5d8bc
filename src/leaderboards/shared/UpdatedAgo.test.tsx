/*
 * Checks that the shown age of a board grows by itself, without a new render from outside.
 */
import { act, render, screen } from '@testing-library/react-native';
import { UpdatedAgo } from './UpdatedAgo';

test('the time goes on while it is shown', () => {
  // Must come before render, so that the component's clock is the faked one.
  jest.useFakeTimers();
  render(<UpdatedAgo label="Updated" updatedAt={Date.now()} />);
  expect(screen.getByText('Updated 0s ago')).toBeOnTheScreen();
  act(() => jest.advanceTimersByTime(30_000));
  expect(screen.getByText('Updated 30s ago')).toBeOnTheScreen();
});
