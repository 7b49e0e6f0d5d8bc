/*
 * Presses the follow button on a simulated host, with followUser of the service replaced so that
 * each test decides on the answer. The button's state comes from the record and from the marks in
 * the store, and the tests set one or the other. Each test starts signed in, with no marks and
 * with an answer that succeeds.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { host } from '../../../../simulator/host/host';
import { signIn } from '../../../../simulator/host/signIn';
import { startHost } from '../../../../simulator/host/startHost';
import { userService } from '../../../app/user/userService';
import { useUserStore } from '../../../app/user/userStore';
import type { LeaderboardRecord } from '../../types';
import { FollowButton } from './FollowButton';

const send = jest.spyOn(userService, 'followUser');

beforeEach(() => {
  startHost('android');
  signIn('asha');
  // The store outlives a test: a mark left for g1 would show the next button as followed already.
  useUserStore.setState({ followUserList: {} });
  send.mockReset().mockResolvedValue({});
});

const show = (user: LeaderboardRecord, showImage = false) =>
  render(
    <FollowButton user={{ user_id: 'g1', user_handle: 'meera', ...user }} showImage={showImage} />,
  );
const press = (button: ReturnType<typeof screen.getByText>) =>
  act(async () => {
    // Nothing is awaited between the two presses, so the second comes while the first is still
    // under way.
    fireEvent.press(button);
    fireEvent.press(button);
  });

test.each([
  ['many followers', 120, ['Ririro! Now following @meera']],
  ['none yet', 0, []],
])('two quick taps follow somebody with %s once', async (_, follower_counts, greetings) => {
  show({ follower_counts });
  await press(screen.getByText('Follow'));
  expect(screen.getByText('Following')).toBeOnTheScreen();
  expect(send).toHaveBeenCalledTimes(1);
  // A count of 0 is falsy in useFollowRecord, which then skips `onFollowed`: the follow is sent,
  // but no toast appears.
  expect(host.argsOf('Toast.show').map(([text]) => text)).toEqual(greetings);
});

test('a refused follow is taken back without a word', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  send.mockRejectedValue(new Error('refused'));
  show({ follower_counts: 120 });
  await press(screen.getByText('Follow'));
  expect(screen.getByText('Follow')).toBeOnTheScreen();
  expect(host.argsOf('Toast.show')).toEqual([]);
});

test('what was pressed on this phone counts more than what the board says', () => {
  show({ is_followed: true });
  expect(screen.getByText('Following')).toBeOnTheScreen();
  // The mark has to be false and not absent, since only an absent one falls back to the record's
  // `is_followed`.
  act(() => useUserStore.getState().setFollowUserList({ g1: false }));
  expect(screen.getByText('Follow')).toBeOnTheScreen();
});

test('on a picture the sign goes when it is pressed', async () => {
  show({}, true);
  await press(screen.getByLabelText('Follow meera'));
  expect(screen.queryByLabelText('Follow meera')).toBeNull();
});
