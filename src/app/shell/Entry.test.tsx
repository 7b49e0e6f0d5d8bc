/*
 * Runs the whole root view against a simulated host and servers, from the launch record to the
 * screen that is drawn. Route lookup is replaced by a single mock screen, which prints what it
 * knows as JSON; the tests launch Entry, send host events or log users in, and compare that text.
 * Each step waits for pending work before the next, because stores, user and screens arrive
 * asynchronously.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useAtom, useAtomValue } from 'jotai';
import { useState } from 'react';
import { Text } from 'react-native';
import { startServers } from '../../../simulator/api/adapter';
import { host } from '../../../simulator/host/host';
import { startHost } from '../../../simulator/host/startHost';
import { selectedRechargeAtom } from '../../recharge/values';
import { ErrorHandler } from '../errors/ErrorHandler';
import { useHistory, useLocation, useParams } from '../router/Router';
import { baseComponentDataAtom } from '../screenValues';
import { Entry } from './Entry';

/** Shows whatever a screen can know, and fails when its path says so. A press picks coins and goes on. */
function MockScreen() {
  const { pathname, search, state } = useLocation();
  const data = useAtomValue(baseComponentDataAtom);
  const { action, push } = useHistory();
  const { tab } = useParams();
  // The count lives in the component and falls back to 0 when the screen is mounted anew. The pack
  // lives in the root view's jotai store and outlasts that, so the two tell a remount from a reset
  // of the store.
  const [presses, setPresses] = useState(0);
  const [pack, pickPack] = useAtom(selectedRechargeAtom);
  if (pathname === '/wallet/broken') throw new Error('cannot draw');
  const { hostId } = data?.liveStreamData ?? {};
  // Turning this into JSON drops undefined fields, so a missing host, tab or pack is simply absent
  // from what shown() returns.
  const seen = {
    path: pathname + search,
    state,
    host: hostId,
    action,
    tab,
    presses,
    coins: pack?.virtualAmount,
  };
  function handlePress() {
    setPresses(presses + 1);
    pickPack({ optionId: 'won', virtualAmount: 100, amount: 49 });
    push('/wallet/nested');
  }
  return (
    <Text testID="screen" onPress={handlePress}>
      {JSON.stringify(seen)}
    </Text>
  );
}

// Jest lifts this call above the imports, so matchPath has to be required inside the factory. The
// factory may refer to an outer name only if it begins with "mock" in any case, as MockScreen
// does.
jest.mock('./RouteScreens', () => {
  const { matchPath } = jest.requireActual('../router/matchPath');
  const load = async () => MockScreen;
  return {
    findScreen(pathname: string) {
      // The one pattern covers /wallet, /wallet/coins and /wallet/nested, so moving between them
      // keeps the pattern part of the screen's key. Other paths give no match and end in the
      // not-found screen.
      const match = matchPath(pathname, '/wallet/:tab?');
      return match && { load, match };
    },
  };
});

const report = jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation();
const reportBoundaryError = jest.spyOn(ErrorHandler, 'reportBoundaryError').mockImplementation();

/**
 * Waits in real time inside act, so that promises and short timers finish and their state updates
 * are drawn.
 */
const settle = () => act(() => new Promise<void>((resolve) => setTimeout(resolve, 20)));

async function launch(eventParams?: object) {
  const data = JSON.stringify({ screenData: { eventParams } });
  const view = render(<Entry data={data} rootTag={1} />);
  await settle();
  return view;
}

async function send(...event: Parameters<typeof host.send>) {
  act(() => host.send(...event));
  await settle();
}

/** What the open screen knows, or null while the root view waits. */
function shown() {
  // The query gives null instead of throwing when the screen isn't there, as while loading or
  // after a close.
  const text = screen.queryByTestId('screen')?.props.children;
  return text ? JSON.parse(text) : null;
}

const dataOf = (hostId: string) => ({ referer: 'live', liveStreamData: { hostId } });
const query = '?referrer=live&currentScreen=unknown';

beforeEach(() => {
  startHost('android');
  startServers();
  // The spies are made once for the file, so their calls are cleared before each test; clearing
  // keeps the silent implementation.
  report.mockClear();
  reportBoundaryError.mockClear();
});

test('opens the screen of the launch record, and tells the host that it listens', async () => {
  await launch({
    pathName: '/wallet/coins?x=1&y=2?z',
    routeState: { from: 'banner' },
    componentData: dataOf('asha'),
  });
  // The query built from the component data comes first, then the record's own x and y. What
  // follows the second question mark, the z, is dropped.
  expect(shown()).toEqual({
    path: `/wallet/coins${query}&x=1&y=2`,
    state: { from: 'banner' },
    host: 'asha',
    action: 'PUSH',
    tab: 'coins',
    presses: 0,
  });
  // Other host calls are filtered out. The order of the two that remain counts: the listener is
  // registered before purchases are queried.
  const calls = host.calls.map(({ name }) => name);
  expect(calls.filter((name) => /Registered|Purchases/.test(name))).toEqual([
    'Launcher.eventListenerRegistered',
    'InAppBilling.queryPurchases',
  ]);
});

test.each([
  ['no record', undefined],
  ['a record that is no JSON', '{'],
  ['a record without data for a screen', { screenData: { eventParams: { pathName: '/wallet' } } }],
])('after %s it waits for the host to open a screen', async (_, data) => {
  render(<Entry data={data} rootTag={1} />);
  await settle();
  expect(shown()).toBeNull();
  // The host may send a route pattern as the path: the optional :tab? is left out and /wallet/
  // remains. Without component data the referrer becomes unknown.
  await send('APP_ROOT_SCREEN_OPEN_SCREEN', { pathName: '/wallet/:tab?' });
  expect(shown()).toMatchObject({ path: '/wallet/?referrer=unknown&currentScreen=unknown' });
});

test('the next user finds the screen that was opened last, with its own data', async () => {
  await launch({ pathName: '/wallet', componentData: dataOf('first') });
  // Hosts send the data as a text, too.
  const componentData = JSON.stringify(dataOf('second'));
  await send('APP_ROOT_SCREEN_OPEN_SCREEN', { pathName: '/wallet/coins', componentData });
  act(() => host.logIn('ravi'));
  await settle();
  // Once at launch, and once more for the next user, whose screens are mounted anew.
  expect(host.argsOf('Launcher.eventListenerRegistered')).toHaveLength(2);
  expect(shown()).toMatchObject({ path: `/wallet/coins${query}`, host: 'second' });
});

test.each([
  [
    'the next user begins where the host has opened the module',
    'asha',
    `/wallet${query}`,
    undefined,
  ],
  ['a visitor who logs in goes on', null, '/wallet/nested', 100],
] as const)('%s', async (_, user, path, coins) => {
  // With asha logged in, the change to ravi makes FirstScreen start the history again and clear
  // the pack, which gives /wallet with its query and no coins. With null the one before wasn't
  // logged in, so FirstScreen returns early, and /wallet/nested and the 100 coins stay.
  host.user = user;
  await launch({ pathName: '/wallet', componentData: dataOf('first') });
  fireEvent.press(screen.getByTestId('screen'));
  act(() => host.logIn('ravi'));
  await settle();
  expect([shown()?.path, shown()?.coins]).toEqual([path, coins]);
});

test('a screen stays under its nested paths, and starts anew when the host opens it again', async () => {
  await launch({ pathName: '/wallet', componentData: dataOf('first') });
  fireEvent.press(screen.getByTestId('screen'));
  // The press moved to a nested path under the same pattern, so the component and its count of 1
  // are kept.
  expect(shown()).toMatchObject({ path: '/wallet/nested', presses: 1 });
  await send('APP_ROOT_SCREEN_OPEN_SCREEN', {
    pathName: '/wallet/nested',
    componentData: dataOf('second'),
  });
  // Path and pattern are the same as before. Only the count of openings in the key has changed,
  // and that mounts a new screen with 0 presses.
  expect(shown()).toMatchObject({ host: 'second', presses: 0 });
});

test('the host closes a screen and opens the next', async () => {
  await launch({ pathName: '/wallet', componentData: dataOf('first') });
  // The 2 names another root view, while launch renders with rootTag 1, so this one has to ignore
  // the event.
  await send('APP_ROOT_SCREEN_CLOSE_SCREEN', undefined, 2);
  expect(shown()).not.toBeNull();
  await send('APP_ROOT_SCREEN_CLOSE_SCREEN');
  expect(shown()).toBeNull();
  await send('APP_ROOT_SCREEN_OPEN_SCREEN', { pathName: '/wallet' });
  expect(shown()).toMatchObject({ action: 'PUSH' });
  // The second request brought no component data, and the host of the first must not show through.
  expect(shown().host).toBeUndefined();
});

test('a screen that fails while drawing is closed, and the next one works', async () => {
  // React logs errors that a boundary catches; this keeps them out of the test output.
  jest.spyOn(console, 'error').mockImplementation();
  await launch({ pathName: '/wallet/broken', componentData: dataOf('first') });
  expect(reportBoundaryError).toHaveBeenCalledTimes(1);
  expect(host.argsOf('Launcher.closeScreen')).toHaveLength(1);

  // The root view must still be listening after the failure, and must draw a screen again.
  await send('APP_ROOT_SCREEN_OPEN_SCREEN', { pathName: '/wallet' });
  expect(shown()).toMatchObject({ action: 'PUSH' });
});

test('a path that no screen has is reported, and leads back out', async () => {
  await launch({ pathName: '/50%', componentData: dataOf('first') });
  expect(report).toHaveBeenCalledWith(
    'wrong screen location /50% referrer live currentScreen unknown',
  );
  // Nothing was opened before this screen, so going back means closing the root view.
  fireEvent.press(screen.getByText('Go back'));
  expect(host.argsOf('Launcher.closeScreen')).toHaveLength(1);
});

test.each<[string, (view: Awaited<ReturnType<typeof launch>>) => void]>([
  [
    'opens the next screen',
    () => host.send('APP_ROOT_SCREEN_OPEN_SCREEN', { pathName: '/wallet' }),
  ],
  ['starts the root view anew', (view) => view.rerender(<Entry data={{}} rootTag={1} />)],
  ['removes the root view', (view) => view.unmount()],
])('the iOS host %s before it hears of a close', async (_, go) => {
  startHost('ios');
  const view = await launch({ pathName: '/50%', componentData: dataOf('first') });
  fireEvent.press(screen.getByText('Go back'));
  // Runs right after the press, before anything has settled. On iOS the close is still pending
  // then, and each of the three cases has to cancel it; the wait that follows gives a leftover
  // close time to show up.
  act(() => go(view));
  await settle();
  expect(host.argsOf('Launcher.closeScreen')).toEqual([]);
});

test('a request without a path closes the root view', async () => {
  await launch({ pathName: '/wallet', componentData: dataOf('first') });
  // Nothing stands before the question mark, so the path is empty. The report carries the referer
  // of this second request, and the screen that was open goes too.
  await send('APP_ROOT_SCREEN_OPEN_SCREEN', { pathName: '?x=1', componentData: dataOf('second') });
  expect(report).toHaveBeenCalledWith('wrong screen location. Pathname is empty. referer: live');
  expect(shown()).toBeNull();
  expect(host.argsOf('Launcher.closeScreen')).toHaveLength(1);
});

test('a launch record that cannot be drawn is reported, and fails nobody else', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  // A number stands where the path's text is expected. The error is reported once, nothing is
  // thrown out of render, and the tree ends up empty.
  await launch({ pathName: 7 });
  expect(reportBoundaryError).toHaveBeenCalledTimes(1);
  expect(screen.toJSON()).toBeNull();
});
