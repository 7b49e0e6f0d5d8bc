/*
 * Checks the rows of gifters on whole screens opened in the simulator: following, logging in to
 * follow, opening a profile and inviting. Each test reads the effects from what went over the
 * network or what the host was called with.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { traffic } from '../../../simulator/api/network';
import { host } from '../../../simulator/host/host';
import { openScreen, settle } from '../../../simulator/host/openScreen';
import { useVgStore } from '../../gifting/data/store';

// The store outlives a test. A follow left in it would turn "Follow" into "Following" for the next
// one.
beforeEach(() => useVgStore.setState({ followUserList: {} }));

/** Two taps before anything is drawn. */
async function tapTwice(text: string) {
  const [element] = screen.getAllByText(text);
  // Both presses share one `act`, so the second meets the same handlers as the first, with no new
  // state drawn between them.
  act(() => {
    fireEvent.press(element as (typeof screen)['root']);
    fireEvent.press(element as (typeof screen)['root']);
  });
  await settle();
}

const follows = () =>
  traffic
    .filter(({ path }) => path === '/requestType49')
    .map(({ sent }) => (sent as { message: { f: number; r: string; referrer: object } }).message);

test.each([
  ['Battle of gifters', 'livestream', 'leaderboard_follow_button_GIFTER_BATTLE', 'live-1'],
  ['Top supporters', 'livestream', 'leaderboard_follow_button', 'live-1'],
  ['Top supporters, short video', 'feed', 'leaderboard_follow_button', 'unknown'],
])('two quick taps follow somebody once: %s', async (name, currentScreen, r, livestreamId) => {
  await openScreen(name);
  // Opening the screen makes requests too. The array is emptied in place, as `follows` reads the
  // same one.
  traffic.length = 0;
  await tapTwice('Follow');
  // An array must match in length as well, so a second follow request would fail here.
  expect(follows()).toMatchObject([{ f: 1, r, referrer: { currentScreen, livestreamId } }]);
  // On a short video the whole row can be pressed; the button's press must not open the profile
  // too.
  expect(host.argsOf('Launcher.launch')).toEqual([]);
});

test('a visitor who wants to follow somebody is asked to log in', async () => {
  await openScreen('Battle of gifters', { phone: { user: 'nobody' } });
  traffic.length = 0;
  await tapTwice('Follow');
  expect(host.argsOf('Auth.launchLoginV2')).toEqual([['LOGIN_NUDGE_FOR_FOLLOW_USER']]);
  expect(host.argsOf('Launcher.closeScreen')).toHaveLength(1);
  expect(follows()).toEqual([]);
});

test.each([
  ['Top supporters, short video', 1],
  ['Top supporters', 0],
])('two quick taps on a row open a profile once, on a short video: %s', async (name, times) => {
  await openScreen(name);
  // The second tap falls within the row's rest of 1000 ms. In a live stream the row takes no
  // presses, hence 0.
  await tapTwice('@meera');
  expect(host.argsOf('Launcher.launch')).toHaveLength(times);
});

test.each([
  ['the streamer, anybody', 'Top supporters', 'ravi', true],
  ['a viewer, nobody', 'Top supporters', 'asha', false],
  ['the creator of a short video, nobody', 'Top supporters, short video', 'ravi', false],
] as const)('may invite into the live stream: %s', async (_, name, user, mayInvite) => {
  await openScreen(name, { phone: { user } });
  // Only presence counts, as the name may be drawn more than once.
  expect(screen.queryAllByLabelText('Invite meera').length > 0).toBe(mayInvite);
  // Two creators who battle have no room for a third.
  act(() => host.send('UPDATE_BATTLE_DATA', { battleData: { battleType: 'CREATOR_BATTLE' } }));
  // The streamer loses the icon without reopening the screen; the other two never had it.
  expect(screen.queryAllByLabelText('Invite meera')).toEqual([]);
});
