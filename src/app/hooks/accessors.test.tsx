/*
 * Checks what the livestream, gifting and battle hooks make of the data a host opens a screen
 * with. `openScreen` puts that data into a store of its own, renders the three hooks together
 * under a router at the given path, and hands back the store so that a test can change atoms
 * afterwards. The signed-in user is "asha" throughout, so whether a screen is the host's own
 * depends on the ids in the data. `toMatchObject` compares just the fields that are written out.
 */
import { act, renderHook } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import type { ComponentData } from '../componentData';
import { BattleType } from '../constants';
import { createLocation } from '../router/history';
import { Router } from '../router/Router';
import { baseComponentDataAtom, freeCheersAtom } from '../screenValues';
import type { UserData } from '../user/types';
import { useUserStore } from '../user/userStore';
import { useBattleData } from './useBattleData';
import { useLivestreamData } from './useLivestreamData';
import { useVgData } from './useVgData';

/** All that a screen can read about where it was opened. */
function openScreen(componentData: ComponentData | null, path = '/virtual-gifting/send') {
  // A new store for each screen, so no atom keeps a value from the test before.
  const store = createStore();
  store.set(baseComponentDataAtom, componentData);
  const { result } = renderHook(
    () => ({ live: useLivestreamData(), gifting: useVgData(), battle: useBattleData() }),
    {
      wrapper: ({ children }) => (
        <Provider store={store}>
          <Router first={createLocation(path)}>{children}</Router>
        </Provider>
      ),
    },
  );
  return { store, result };
}

beforeEach(() => useUserStore.setState({ userData: { userId: 'asha' } as UserData }));

/**
 * The types don't allow null for a group, hence the cast below; the hooks have to treat it like a
 * group that is absent.
 */
const emptyGroups = { liveStreamData: null, virtualGiftingData: null, battleData: null };

test.each([
  ['no data', null],
  ['empty groups', emptyGroups as unknown as ComponentData],
])('a host that sends %s', (_, componentData) => {
  const { live, gifting, battle } = openScreen(componentData).result.current;
  // An unknown host reads "unknown" in the gifting events further down but null in these.
  expect(live).toMatchObject({
    livestreamId: 'unknown',
    receiverId: 'unknown',
    isHost: false,
    liveFeedRequestId: null,
    iosEventData: { no_of_cohost: 0, hostId: null, host_status: null },
  });
  expect(gifting).toMatchObject({
    receiverId: 'unknown',
    isHost: false,
    isLiveStreamVg: false,
    isFeedVg: false,
    totalEarnings: 0,
    iosEventData: { hostId: 'unknown' },
  });
  expect(battle).toMatchObject({ isOpinionBattle: false, creatorBattleHostId: '' });
});

// The receiver is the signed-in user, which alone must not make them a host. The path differs from
// the default one, and `isFeedVg` is now true.
test('the creator of a short video receives its gifts, but is no host', () => {
  const { live, gifting } = openScreen(
    { virtualGiftingData: { receiverId: 'asha' } },
    '/feed-virtual-gifting/send/rose',
  ).result.current;
  expect(gifting).toMatchObject({
    receiverId: 'asha',
    hostId: 'asha',
    iosEventData: { hostId: 'asha' },
    isFeedVg: true,
    isHost: false,
  });
  // The gifting hook takes its host from the receiver; the livestream hook got no stream data and
  // knows none.
  expect(live).toMatchObject({ hostId: 'unknown', iosEventData: { hostId: null } });
});

test('a host in their own stream, where the free coins have just been claimed', () => {
  const { store, result } = openScreen({
    liveStreamData: { liveStreamId: 'live', hostId: 'asha', freeCheersEnabled: true },
    virtualGiftingData: { receiverId: 'ravi' },
    battleData: { battleType: BattleType.CREATOR_BATTLE },
  });
  act(() => store.set(freeCheersAtom, true));
  expect(result.current.live).toMatchObject({ isHost: true, freeCheersEnabled: true });
  // The data names "ravi" as the receiver, but in the user's own stream the gifting hook answers
  // with the host, "asha".
  expect(result.current.gifting).toMatchObject({ isHost: true, receiverId: 'asha' });
  expect(result.current.battle).toMatchObject({ isCreatorBattle: true, isGifterBattle: false });

  // The data still says that free cheers are enabled, so the false that follows can come just from
  // the atom: it outweighs what the screen was opened with.
  act(() => store.set(freeCheersAtom, false));
  expect(result.current.live.freeCheersEnabled).toBe(false);
  expect(result.current.gifting.freeCheersEnabled).toBe(false);
});
