/*
 * Checks that ErrorBoundary contains a child's failure: it reports the error, calls onFailure once
 * and leaves its siblings drawn.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ErrorBoundary } from './ErrorBoundary';
import { ErrorHandler } from './ErrorHandler';

const error = new Error('no gift');

function Broken(): never {
  throw error;
}

test('a failure while drawing is reported, and the rest stays on the screen', () => {
  // React prints the errors that a boundary catches, so the console is silenced.
  jest.spyOn(console, 'error').mockImplementation();
  const report = jest.spyOn(ErrorHandler, 'reportBoundaryError').mockImplementation();
  const onFailure = jest.fn();
  render(
    <>
      <Text>Live</Text>
      <ErrorBoundary onFailure={onFailure}>
        <Broken />
      </ErrorBoundary>
    </>,
  );
  // This text stands outside the boundary, which itself now draws null.
  expect(screen.getByText('Live')).toBeOnTheScreen();
  expect(report).toHaveBeenCalledWith(expect.objectContaining({ error }));
  expect(onFailure).toHaveBeenCalledTimes(1);
});
