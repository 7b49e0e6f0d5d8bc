/*
 * Walks a router through a replace, a push and an unmount, and checks the screen views that
 * FirebaseEventLogger reports to the host. HistoryReader sits inside the same Router to hand its
 * history to the test, which has to render before it can navigate.
 */
import { act, render } from '@testing-library/react-native';
import { host } from '../../../simulator/host/host';
import { startHost } from '../../../simulator/host/startHost';
import { config } from '../config';
import { createLocation, type MemoryHistory } from '../router/history';
import { Router, useHistory } from '../router/Router';
import { FirebaseEventLogger } from './FirebaseEventLogger';

let history: MemoryHistory;
function HistoryReader() {
  history = useHistory();
  return null;
}

function openAndLeave() {
  const view = render(
    <Router first={createLocation('/wallet?referrer=feed')}>
      <HistoryReader />
      <FirebaseEventLogger />
    </Router>,
  );
  // Same path, other referrer: the expected views show no close or open for this step, and /wallet
  // still closes with feed.
  act(() => history.replace('/wallet?referrer=banner'));
  act(() => history.push('/store?referrer=wallet'));
  // The last close_view, for /store, comes from leaving the tree, not from a navigation.
  view.unmount();
}

beforeEach(() => startHost('android'));
afterEach(() => config.setIsDebug(false));

test('each screen closes before the next opens, with the referrer it opened with', () => {
  openAndLeave();
  const views = host.argsOf('Analytics.logFirebaseEventWithParams').map(([name, json]) => {
    const { type, pathname, referrer } = JSON.parse(String(json));
    return [name, type, pathname, referrer].join(' ');
  });
  expect(views).toEqual([
    'zubi_rn_screen_view screen_view /wallet feed',
    'zubi_rn_screen_view close_view /wallet feed',
    'zubi_rn_screen_view screen_view /store wallet',
    'zubi_rn_screen_view close_view /store wallet',
  ]);
});

test('a debug launch tells the host nothing', () => {
  jest.spyOn(console, 'log').mockImplementation();
  config.setIsDebug(true);
  openAndLeave();
  expect(host.calls).toEqual([]);
});
