import type { RechargeOption } from '../../app/rechargeOption';
import type { MemoryHistory } from '../../app/router/history';
import { RoutesList } from '../../app/router/paths';
import { screenPath } from '../../app/router/screenPath';

/** Tells why a pack can't be bought. The wallet's page shows it over itself, and stays as it is. */
export function openLockMessage(
  history: MemoryHistory,
  { disabledMessage }: RechargeOption,
  isVgScreen = false,
) {
  const path = isVgScreen
    ? RoutesList.BOTTOMSHEET_RECHARGE_PACK_BLOCKED
    : RoutesList.FULLSCREEN_WALLET_RECHARGE_PACK_BLOCKED_SCREEN;
  history.push(screenPath(path), {
    title: disabledMessage?.title ?? 'Oops',
    text: disabledMessage?.text ?? 'Something went wrong!',
  });
}
