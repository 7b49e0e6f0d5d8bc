/*
 * Turns a press on the offer into a payment, or into a visit to the recharge screen. A lack of
 * coins that the record already shows leads there directly; one found only while paying leads
 * there through `onTooFewCoins`.
 */
import { useIsOpen } from '../../../app/hooks/useIsOpen';
import { RoutesList } from '../../../app/router/paths';
import { addReferrer } from '../../../app/router/referrer';
import { screenPath } from '../../../app/router/screenPath';
import { useOpenScreen } from '../../../app/router/useOpenScreen';
import { translate } from '../../../app/texts';
import { purchase } from '../../../items/purchase';
import { StreakService } from '../service';
import type { Streak } from '../types';

/** Pays for a broken streak to go on. Its record is loaded again by itself. */
export function useRevive() {
  const openScreen = useOpenScreen();
  const isOpen = useIsOpen();

  const recharge = () =>
    openScreen(
      screenPath(RoutesList.BOTTOMSHEET_RECHARGE_LIST) + addReferrer('insufficient_balance'),
    );

  return ({ id, streakReviveOption }: Streak) => {
    // A missing option or button counts as too few coins as well, so no payment is sent for it.
    if (!streakReviveOption?.button?.isCheersAvailable) return recharge();
    purchase({
      send: () => StreakService.streakRevive({ meta: { streakId: id } }),
      // Reads the ref when `purchase` asks, not when the button is pressed, so a page closed
      // meanwhile is noticed.
      isShown: () => isOpen.current,
      boughtText: 'Your streak goes on',
      refusedText: translate('genericError'),
      saysWhy: true,
      tooFewCoinsText: 'Insufficient Balance',
      report: 'Error in calling StreakService.streakRevive: ',
      onTooFewCoins: recharge,
    });
  };
}
