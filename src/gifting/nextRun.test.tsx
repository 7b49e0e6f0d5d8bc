/*
 * Plays a user's session, restarts the module and checks what the next run remembers. Restarts may
 * change the user or cut the network, so the tests cover stored data that belongs to one user,
 * gifts whose outcome is unknown, and balances that have gone stale. The purses hold what the
 * simulated server thinks, to be compared with what the screen shows.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { purses } from '../../simulator/api/gifting';
import { network, traffic } from '../../simulator/api/network';
import { host } from '../../simulator/host/host';
import { openScreen, settle } from '../../simulator/host/openScreen';
import { restart } from '../../simulator/host/restart';
import { useVgStore } from './data/store';

const choose = (gift: string) => fireEvent.press(screen.getByText(gift));
const send = async () => {
  fireEvent.press(screen.getByTestId('sendButtonWithIcon'));
  await settle();
};
const balance = () => screen.getByTestId('cheers-balance').props.children;
const comment = () => screen.getByPlaceholderText('Add Comment (optional)');

// Each row names the user of the second run, the coins expected on screen and the welcome pack
// expected in storage.
test.each([
  ['the same user', 'asha', '1,250', { title: 'Welcome Pack' }],
  ['the next user', 'ravi', '0', null],
] as const)('without a network %s finds the tray, and only what is theirs', async (...row) => {
  const [, user, coins, welcomePack] = row;
  await openScreen('Gift tray, short video');
  await act(useVgStore.getState().fetchWelcomePack);
  choose('Rose');
  fireEvent.changeText(comment(), 'From Asha');
  await settle();

  await restart('Gift tray, short video', { phone: { user }, condition: 'offline' });
  expect(screen.getByText(coins)).toBeOnTheScreen();
  choose('Rose');
  expect(comment().props.value).toBe('');
  // Read from storage itself, since a tray that looks empty could still have the other user's data
  // saved.
  const { state } = JSON.parse((await AsyncStorage.getItem('vgStore')) ?? '');
  expect(state).toMatchObject({ welcomePack });
});

test('a gift that is on its way when the phone kills the module is paid once', async () => {
  await openScreen('Gift tray');
  choose('Guitar');
  fireEvent.press(screen.getByTestId('sendButtonWithIcon'));
  await restart('Gift tray');
  // 1,250 less one guitar at 99 is 1,151; a second payment would leave 1,052.
  expect(purses.asha.DORUZ).toBe(1151);
  expect(screen.getByText('1,151')).toBeOnTheScreen();
  expect(host.view.gifts).toEqual([]);
  // Nobody has told its sender.
  choose('Guitar');
  await send();
  // The press gives a warning in place of a payment, so the purse below is unchanged.
  expect(host.argsOf('Toast.show')).toEqual([['Check your balance before you send again', 0]]);
  expect(purses.asha.DORUZ).toBe(1151);
});

test.each([
  ['', []],
  [', though somebody else has used the phone', ['ravi' as const]],
])('nor is it paid again before its sender has seen the coins%s', async (_, others) => {
  await openScreen('Gift tray');
  choose('Guitar');
  fireEvent.press(screen.getByTestId('sendButtonWithIcon'));
  // Each of these users starts the module once offline, which must not wipe what is remembered
  // about the first sender's gift.
  for (const user of others) {
    await restart('Gift tray', { phone: { user }, condition: 'offline' });
  }
  await restart('Gift tray', { condition: 'offline' });
  choose('Guitar');
  await send();
  network.condition = 'good';
  // The button asks to look first.
  await settle(1300);
  await send();
  expect(balance()).toBe('1,151');
  const told = host.argsOf('Toast.show').filter(([text]) => `${text}`.startsWith('Check your'));
  // Both presses after the last restart end in the warning, and the traffic holds one request to
  // send.
  expect(told).toHaveLength(2);
  expect(traffic.filter(({ path }) => path.includes('/sendGift'))).toHaveLength(1);
});

test('coins that came since the last run are not bought again', async () => {
  await openScreen('Gift tray');
  // Makes the stored balance 0, which the offline start then has to go by.
  act(() => useVgStore.getState().setInflowBalance(0));
  await restart('Gift tray', { condition: 'offline' });
  network.condition = 'good';
  // Filled after the restart, so the tray has not seen these coins yet.
  purses.asha.DORUZ = 5;
  choose('Rose');
  await send();
  // Five coins less one for the rose: the purse decided, not the stored 0.
  expect(balance()).toBe('4');
});
