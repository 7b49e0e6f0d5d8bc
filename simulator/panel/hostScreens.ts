import type { ComponentData } from '../../src/app/componentData';

/** What the host sends from its live room, where Ravi is on air. */
export const inLiveRoom: ComponentData = {
  referer: 'livestream',
  currentScreen: 'livestream',
  liveStreamData: {
    liveStreamId: 'live-1',
    hostId: '1002',
    hostHandle: 'ravi',
    hostStatus: 'live',
    livestreamStatus: 'live',
    userRole: 'viewer',
    screenMode: 'portrait',
    networkType: 'wifi',
    viewersCount: 1284,
    totalEarnings: 3120,
    giftThemeMeta: { disclaimer: { text: 'Themes are sent with their own animation' } },
  },
  virtualGiftingData: { receiverId: '1002', receiverHandle: 'ravi', source: 'livestream' },
};

/** What it sends from a short video of Ravi's. */
export const onShortVideo: ComponentData = {
  referer: 'video_feed',
  currentScreen: 'video_feed',
  virtualGiftingData: {
    receiverId: '1002',
    receiverHandle: 'ravi',
    source: 'feed',
    entityId: 'video-1',
  },
};
