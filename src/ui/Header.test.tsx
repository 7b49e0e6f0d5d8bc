/*
 * Renders headers inside the real `Router` on a simulated Android host, then leaves by the icon or
 * the hardware button and counts how often the host was told to close the screen.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { host } from '../../simulator/host/host';
import { startHost } from '../../simulator/host/startHost';
import { pressHardwareBack } from '../../simulator/native/backHandler';
import { Router } from '../app/router/Router';
import { ErrorScreen } from './ErrorScreen';
import { Header } from './Header';

beforeEach(() => {
  jest.useFakeTimers();
  startHost('android');
});
afterEach(() => jest.useRealTimers());

/**
 * Pending timers run first, so that a close that waits for one is counted too. The count adds up
 * within a test.
 */
const closings = () => {
  jest.runAllTimers();
  return host.argsOf('Launcher.closeScreen').length;
};
const pressIcon = () => fireEvent.press(screen.getByLabelText('Back'));
const pressHardware = () => act(() => void pressHardwareBack());

test('an action of its own is for the icon only', () => {
  const handleBackButton = jest.fn();
  render(<Header handleBackButton={handleBackButton} />, { wrapper: Router });
  pressIcon();
  // One call without arguments: the press event is not handed on to the action.
  expect([handleBackButton.mock.calls, closings()]).toEqual([[[]], 0]);
  pressHardware();
  // The action still has its single call from the icon, while the hardware button closed the
  // screen.
  expect([handleBackButton.mock.calls.length, closings()]).toEqual([1, 1]);
});

test('leaves the hardware back button to the screen when asked to', () => {
  render(<Header registerBackHandler={false} />, { wrapper: Router });
  pressHardware();
  expect(closings()).toBe(0);
  pressIcon();
  expect(closings()).toBe(1);
});

// `ErrorScreen` passes no back action, so both ways fall to the header's defaults.
test.each([
  ['the hardware back button', pressHardware],
  ['its icon', pressIcon],
])('an error page with a header can be left by %s', (_, leave) => {
  render(<ErrorScreen showHeader headerTxt="Wallet" />, { wrapper: Router });
  expect(screen.getByText('Wallet')).toBeVisible();
  leave();
  expect(closings()).toBe(1);
});
