/*
 * Opens the three shells at different paths and with different host data, and checks whether each
 * shows a sheet or a full screen. A router with a memory history and a fresh jotai store surround
 * every element, so a test can steer the path and the component data. The rest covers what a tap
 * beside the sheet does, and which of loading, error and content wins in ScreenWrapper.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import type { ReactElement } from 'react';
import { Text } from 'react-native';
import { host } from '../../../simulator/host/host';
import { startHost } from '../../../simulator/host/startHost';
import { createLocation, type MemoryHistory } from '../../app/router/history';
import { Router, useHistory } from '../../app/router/Router';
import { baseComponentDataAtom } from '../../app/screenValues';
import { LevelsWrapper } from './LevelsWrapper';
import { LivestreamRNWrapper } from './LivestreamRNWrapper';
import { ScreenWrapper } from './ScreenWrapper';

/**
 * Filled by HistoryReader while it draws, so it can be used only after `open`.
 */
let history: MemoryHistory;
function HistoryReader() {
  history = useHistory();
  return null;
}

const inLivestream = { liveStreamData: { liveStreamId: 'live-1' } };

/**
 * The component data is set before the render, so the shell finds it at its first draw.
 */
function open(element: ReactElement, path = '/families', componentData: object = {}) {
  const store = createStore();
  store.set(baseComponentDataAtom, componentData);
  render(
    <Provider store={store}>
      <Router first={createLocation(path)}>
        <HistoryReader />
        {element}
      </Router>
    </Provider>,
  );
}

/**
 * The query gives null where there is no such area, which the table below takes as the sign of a
 * full screen. `tapOutside` uses the strict getter and fails there instead.
 */
const emptyArea = () => screen.queryByTestId('bottomsheet-empty-area-tap');
const tapOutside = () => fireEvent.press(screen.getByTestId('bottomsheet-empty-area-tap'));
const content = <Text>Content</Text>;
const shells = {
  ScreenWrapper: <ScreenWrapper>{content}</ScreenWrapper>,
  LivestreamRNWrapper: <LivestreamRNWrapper>{content}</LivestreamRNWrapper>,
  LevelsWrapper: <LevelsWrapper>{content}</LevelsWrapper>,
};

beforeEach(() => startHost('android'));

// The flag is compared exactly, so "TRUE" still gives a sheet. In the last row the live stream
// speaks for a sheet and the profile referrer against it, and the referrer wins.
test.each<[keyof typeof shells, string, object, 'a sheet' | 'a full screen']>([
  ['ScreenWrapper', '/a', {}, 'a sheet'],
  ['ScreenWrapper', '/a?fullscreen=TRUE', {}, 'a sheet'],
  ['ScreenWrapper', '/a?fullscreen=true', {}, 'a full screen'],
  ['LivestreamRNWrapper', '/a', inLivestream, 'a sheet'],
  ['LivestreamRNWrapper', '/a', {}, 'a full screen'],
  ['LevelsWrapper', '/a', inLivestream, 'a sheet'],
  ['LevelsWrapper', '/a?referrer=live_spot', {}, 'a sheet'],
  ['LevelsWrapper', '/a', {}, 'a full screen'],
  ['LevelsWrapper', '/a?referrer=profile-section', inLivestream, 'a full screen'],
])('%s at %s with %j is %s', (shell, path, componentData, expected) => {
  open(shells[shell], path, componentData);
  expect(screen.getByText('Content')).toBeTruthy();
  expect(emptyArea() ? 'a sheet' : 'a full screen').toBe(expected);
});

describe('ScreenWrapper', () => {
  // The numbers are the expected calls that close the host's screen, and the entries left in the
  // history. Going back moves the index from 1 to 0 but keeps the entry that was pushed, hence 2.
  test.each([
    ['closes the module over a live stream', inLivestream, 1, 0],
    ['goes one screen back elsewhere', {}, 0, 2],
  ])('a tap outside %s', (_what, componentData, closings, entries) => {
    open(shells.ScreenWrapper, '/first', componentData);
    act(() => history.push('/second'));
    tapOutside();
    expect(host.argsOf('Launcher.closeScreen')).toHaveLength(closings);
    expect([history.index, history.entries.length]).toEqual([0, entries]);
  });

  test('a screen may close its sheet in its own way', () => {
    const handleEmptyArea = jest.fn();
    // ScreenWrapper spreads `wrapperProps` after its own handler, so this one replaces it.
    open(<ScreenWrapper wrapperProps={{ handleEmptyArea }}>{content}</ScreenWrapper>);
    tapOutside();
    expect(handleEmptyArea).toHaveBeenCalledTimes(1);
    expect(host.argsOf('Launcher.closeScreen')).toEqual([]);
  });

  test('shows that it loads before it shows an error, and an error before the content', () => {
    const onRefresh = jest.fn();
    open(
      <ScreenWrapper loading error="late" headerTxt="Families" onRefresh={onRefresh}>
        {content}
      </ScreenWrapper>,
    );
    // With both `loading` and `error` set, the header appears but no button to try again, which
    // belongs to the error screen.
    expect(screen.getByText('Families')).toBeTruthy();
    expect(screen.queryByText('Refresh')).toBeNull();
    screen.unmount();

    open(
      <ScreenWrapper error="late" onRefresh={onRefresh}>
        {content}
      </ScreenWrapper>,
    );
    fireEvent.press(screen.getByText('Refresh'));
    expect(onRefresh).toHaveBeenCalledTimes(1);
    expect(screen.queryByText('Content')).toBeNull();
  });
});
