/*
 * Walks a small router through push, replace and back, and records which screens report being
 * opened. The screen under test is mounted anew for each path, as the hook only acts on mounting.
 */
import { act, render } from '@testing-library/react-native';
import { MemoryHistory } from '../../app/router/history';
import { Router, useHistory, useLocation } from '../../app/router/Router';
import { useEventOnMount } from './useEventOnMount';

const opened: string[] = [];
const view = { history: new MemoryHistory() };

function Screen({ path }: { path: string }) {
  useEventOnMount(() => opened.push(path));
  return null;
}

function CurrentScreen() {
  const history = useHistory();
  const { pathname } = useLocation();
  Object.assign(view, { history });
  // Without the key one screen would stay mounted across paths, and its hook would run just once.
  return <Screen key={pathname} path={pathname} />;
}

test('a screen opens when it is pushed or put in place of another, not when the user comes back', () => {
  render(<CurrentScreen />, { wrapper: Router });
  act(() => view.history.push('/gifts'));
  act(() => view.history.replace('/packs'));
  act(() => view.history.push('/payment'));
  act(() => view.history.goBack());
  // Going back mounts `/packs` a second time, but with the action `POP`, so it isn't listed twice.
  expect(opened).toEqual(['/gifts', '/packs', '/payment']);
});
