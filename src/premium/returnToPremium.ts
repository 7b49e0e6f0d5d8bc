import type { MemoryHistory } from '../app/router/history';
import { matchPath } from '../app/router/matchPath';
import { RoutesList } from '../app/router/paths';
import { addReferrer } from '../app/router/referrer';
import { screenPath } from '../app/router/screenPath';
import { EVENTS_NAME } from './events';

/**
 * Leads from a payment to the premium page. Where that lies below it already, a second one would make
 * the first press on its back arrow seem dead.
 */
export function returnToPremium(history: MemoryHistory) {
  const below = history.entries[history.index - 1];
  const isPayment = matchPath(
    history.location.pathname,
    RoutesList.ZUBI_PREMIUM_FULLSCREEN_PAYMENT,
  );
  if (isPayment && below && matchPath(below.pathname, RoutesList.ZUBI_PREMIUM)) history.goBack();
  else history.replace(screenPath(RoutesList.ZUBI_PREMIUM) + addReferrer(EVENTS_NAME.REFERRER));
}
