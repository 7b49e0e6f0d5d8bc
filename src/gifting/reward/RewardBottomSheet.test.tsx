/*
 * Opens the reward sheet on a real in-memory history, presses its button, and checks where the
 * user ends up. With a tray beneath, the sheet gives way to a new tray; alone, it asks the host to
 * close the screen.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { host } from '../../../simulator/host/host';
import { startHost } from '../../../simulator/host/startHost';
import type { MemoryHistory } from '../../app/router/history';
import { Router, useHistory } from '../../app/router/Router';
import { RewardBottomSheet } from './RewardBottomSheet';

let history: MemoryHistory;
function Reward() {
  // Kept outside the component so that the tests can steer and inspect the same history that the
  // sheet uses.
  history = useHistory();
  return <RewardBottomSheet />;
}

/** The sheet, pushed from a tray or opened by the host. */
function open(tray?: string) {
  startHost('android');
  render(
    <Router>
      <Reward />
    </Router>,
  );
  act(() => {
    // Starts from a known stack: tray and reward make two entries, the reward alone makes one.
    history.clear();
    if (tray) history.replace(tray);
    (tray ? history.push : history.replace)('/virtual-gifting/reward', { freeCheersAmount: 50 });
  });
}

// The gift in "/send/rose" is dropped, so the new tray opens without it.
test.each([
  ['/virtual-gifting/send/rose', '/virtual-gifting/send'],
  ['/feed-virtual-gifting/send', '/feed-virtual-gifting/send'],
])('from %s it leads back to a fresh tray of the same kind', (from, tray) => {
  open(from);
  expect(screen.getByText('50 more cheers')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Got it'));
  expect(history.location).toMatchObject({
    pathname: tray,
    search: '?referrer=Free Ririro Reward&currentScreen=unknown',
  });
  // The reward was replaced, not added to: the old tray and the fresh one remain.
  expect(history.entries).toHaveLength(2);
  expect(host.argsOf('Launcher.closeScreen')).toEqual([]);
});

test('opened by itself it closes the module', () => {
  open();
  fireEvent.press(screen.getByText('Got it'));
  expect(host.argsOf('Launcher.closeScreen')).toHaveLength(1);
});
