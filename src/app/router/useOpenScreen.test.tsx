/*
 * Checks that a screen can open one other screen, and only while it is itself the one shown. A
 * hook rendered inside a Router yields the history and the opener, and the tests compare an opener
 * kept from the first render with that of the latest one.
 */
import { act, renderHook } from '@testing-library/react-native';
import { createLocation } from './history';
import { Router, useHistory } from './Router';
import { useOpenScreen } from './useOpenScreen';

function openWallet() {
  const { result } = renderHook(() => ({ history: useHistory(), openScreen: useOpenScreen() }), {
    wrapper: ({ children }) => <Router first={createLocation('/wallet')}>{children}</Router>,
  });
  const { history, openScreen } = result.current;
  return {
    /** As a press sees it that began when the wallet was first shown. */
    early: openScreen,
    // Reads result.current at each call and so gets the opener of the latest render, while early
    // stays bound to the first location.
    press: (path: string, state?: unknown) => act(() => result.current.openScreen(path, state)),
    goBack: () => act(history.goBack),
    close: () => act(history.clear),
    paths: () => history.entries.map(({ pathname }) => pathname),
    location: () => history.location,
  };
}

test('of two quick taps one opens a screen, whichever buttons they hit', () => {
  const { early, paths, location } = openWallet();
  // All three calls share one closure. The first push moves history.location on, so the other two
  // no longer match.
  act(() => {
    early('/faq', { from: 'wallet' });
    early('/faq');
    early('/history');
  });
  expect(paths()).toEqual(['/wallet', '/faq']);
  expect(location().state).toEqual({ from: 'wallet' });
});

test('whoever has come back opens the next screen, and an answer from before opens none', () => {
  const { early, press, goBack, paths, location } = openWallet();
  press('/faq');
  goBack();
  // The path is /wallet again, yet early must do nothing: locations are compared by identity, not
  // by path.
  act(() => early('/late'));
  expect(location().pathname).toBe('/wallet');
  press('/history');
  expect(paths()).toEqual(['/wallet', '/history']);
});

test('a screen that is closed opens nothing', () => {
  const { press, close, paths } = openWallet();
  close();
  press('/late');
  expect(paths()).toEqual([]);
});
