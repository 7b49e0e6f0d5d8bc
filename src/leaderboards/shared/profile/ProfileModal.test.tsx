/*
 * Opens a board in the simulator, presses its first user and checks the profile that comes up: the
 * follow button with its count, the way to the whole profile, and what is left out for some
 * viewers. The board's answer is replaced by a single record in each test, while follows meet the
 * simulated network, which a test can make fail.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { network } from '../../../../simulator/api/network';
import { host } from '../../../../simulator/host/host';
import { openScreen, settle } from '../../../../simulator/host/openScreen';
import { useUserStore } from '../../../app/user/userStore';
import { LiveLeaderboardService } from '../../service';
import type { LeaderboardRecord } from '../../types';

// Marks of one test would otherwise count more than `is_followed` in the record of the next.
beforeEach(() => useUserStore.setState({ followUserList: {} }));
afterEach(() => jest.restoreAllMocks());

/** The board's first one, pressed. */
async function openProfile(opening: string, user: LeaderboardRecord, isLoggedIn = true) {
  // Stands before the screen is opened, so that the board already gets this record when it loads.
  jest
    .spyOn(LiveLeaderboardService, 'fetchLiveLeaderboard')
    .mockResolvedValue({ leaderboard_records: [{ user_handle: 'meera', ...user }] });
  await openScreen(opening, { phone: { user: isLoggedIn ? 'asha' : 'nobody' } });
  fireEvent.press(screen.getAllByText('@meera')[0] as never);
}

/** Presses that follow each other faster count once. */
async function press(text: string) {
  await settle(310);
  fireEvent.press(screen.getByText(text));
  await settle();
}

test('the followers are counted with each follow, but not with a failed one', async () => {
  await openProfile('Platform boards', { user_id: 'g1', follower_counts: 57, is_followed: true });
  await press('Following');
  // The 57 of the board has the viewer in it, since `is_followed` is true. Unfollowing makes it
  // 56, and following again brings back 57, not 58.
  expect(screen.getByText('56 followers')).toBeOnTheScreen();
  // Whoever comes back finds the same, though the board is older.
  fireEvent.press(screen.getByTestId('modal-backdrop'));
  await settle(500);
  expect(screen.queryByText('56 followers')).toBeNull();
  fireEvent.press(screen.getAllByText('@meera')[0] as never);
  // The record still says 57 and followed, so this number can only come from the mark in the
  // store, which has outlived the closed modal.
  expect(screen.getByText('56 followers')).toBeOnTheScreen();
  await press('Follow');
  expect(screen.getByText('57 followers')).toBeOnTheScreen();
  // Set only now, so that the two presses before succeed and just this unfollow fails. Button and
  // count then have to be back where they were.
  network.condition = 'failing';
  await press('Following');
  expect(screen.getByText('Following')).toBeOnTheScreen();
  expect(screen.getByText('57 followers')).toBeOnTheScreen();
});

test('the whole profile is shown by the host, and once', async () => {
  await openProfile('Platform boards', { user_id: 'g1' });
  const button = screen.getByText('Profile');
  fireEvent.press(button);
  // Pressed directly and not through `press`, whose wait would turn the quick second tap into one
  // that counts.
  fireEvent.press(button);
  expect(host.argsOf('Launcher.launch')).toEqual([
    [JSON.stringify({ type: 'profile', userId: 'g1', referrer: 'profile_modal' }), 'profile_modal'],
  ]);
  expect(screen.queryByText('Profile')).toBeNull();
});

test('nobody follows themselves, or leaves a live stream for a profile', async () => {
  await openProfile('Platform boards, live room', { user_id: '1001', full_name: 'Asha' });
  expect(screen.getByText('Asha')).toBeOnTheScreen();
  // The `^` belongs to the first word alone: the pattern finds "Follow" and "Following" at the
  // start of a text, but "Profile" anywhere in it.
  expect(screen.queryByText(/^Follow|Profile/)).toBeNull();
});

test('a visitor is asked to log in', async () => {
  await openProfile('Platform boards', { user_id: 'g1' }, false);
  await press('Follow');
  expect(host.argsOf('Auth.launchLoginV2')).toHaveLength(1);
  expect(host.argsOf('Launcher.closeScreen')).toHaveLength(1);
});
