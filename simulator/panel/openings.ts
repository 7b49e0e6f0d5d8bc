import type { ComponentData } from '../../src/app/componentData';
import type { HostEventParams } from '../../src/app/host/hostEventParams';
import type { HostEventName } from '../../src/app/host/hostEvents';
import { picture } from '../api/gifts';
import type { Place } from '../host/SimulatedHost';
import type { PhoneAddress } from '../phone/address';

/** A screen with all that the host would send along. Each feature adds its rows. */
export interface Opening {
  /** May hold a query text. */
  path: string;
  routeState?: unknown;
  /** The live room's when absent. */
  componentData?: ComponentData;
  /** What the host shows under the module; the live room when absent. */
  place?: Place;
  /** The phone and the user that this screen is about. */
  phone?: Pick<PhoneAddress, 'platform' | 'user' | 'older' | 'views' | 'maker'>;
  isLandscape?: boolean;
  /** What the servers are set to, by name of the record in api/switches.ts. */
  servers?: Record<string, object>;
  /** What the host tells right after. */
  events?: { [Name in HostEventName]?: HostEventParams[Name] };
}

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

const onShortVideo: ComponentData = {
  referer: 'video_feed',
  currentScreen: 'video_feed',
  virtualGiftingData: {
    receiverId: '1002',
    receiverHandle: 'ravi',
    source: 'feed',
    entityId: 'video-1',
  },
};

const tray = '/virtual-gifting/send';

export const openings: Record<string, Record<string, Opening>> = {
  Gifts: {
    'Gift tray': { path: tray },
    'Gift tray, streamer': { path: tray, phone: { user: 'ravi' } },
    'Gift tray, co-hosts': {
      path: tray,
      events: {
        COHOST_GIFTING_DATA: {
          cohostGiftingEnabled: true,
          selectedParticipant: '1002',
          participants: [
            { memberId: '1002', profileThumb: picture('man') },
            { memberId: 'g1', profileThumb: picture('avatar-meera') },
            { memberId: 'g4', profileThumb: picture('avatar-kabir') },
          ],
        },
      },
    },
    'Gift tray, logged out': { path: tray, phone: { user: 'nobody' } },
    'Gift tray, free cheers': {
      path: tray,
      componentData: {
        ...inLiveRoom,
        liveStreamData: { ...inLiveRoom.liveStreamData, freeCheersEnabled: true },
      },
    },
    'Gift tray, landscape': { path: tray, isLandscape: true },
    'Gift tray, older host': { path: tray, phone: { older: 'yes' } },
    'Gift tray, quantity from a list': {
      path: tray,
      servers: { giftTray: { pickerMethod: 'DROP_DOWN' } },
    },
    'Gift tray, quantity by holding': {
      path: tray,
      servers: { giftTray: { pickerMethod: 'LONG_PRESS' } },
    },
    'Gift tray, short video': {
      path: '/feed-virtual-gifting/send',
      componentData: onShortVideo,
      place: 'short video',
    },
    'Received gifts': { path: '/virtual-gifting/received-gifts', phone: { user: 'ravi' } },
    'Free cheers won': { path: '/virtual-gifting/reward', routeState: { freeCheersAmount: 50 } },
  },
  Others: {
    Wallet: { path: '/wallet', place: 'home', componentData: { referer: 'profile' } },
    'No such screen': { path: '/nowhere' },
  },
};

/** A ready opening by its name, or any path as the live room would open it. */
export function findOpening(nameOrPath: string): Opening {
  const ready = Object.values(openings).find((group) => Object.hasOwn(group, nameOrPath));
  return ready?.[nameOrPath] ?? { path: nameOrPath };
}

/** What the host says about a screen that it opens. */
export function screenRequest({ path, routeState, componentData = inLiveRoom }: Opening) {
  return { pathName: path, routeState, componentData };
}
