import { fireEvent, screen } from '@testing-library/react-native';
import { traffic } from '../../../simulator/api/network';
import { host } from '../../../simulator/host/host';
import { openScreen, settle, trackedEvents } from '../../../simulator/host/openScreen';
import { inLiveRoom, type Opening } from '../../../simulator/panel/openings';
import { useVgStore } from '../store';

const TRAY_OPENED = 778;

const fromFreeCheersSheet = {
  ...inLiveRoom,
  liveStreamData: {
    ...inLiveRoom.liveStreamData,
    freeCheersEnabled: true,
    freeCheersSource: 'bottom_sheet',
  },
};

test.each<[string, Partial<Opening>, object]>([
  [
    'Gift tray',
    {},
    { way: 'LiveStream', referrer_component: 'livestream', livestreamId: 'live-1', hostId: '1002' },
  ],
  [
    'Gift tray, free cheers',
    { componentData: fromFreeCheersSheet },
    { way: 'LiveStream', referrer_component: 'Free Claim' },
  ],
  [
    'Gift tray, short video',
    {},
    { way: 'Analytics', referrer_component: 'video_feed', videoId: 'video-1' },
  ],
])('tells once that "%s" was opened', async (name, changes, event) => {
  await openScreen(name, changes);
  expect(trackedEvents(TRAY_OPENED)).toMatchObject([
    {
      cheers_balance: 1250,
      gift_category_name: 'POPULAR',
      user_role: /short/.test(name) ? null : 'viewer',
      ...event,
    },
  ]);
});

test('x', async () => {
  await openScreen('Gift tray, short video');
  console.log(
    trackedEvents(778),
    host.calls.map((c) => c.name),
  );
});
