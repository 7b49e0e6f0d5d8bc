/*
 * Renders the carousel inside a real router and a fresh jotai store, with the service's answer
 * mocked, and looks at what a tap leaves behind: tracked events, history entries and browser
 * launches. Each test goes through open(), which must finish before anything is queried, since the
 * banners appear after both the answer and a layout event. Watch hands the router's history out to
 * the assertions.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import { View } from 'react-native';
import { host } from '../../../simulator/host/host';
import { trackedEvents } from '../../../simulator/host/openScreen';
import { startHost } from '../../../simulator/host/startHost';
import type { MemoryHistory } from '../../app/router/history';
import { Router, useHistory } from '../../app/router/Router';
import { baseComponentDataAtom } from '../../app/screenValues';
import { VgService } from '../../gifting/data/service';
import type { RechargeBanner } from '../types';
import { gamificationRechargeConfigDataAtom } from '../values';
import { RechargeBanners } from './RechargeBanners';

const BANNER_TAPPED = 1118699902;

let history: MemoryHistory;
function Watch() {
  history = useHistory();
  return null;
}

/** The carousel as the server fills it. */
async function open(banners: object[], liveStreamData = {}) {
  startHost('android');
  // The device runs a minute behind this server. The bonus has 180 - 60 = 120 seconds left by the
  // server's clock, though a plain comparison with Date.now() would give 180.
  const bonusCheers = { serverTime: Date.now() + 60_000, expiresAt: Date.now() + 180_000 };
  jest.spyOn(VgService, 'getGamificationRechargeConfig').mockResolvedValue({
    data: { banner: { banners: banners as RechargeBanner[] }, rechargeConfigs: { bonusCheers } },
  });
  const values = createStore();
  values.set(baseComponentDataAtom, { liveStreamData });
  render(
    <Provider store={values}>
      <Router>
        <Watch />
        <RechargeBanners />
      </Router>
    </Provider>,
  );
  // Lets the mocked answer resolve and the state that follows from it settle.
  await act(async () => {});
  // No layout happens in a test, and the carousel draws its list once its width is above 0, so the
  // event is sent by hand. With no banner to show there may be no View at all.
  const [carousel] = screen.UNSAFE_queryAllByType(View);
  if (carousel) fireEvent(carousel, 'layout', { nativeEvent: { layout: { width: 390 } } });
  return values;
}

const banner = { type: 'STATIC_BANNER', subType: 'GIFTERS' };
const inApp = { ...banner, redirection: { type: 'RN', url: '/wallet?tab=coins' } };
const onTheWeb = { ...banner, redirection: { type: 'WEB', url: 'https://zubi.example' } };
const room = { liveStreamId: 'live-1', hostId: 'ravi' };

// A null event stands for a tap that must do nothing: a redirection of unknown type, or none.
// Without a live stream the id is expected as 'unknown', which also picks the wallet location.
test.each([
  [inApp, {}, { way: 'Analytics', location: 'walletRecharge', livestreamId: 'unknown' }],
  [onTheWeb, room, { way: 'LiveStream', location: 'livestreamBottomsheet', hostId: 'ravi' }],
  [{ ...banner, redirection: { type: 'NEW' } }, {}, null],
  [banner, {}, null],
])('a double tap on %j', async (shown, liveStreamData, event) => {
  await open([shown], liveStreamData);
  const face = screen.getByLabelText('recharge-static-banner');
  // Both presses come before anything settles, so the second must be dropped: one event, and one
  // push or launch.
  fireEvent.press(face);
  fireEvent.press(face);
  const events = event ? [{ ...event, action: 'tap_banner', bannerSubType: 'GIFTERS' }] : [];
  expect(trackedEvents(BANNER_TAPPED)).toMatchObject(events);
  // History starts with one entry, so 2 means a single push.
  expect(history.entries).toHaveLength(shown === inApp ? 2 : 1);
  expect(host.argsOf('Launcher.launch')).toHaveLength(shown === onTheWeb ? 1 : 0);
  if (shown === inApp) {
    expect(history.location.search).toMatch(/^\?tab=coins&referrer=recharge_options&/);
  }
});

test('banners of a newer server are left out, but its bonus holds, by our clock', async () => {
  const values = await open([{ type: 'VIDEO_BANNER' }]);
  expect(screen.queryByLabelText(/banner/)).toBeNull();
  const { rechargeConfigs } = values.get(gamificationRechargeConfigDataAtom) ?? {};
  // With one decimal asked for, the result may be off by less than 0.05 minutes, or 3 seconds.
  // Unadjusted times would give 3 and fail.
  const minutesLeft = ((rechargeConfigs?.bonusCheers?.expiresAt ?? 0) - Date.now()) / 60_000;
  expect(minutesLeft).toBeCloseTo(2, 1);
});
