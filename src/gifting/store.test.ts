/*
 * Checks that the gifting store drops personal values when another user signs in, and keeps what
 * belongs to the device.
 */
import { signIn } from '../../simulator/host/signIn';
import { storesReady } from '../app/storage/persistentStore';
import type { UserData } from '../app/user/types';
import { useUserStore } from '../app/user/userStore';
import { useVgStore } from './store';

test('the next user finds nothing that the last one has owned, given or written', async () => {
  await storesReady();
  const { getState: store, setState, getInitialState } = useVgStore;
  signIn('asha');
  const theirs = {
    inflowBalance: 5,
    isInflowBalanceKnown: true,
    isGiftInDoubt: true,
    optionalComment: 'Well sung',
    followUserList: { meera: true },
    inviteLiveStreamList: { l1_meera: true },
    liveStreamLeaderBoard: { l1: { leaderBoards: [], updatedAt: 1 } },
  };
  setState({ ...theirs, supportTooltipCount: 3 });

  // The user id '-1' alone clears nothing; the values stay until ravi signs in.
  useUserStore.getState().setUserData({ userId: '-1' } as UserData);
  expect(store()).toMatchObject(theirs);
  signIn('ravi');
  // The expected values come from the store's initial state, so a changed default needs no change
  // here.
  const untouched = Object.keys(theirs).map((name) => [
    name,
    getInitialState()[name as 'inflowBalance'],
  ]);
  expect(store()).toMatchObject({ ...Object.fromEntries(untouched), supportTooltipCount: 3 });
});
