/*
 * Fills the gifting store as one user, lets that user leave, and checks that personal state is
 * back at its initial values. Leaving is tried both as a logout and as a direct login by somebody
 * else.
 */
import { signIn } from '../../../simulator/host/signIn';
import { storesReady } from '../../app/storage/persistentStore';
import type { UserData } from '../../app/user/types';
import { useUserStore } from '../../app/user/userStore';
import { useVgStore } from './store';

/**
 * The id "-1" stands for nobody being signed in.
 */
const logOut = () => useUserStore.getState().setUserData({ userId: '-1' } as UserData);

test('the next user finds nothing that the last one has owned, given or written', async () => {
  await storesReady();
  const { getState: store, setState, getInitialState } = useVgStore;
  const theirs = {
    inflowBalance: 5,
    isInflowBalanceKnown: true,
    optionalComment: 'Well sung',
    followUserList: { meera: true },
    inviteLiveStreamList: { l1_meera: true },
    liveStreamLeaderBoard: { l1: { leaderBoards: [], updatedAt: 1 } },
  };

  // Picks the initial value of just those properties that were filled above.
  const untouched = Object.fromEntries(
    Object.keys(theirs).map((name) => [name, getInitialState()[name as 'inflowBalance']]),
  );
  for (const leave of [logOut, () => signIn('ravi')]) {
    signIn('asha');
    // The hint's count belongs to the phone, not the user, so 3 has to survive.
    setState({ ...theirs, supportTooltipCount: 3 });
    leave();
    expect(store()).toMatchObject({ ...untouched, supportTooltipCount: 3 });
  }
});
