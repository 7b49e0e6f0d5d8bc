/*
 * Reports that a gift was selected, with fields that depend on who chose it and how. The exported
 * functions each prepare a gift and their own fields, then hand both to one shared sender. That
 * sender adds the tray's stream, the gift's place and the current balance, and passes on whether
 * the tray belongs to the feed.
 */
import { EventModule } from '../app/analytics/EventModule';
import { isAndroid } from '../app/constants';
import { useVgStore } from './data/store';
import type { GiftData, SelectedGift } from './data/types';
import type { Tray } from './useTray';
import { shownVariant, themeColors } from './variants';

const GIFT_SELECTED = 779;

/**
 * Later spreads win: a caller's fields replace the common ones, and on iOS the host's event data
 * replaces both where names coincide. The balance is read from the store at the moment of the
 * call.
 */
function track(gift: GiftData, { vgData }: Tray, fields: Record<string, unknown>) {
  EventModule.trackLivestreamEvents(
    {
      eventId: GIFT_SELECTED,
      livestreamId: vgData.livestreamId,
      hostId: vgData.receiverId,
      gift_id: gift.giftId,
      gift_name: gift.giftName,
      gift_cheers_value: gift.inFlowCurrency,
      gift_category_name: gift.categoryName,
      gift_category_position: gift.categoryIndex,
      gift_position: gift.giftIndex,
      cheers_balance: useVgStore.getState().inflowBalance,
      ...fields,
      ...(!isAndroid && vgData.iosEventData),
    },
    vgData.isFeedVg,
  );
}

function referrerOf({ vgData, referrer, isOpinionBattle }: Tray) {
  // Checked first, so a battle hides that free coins were enabled.
  if (isOpinionBattle) return 'Gifting Tray Opinion Battle';
  return vgData.freeCheersEnabled ? 'Free Claim' : referrer;
}

/** What only a tap tells. */
const tapFields = ({ vgData, storeFunnelId }: Tray) => ({
  videoId: vgData.entityId,
  current_screen: vgData.source,
  user_role: vgData.iosEventData.user_role,
  storeFunnelId,
});

/** The tray itself selected a gift that free coins pay for. */
export function trackAutoSelection(gift: SelectedGift, tray: Tray) {
  // The screen is a fixed name here, whereas taps tell the source of the tray.
  track(gift, tray, { referrer_component: referrerOf(tray), current_screen: 'Livestream' });
}

/** A tile was tapped. It tells of the variant that it shows. */
export function trackTileSelection(gift: SelectedGift, tray: Tray) {
  const { categoryName, categoryIndex, giftIndex } = gift;
  const shown = shownVariant(gift);
  // The shown variant supplies id, name and price, and the tile supplies the place. The order
  // matters: a place that the variant carries must not replace the tile's.
  track({ ...shown, categoryName, categoryIndex, giftIndex }, tray, {
    ...tapFields(tray),
    referrer_component: referrerOf(tray),
    themeExtraPrice: shown.extraGiftMeta?.extraAmount ?? 0,
    isThemedGift: themeColors(gift).length > 0,
    selectionLayer: 'L0',
  });
}

/** A variant of the selected gift was tapped. */
export function trackThemeSelection(variant: GiftData, tray: Tray) {
  // The place is whatever the variant itself carries. The tray's referrer is told as it is,
  // without regard to battles or free coins.
  track(variant, tray, {
    ...tapFields(tray),
    referrer_component: tray.referrer,
    themeExtraPrice: variant.extraGiftMeta?.extraAmount,
    isThemedGift: true,
    selectionLayer: 'L1',
  });
}
