import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import type { ViewToken } from 'react-native';
import { EventModule } from '../../app/analytics/EventModule';
import { isAndroid } from '../../app/constants';
import type { GiftData, GiftingSheetCategory } from '../types';
import type { Tray } from '../useTray';
import { readMove } from './seenGifts';

const GIFTS_SEEN = 103644796;
/** A fling passes many gifts: only those that it ends on are told of. */
const REST = 1500;

/** Reports which gifts the user scrolls to. The result belongs to the list of the category. */
export function useSeenGifts(item: GiftingSheetCategory, { vgData, referrer }: Tray) {
  const reported = useRef([0, 1, 2, 3, 4, 5, 6, 7]);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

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

  const latestReport = useRef(report);
  useLayoutEffect(() => {
    latestReport.current = report;
  });

  // A list keeps the handler that it began with.
  const [onViewableItemsChanged] = useState(
    () =>
      ({ viewableItems }: { viewableItems: ViewToken<GiftData>[] }) => {
        clearTimeout(timer.current);
        timer.current = setTimeout(() => {
          const places = viewableItems.map(({ index }) => index ?? 0);
          latestReport.current(places.sort((a, b) => a - b));
        }, REST);
      },
  );
  return onViewableItemsChanged;
}
