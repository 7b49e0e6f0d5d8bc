/*
 * Checks the exact fields of the gift selection event for its three causes: a tapped tile, a
 * tapped variant, and a choice made by the tray itself. The sender is replaced by a spy, while the
 * store and the simulated host supply the balance and the platform. Expected events are put
 * together from shared pieces, so that each test spells out what is particular to its cause.
 */
import { startHost } from '../../simulator/host/startHost';
import { EventModule } from '../app/analytics/EventModule';
import { useVgStore } from './data/store';
import type { GiftData, SelectedGift } from './data/types';
import { trackAutoSelection, trackThemeSelection, trackTileSelection } from './selectionEvent';

/**
 * The empty implementation keeps events from going on to the host.
 */
const track = jest.spyOn(EventModule, 'trackLivestreamEvents').mockImplementation();

const vgData = {
  livestreamId: 'l1',
  receiverId: 'meera',
  entityId: 'unknown',
  source: 'live_room',
  isFeedVg: false,
  freeCheersEnabled: false,
  iosEventData: { hostId: 'meera', user_role: 'Viewer', screenMode: 'portrait' },
} as Parameters<typeof trackTileSelection>[1]['vgData'];
const tray = { vgData, referrer: 'gift_button', storeFunnelId: 'f1', isOpinionBattle: false };

/**
 * Has no category or position of its own, so a place in an event for it must come from the tile.
 */
const tulip: GiftData = {
  giftId: 'tulip',
  giftName: 'Tulip',
  inFlowCurrency: 60,
  discountPrice: 40,
  extraGiftMeta: { extraAmount: 5, themeIndicatorColor: 'pink' },
};
/**
 * Its relevant variant is the tulip, so the tile shows that and not the bouquet.
 */
const bouquet: SelectedGift = {
  giftId: 'bouquet',
  giftName: 'Bouquet',
  inFlowCurrency: 49,
  themedSubGifts: [tulip],
  relevantThemedGiftId: 'tulip',
  categoryName: 'LOVE',
  categoryIndex: 1,
  giftIndex: 3,
};

const place = { gift_category_name: 'LOVE', gift_category_position: 1, gift_position: 3 };
/**
 * Common to the three causes. The host is told as hostId although it comes from receiverId.
 */
const always = { eventId: 779, livestreamId: 'l1', hostId: 'meera', cheers_balance: 120 };
/**
 * Added by taps only. An automatic choice has no videoId or storeFunnelId.
 */
const tapped = {
  ...always,
  videoId: 'unknown',
  current_screen: 'live_room',
  user_role: 'Viewer',
  storeFunnelId: 'f1',
};

beforeEach(() => {
  startHost('android');
  track.mockClear();
  // The event reads its balance from the store, not from the tray.
  useVgStore.setState({ inflowBalance: 120 });
});

test('a tapped tile tells of the variant that it shows, in its own place', () => {
  // Gift and price are the tulip's: 60 is its list price, not the 40 of its discount or the 49 of
  // the bouquet. Category LOVE and positions 1 and 3 are the bouquet's.
  trackTileSelection(bouquet, tray);
  expect(track).toHaveBeenCalledWith(
    {
      ...tapped,
      ...place,
      gift_id: 'tulip',
      gift_name: 'Tulip',
      gift_cheers_value: 60,
      referrer_component: 'gift_button',
      themeExtraPrice: 5,
      isThemedGift: true,
      selectionLayer: 'L0',
    },
    false,
  );
});

test('a tapped variant tells of itself', () => {
  const freeTray = { ...tray, vgData: { ...vgData, freeCheersEnabled: true, isFeedVg: true } };
  // Free coins are enabled here, yet the referrer stays "gift_button": a variant doesn't turn it
  // into "Free Claim" as a tile would. The final true is the feed flag.
  trackThemeSelection(tulip, freeTray);
  expect(track).toHaveBeenCalledWith(
    expect.objectContaining({
      ...tapped,
      gift_id: 'tulip',
      referrer_component: 'gift_button',
      isThemedGift: true,
      selectionLayer: 'L1',
    }),
    true,
  );
});

// The opinion battle wins over free coins, which are enabled in both cases.
test.each([
  [false, 'Free Claim'],
  [true, 'Gifting Tray Opinion Battle'],
])(
  'the tray picks a gift for free coins; in an opinion battle: %p',
  (isOpinionBattle, referrer) => {
    // Overrides the Android host of beforeEach, so the iOS fields, such as screenMode, join the
    // event.
    startHost('ios');
    const freeTray = { ...tray, isOpinionBattle, vgData: { ...vgData, freeCheersEnabled: true } };
    trackAutoSelection(bouquet, freeTray);
    expect(track).toHaveBeenCalledWith(
      {
        ...always,
        ...place,
        ...vgData.iosEventData,
        gift_id: 'bouquet',
        gift_name: 'Bouquet',
        gift_cheers_value: 49,
        referrer_component: referrer,
        current_screen: 'Livestream',
      },
      false,
    );
  },
);
