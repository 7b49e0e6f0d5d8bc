/*
 * Runs the agencies screen against the simulated network and host: first through a failed load, a
 * retry and leaving, then through copying a number on a phone that supports it and one that
 * doesn't.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { network } from '../../../simulator/api/network';
import { host } from '../../../simulator/host/host';
import { openScreen, settle } from '../../../simulator/host/openScreen';
import { restart } from '../../../simulator/host/restart';

test('a list that does not load can be asked for again, and left', async () => {
  await openScreen('Recharge agencies', { condition: 'failing', phone: { platform: 'ios' } });
  expect(screen.getByText('OOPS!')).toBeOnTheScreen();

  // The answer takes 200 ms, which leaves a moment between the press and the list in which the
  // loading state can be checked.
  network.condition = 'slow';
  network.slowBy = 200;
  fireEvent.press(screen.getByText('Refresh'));
  await settle();
  expect(screen.queryByText('OOPS!')).toBeNull();
  expect(screen.getByLabelText('Back')).toBeOnTheScreen();
  // Waits longer than the 200 ms delay, so the answer has arrived.
  await settle(300);
  expect(screen.getByText('Kabir Telecom')).toBeOnTheScreen();

  fireEvent.press(screen.getByLabelText('Back'));
  await settle();
  expect(host.argsOf('Launcher.closeScreen')).toHaveLength(1);
});

test('copies a number as it is shown, where the host can', async () => {
  await restart('Recharge agencies');
  expect(screen.getByText('9800000002')).toBeOnTheScreen();
  fireEvent.press(screen.getByLabelText(/Copy the number of Meera/));
  expect(host.argsOf('LiveStream.copyToClipboard')).toEqual([['9800000002']]);
  // A row without a number has nothing to copy, so it has no icon even on this phone.
  expect(screen.queryByLabelText(/Copy the number of .* Pune/)).toBeNull();

  // The older host lacks the copy function: the number still shows, but the icon is gone.
  await restart('Recharge agencies', { phone: { older: 'yes' } });
  expect(screen.getByText('9800000002')).toBeOnTheScreen();
  expect(screen.queryByLabelText(/Copy the number/)).toBeNull();
});
