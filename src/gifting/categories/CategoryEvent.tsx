/*
 * Watches currentCategoryAtom and sends one event whenever the tab differs from the one reported
 * last.
 */
import { useAtomValue } from 'jotai';
import { useEffect, useRef } from 'react';
import { EventModule } from '../../app/analytics/EventModule';
import { isAndroid } from '../../app/constants';
import { useLivestreamData } from '../../app/hooks/useLivestreamData';
import { useReferrer } from '../../app/router/referrer';
import type { GiftingSheetCategory } from '../data/types';
import { currentCategoryAtom } from './currentCategoryAtom';

const CATEGORY_SHOWN = 941;

/** Reports each category that the user turns to. Draws nothing. */
export function CategoryEvent({ data }: { data: readonly GiftingSheetCategory[] }) {
  const tab = useAtomValue(currentCategoryAtom);
  const { livestreamId, iosEventData } = useLivestreamData();
  const { referrer } = useReferrer();
  // Starts with the tab of the first render, so the category that the tray opens on is not
  // reported.
  const reported = useRef(tab);

  // Runs after every render, and the ref keeps it from repeating itself. A tab without a category
  // is not marked, so it is still reported once its data is there.
  useEffect(() => {
    const category = data[tab]?.category;
    if (tab === reported.current || !category) return;
    reported.current = tab;
    EventModule.trackLivestreamEvents({
      eventId: CATEGORY_SHOWN,
      livestream_id: livestreamId,
      current_screen: 'gifting_tray',
      referrer_component: referrer,
      gift_category_name: category,
      gift_category_position: tab,
      ...(!isAndroid && iosEventData),
    });
  });
  return null;
}
