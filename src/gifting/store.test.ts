import { act, renderHook } from '@testing-library/react-native';
import { storesReady } from '../app/storage/persistentStore';
import type { UserData } from '../app/user/types';
import { useUserStore } from '../app/user/userStore';
import { useInflowBalanceRef, useVgStore } from './store';

test('the next user finds neither coins, marks nor boards of the last one', async () => {
  await storesReady();
  const signIn = (userId: string) => useUserStore.getState().setUserData({ userId } as UserData);
  const { getState: store, setState } = useVgStore;
  signIn('asha');
  const theirs = {
    inflowBalance: 5,
    followUserList: { meera: true },
    inviteLiveStreamList: { l1_meera: true },
    liveStreamLeaderBoard: { l1: { leaderBoards: [], updatedAt: 1 } },
  };
  setState({ ...theirs, supportTooltipCount: 3 });

  signIn('-1');
  expect(store()).toMatchObject(theirs);
  signIn('ravi');
  const { inflowBalance, followUserList, inviteLiveStreamList, liveStreamLeaderBoard } = store();
  expect(inflowBalance).toBe(0);
  expect([followUserList, inviteLiveStreamList, liveStreamLeaderBoard]).toEqual([{}, {}, {}]);
  expect(store().supportTooltipCount).toBe(3);
});

test('a handler knows the newest balance, and nothing is drawn again for it', () => {
  const { setInflowBalance } = useVgStore.getState();
  setInflowBalance(5);
  const draw = jest.fn(useInflowBalanceRef);
  const { result } = renderHook(() => draw());
  const { inflowBalanceRef } = result.current;
  expect(inflowBalanceRef.current).toBe(5);
  act(() => setInflowBalance(3));
  expect(inflowBalanceRef.current).toBe(3);
  expect(draw).toHaveBeenCalledTimes(1);
});
