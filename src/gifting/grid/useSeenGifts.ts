/*
 * Watches which places of a category's list are in view and sends an analytics event once the
 * scrolling has rested. The list's callback keeps the latest places in a ref, and the delayed
 * report compares them with those of the report before. Where readMove finds no move, nothing is
 * sent.
 */
import { useCallback, useRef } from 'react';
import type { ViewToken } from 'react-native';
import { EventModule } from '../../app/analytics/EventModule';
import { isAndroid } from '../../app/constants';
import { useWhenQuiet } from '../../ui/hooks/useWhenQuiet';
import type { GiftData, GiftingSheetCategory } from '../data/types';
import type { Tray } from '../useTray';
import { readMove } from './seenGifts';

const GIFTS_SEEN = 103644796;
/** A fling passes many gifts: only those that it ends on are told of. */
const REST = 1500;

/** Reports which gifts the user scrolls to. The result belongs to the list of the category. */
export function useSeenGifts(item: GiftingSheetCategory, { vgData, referrer }: Tray) {
  const reported = useRef([0, 1, 2, 3, 4, 5, 6, 7]);
  const inView = useRef<number[]>([]);

  // Banners fill the first places of the list: with two of them, the starting places 0 to 7 shrink
  // to 2 to 7.
  const giftsAmong = (places: number[]) =>
    places.filter((place) => place >= item.numOfBannersInGiftList);

  function report(places: number[]) {
    const before = giftsAmong(reported.current);
    const now = giftsAmong(places);
    reported.current = now;
    const move = readMove(before, now);
    if (!move) return;
    EventModule.trackLivestreamEvents({
      eventId: GIFTS_SEEN,
      livestreamId: vgData.livestreamId,
      giftType: 'gifting_tray',
      referrer,
      giftCategory: item.category,
      numberOfGiftsVisible: now.length,
      ...move,
      ...(!isAndroid && { role: vgData.iosEventData.user_role }),
    });
  }

  const reportInView = useWhenQuiet(() => report(inView.current), REST);

  // React Native lists refuse a viewability callback that changes between renders, so this one
  // changes only with reportInView.
  return useCallback(
    ({ viewableItems }: { viewableItems: ViewToken<GiftData>[] }) => {
      inView.current = viewableItems.map(({ index }) => index ?? 0).sort((a, b) => a - b);
      reportInView();
    },
    [reportInView],
  );
}
