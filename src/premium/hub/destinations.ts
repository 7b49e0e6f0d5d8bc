import { RoutesList } from '../../app/router/paths';
import { addReferrer } from '../../app/router/referrer';
import { screenPath } from '../../app/router/screenPath';
import type { MENU_ITEM_KEYS } from '../constants';
import { EVENTS_NAME } from '../events';

interface Destination {
  path: string;
  /** What analytics call the press. */
  event: string;
}

const { REFERRER, MANAGE_SUBSCRIPTION, TRANSACTION_HISTORY, KNOW_MORE, FAQ } = EVENTS_NAME;

/** Where the rows of the menu lead. */
export const MENU_ITEMS_DATA: Record<`${MENU_ITEM_KEYS}`, Destination> = {
  SUBSCRIPTION: {
    path: screenPath(RoutesList.FULLSCREEN_MANAGE_PAYMENTS) + addReferrer(REFERRER),
    event: MANAGE_SUBSCRIPTION,
  },
  HISTORY: {
    path: screenPath(RoutesList.ZUBI_PREMIUM_TRANSACTION_HISTORY) + addReferrer(REFERRER),
    event: TRANSACTION_HISTORY,
  },
  // The benefits and the questions are one page, which tells them apart by the referrer.
  BENEFITS: {
    path: screenPath(RoutesList.ZUBI_PREMIUM_FAQ) + addReferrer(REFERRER),
    event: KNOW_MORE,
  },
  FAQ: {
    path: screenPath(RoutesList.ZUBI_PREMIUM_FAQ) + addReferrer('zubi_premium_header'),
    event: FAQ,
  },
};
