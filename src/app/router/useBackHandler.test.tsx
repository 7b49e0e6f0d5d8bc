/*
 * Checks the ways out of a screen: back one entry, close the root view, or close it and launch a
 * host screen. `openWith` mounts the hook with a store and a router of its own, and the simulated
 * host records what reaches the native side. Timers are faked, since on iOS the close is sent from
 * a timeout. Tests that need iOS start the host again before they mount.
 */
import { act, renderHook } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import type { ReactNode } from 'react';
import { host } from '../../../simulator/host/host';
import { startHost } from '../../../simulator/host/startHost';
import { pressHardwareBack } from '../../../simulator/native/backHandler';
import { baseComponentDataAtom, screenLoadAtom } from '../screenValues';
import { createLocation } from './history';
import { Router, useHistory } from './Router';
import { BACK_DELAY, type BackHandlerOptions, useBackHandler } from './useBackHandler';

function openWith(options?: BackHandlerOptions) {
  const store = createStore();
  store.set(screenLoadAtom, true);
  store.set(baseComponentDataAtom, { referer: 'feed' });
  const { result, unmount } = renderHook(
    () => ({ ...useBackHandler(options), history: useHistory() }),
    {
      wrapper: ({ children }: { children: ReactNode }) => (
        <Provider store={store}>
          <Router first={createLocation('/a')}>{children}</Router>
        </Provider>
      ),
    },
  );
  // Stays true until both values are reset, so a false result proves that leaving has cleared the
  // two of them.
  const isOpen = () => store.get(screenLoadAtom) || store.get(baseComponentDataAtom) !== null;
  return { ...result.current, isOpen, unmount };
}

const closings = () => host.argsOf('Launcher.closeScreen');

beforeEach(() => {
  jest.useFakeTimers();
  startHost('android');
});
afterEach(() => jest.useRealTimers());

test('goes back while there is a screen to go back to, then closes the root view', () => {
  const { closeOrBack, history, isOpen } = openWith();
  act(() => history.push('/b'));
  act(() => void closeOrBack());
  expect([history.location.pathname, isOpen(), closings()]).toEqual(['/a', true, []]);

  // At index 0 there is nothing to go back to, so the same call now closes: the entries are
  // emptied, the store is reset and the host is told once.
  act(() => void closeOrBack());
  expect([history.entries, isOpen(), closings()]).toEqual([[], false, [['']]]);
});

test('a second quick press closes nothing that the host shows under the module', () => {
  const { closeAction, closeOrBack } = openWith();
  act(() => closeAction());
  // The first close emptied the entries, and every closing action does nothing when there are
  // none.
  act(() => void closeOrBack());
  expect(closings()).toHaveLength(1);
});

// Only the members of `BACK_DELAY` count as a delay. 500 is a number but not a member, and a press
// event is no number, so both wait 0 ms.
test.each<[unknown, number]>([
  [BACK_DELAY.LONG, 1000],
  [BACK_DELAY.SHORT, 100],
  [500, 0],
  [{ nativeEvent: {} }, 0],
])('with the delay %p the iOS host hears of it after %i ms', (delay, wait) => {
  startHost('ios');
  const { closeAction, isOpen } = openWith();
  act(() => closeAction(delay));
  expect(isOpen()).toBe(false);
  const start = Date.now();
  // Even a delay of 0 goes through `setTimeout`, so the host has heard nothing yet although the
  // screen's values are reset already.
  expect(closings()).toEqual([]);
  jest.advanceTimersToNextTimer();
  // The faked clock moves along with the timers, so the difference is exactly the delay that was
  // set.
  expect([closings().length, Date.now() - start]).toEqual([1, wait]);
});

test.each([
  ['android', true, ['closeScreen', 'launch']],
  ['ios', true, ['closeAndLaunch']],
  ['ios', false, ['closeScreen', 'launch']],
] as const)(
  'leaves for a screen of the host on %s (which can do both at once: %p)',
  (platform, doesBoth, expected) => {
    startHost(platform);
    // Takes the combined call away from the simulated host, which makes iOS fall back to the two
    // separate calls.
    if (!doesBoth) delete host.modules.Launcher?.closeAndLaunch;
    const { closeAndLaunch, history, isOpen } = openWith();
    act(() => closeAndLaunch({ type: 'profile', userId: 'asha', referrer: 'wallet' }));
    expect([history.entries, isOpen()]).toEqual([[], false]);
    // The order counts too: the close comes before the launch.
    expect(host.calls.map(({ name }) => name)).toEqual(expected.map((name) => `Launcher.${name}`));
    // In either case the last call carries the request, as a JSON text with the referrer beside
    // it.
    const [json, referrer] = host.calls.at(-1)?.args ?? [];
    expect([JSON.parse(`${json}`).userId, referrer]).toEqual(['asha', 'wallet']);
  },
);

describe('the hardware back button', () => {
  const press = () => act(() => void pressHardwareBack());

  test('belongs to the screen while it is shown', () => {
    const { unmount } = openWith();
    // Unmounting removes the subscription, so the press that follows doesn't reach the hook. The
    // screen opened next registers again and gets its press.
    unmount();
    press();
    expect(closings()).toEqual([]);
    openWith();
    press();
    expect(closings()).toHaveLength(1);
  });

  test('is left to others, or does what the screen says', () => {
    // This screen registers no listener, so the press can't close it. The second screen's own
    // handler replaces the default and returns true, which ends the press there.
    openWith({ registerBackHandler: false });
    const onBackPressed = jest.fn(() => true);
    openWith({ onBackPressed });
    press();
    expect(onBackPressed).toHaveBeenCalledTimes(1);
    expect(closings()).toEqual([]);
  });
});
