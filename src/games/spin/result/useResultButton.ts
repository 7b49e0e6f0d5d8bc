/*
 * Turns the step that resultStep reads from the game into a label and a press handler. The path
 * under which the wheel is shown decides the shop, and with it the payment and recharge pages that
 * a press opens.
 */
import { useSetAtom } from 'jotai';
import { ErrorHandler } from '../../../app/errors/ErrorHandler';
import { Toast } from '../../../app/host/Toast';
import { useHistory, useLocation } from '../../../app/router/Router';
import { addReferrer } from '../../../app/router/referrer';
import { useBackHandler } from '../../../app/router/useBackHandler';
import { useOpenScreen } from '../../../app/router/useOpenScreen';
import { PaymentSourceScreen } from '../../../recharge/enums';
import type { PaymentRouteState } from '../../../recharge/PaymentRouteState';
import { selectedRechargeAtom } from '../../../recharge/values';
import type { SpinWheelGame } from '../types';
import { resultLabel, resultStep } from './resultStep';
import { shopAt, toRechargeOption } from './shops';

const fromHere = addReferrer('Spinwheel');

/** The button under a prize: its label, and what it does. */
export function useResultButton(game: SpinWheelGame) {
  const step = resultStep(game);
  const selectPack = useSetAtom(selectedRechargeAtom);
  const history = useHistory();
  const { pathname } = useLocation();
  const openScreen = useOpenScreen();
  const { backAction, closeOrBack } = useBackHandler({ registerBackHandler: false });
  const shop = shopAt(pathname);

  function getBtnAction() {
    switch (step.kind) {
      case 'buy':
        // The pack is selected before the payment page opens, as the route state below does not
        // carry it. useDroppedPack clears the selection when the player comes back.
        selectPack(toRechargeOption(step.pack));
        return openScreen(shop.payment + fromHere, {
          mode: shop.mode,
          sourceScreen: PaymentSourceScreen.SPIN_WHEEL,
          fetchPaymentMethods: true,
        } satisfies PaymentRouteState);
      case 'recharge':
        // Going back reveals the recharge page that already lies below, instead of opening a
        // second one. At index 0 there is no entry to go back to, so the page is opened.
        if (shop.isBelow && history.index > 0) return backAction();
        return openScreen(shop.recharge + fromHere);
      case 'miss the pack':
        // Reached when the server asks for a purchase but the pack is missing or has no
        // discountedAmount.
        ErrorHandler.reportStringError(
          `Recharge Option Missing in Spinwheel with gameId${game.gameId}`,
        );
        return Toast.show('Payment can not be processed', Toast.SHORT);
      case 'leave':
        return closeOrBack();
    }
  }

  return { ...resultLabel(step), onPress: getBtnAction };
}
