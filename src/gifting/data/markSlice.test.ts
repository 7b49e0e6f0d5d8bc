/*
 * Drives the follow and invitation marks of the gifting store against simulated servers. The marks
 * are read from the store before the call is awaited and again once it has settled, which
 * separates the immediate change from the server's verdict. Failures show up as reports or toasts,
 * since the actions catch them and still resolve.
 */
import { startServers } from '../../../simulator/api/adapter';
import { follows } from '../../../simulator/api/follows';
import { network } from '../../../simulator/api/network';
import { host } from '../../../simulator/host/host';
import { signIn } from '../../../simulator/host/signIn';
import { startHost } from '../../../simulator/host/startHost';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { storesReady } from '../../app/storage/persistentStore';
import { useUserStore } from '../../app/user/userStore';
import { useVgStore } from './store';

const store = useVgStore.getState;
const report = jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation();

beforeEach(async () => {
  startHost('android');
  startServers();
  await storesReady();
  signIn('asha');
  // The store outlives a test, and a leftover mark would turn the next follow into an unfollow.
  useVgStore.setState(useVgStore.getInitialState());
});

test('a follow mark shows with the tap, and goes back when the server refuses', async () => {
  const follow = () => store().followUserLeaderBoard('g1', 'live', 'leaderboard', 'l1');
  const first = follow();
  expect(store().followUserList.g1).toBe(true);
  await first;
  expect(follows.asha.g1).toBe(true);

  network.condition = 'failing';
  // The mark is true by now, so this tap tries to unfollow; the refusal brings true back.
  await follow();
  expect(store().followUserList.g1).toBe(true);
  expect(report).toHaveBeenCalledWith('Error following the user', expect.anything());
});

test('whoever is unfollowed here is not followed on the platform’s boards either', async () => {
  useVgStore.setState({ followUserList: { g1: true } });
  useUserStore.getState().setFollowUserList({ g1: true });
  await store().followUserLeaderBoard('g1', 'live', 'leaderboard', 'l1');
  // The action copies its settled mark into the user store, so true becomes false there too.
  expect(useUserStore.getState().followUserList.g1).toBe(false);
});

test.each([
  ['a free member', 'g1', true, []],
  ['a member who is busy', 'g2', false, [['meera.live is in another live right now', 0]]],
])('an invitation for %s shows with the tap', async (_, memberId, isInvited, toasts) => {
  const invitation = { urlParams: { livestreamId: 'l1' }, body: { memberId }, queryParams: {} };
  const sent = store().inviteLiveStreamLeaderBoard(invitation);
  // Read before the await, under the stream and member joined, such as "l1_g2".
  expect(store().inviteLiveStreamList[`l1_${memberId}`]).toBe(true);
  await sent;
  expect(store().inviteLiveStreamList[`l1_${memberId}`]).toBe(isInvited);
  expect(host.argsOf('Toast.show')).toEqual(toasts);
});
