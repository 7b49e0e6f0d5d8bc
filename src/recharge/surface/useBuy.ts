/*
 * Carries out what a tap on Buy leads to. `nextBuyStep` chooses one step from the login, the list,
 * the picked pack and whether a number can be asked for, and the switch performs it: log in,
 * verify the number, explain a block or a lock, or open the payment. The block and payment screens
 * are pushed with their data as route state and the referrer in the path.
 */
import { useStore } from 'jotai';
import { isAndroid } from '../../app/constants';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { AuthModule, LOGIN_REFERRER_NUDGES } from '../../app/host/AuthModule';
import { RoutesList } from '../../app/router/paths';
import { useHistory } from '../../app/router/Router';
import { addReferrer, useReferrer } from '../../app/router/referrer';
import { screenPath } from '../../app/router/screenPath';
import { useBackHandler } from '../../app/router/useBackHandler';
import { useUserStore } from '../../app/user/userStore';
import { useSendBuyEvent } from '../frame/useSendBuyEvent';
import type { PaymentRouteState } from '../PaymentRouteState';
import { openLockMessage } from '../packs/openLockMessage';
import type { RechargeList } from '../types';
import { selectedRechargeAtom } from '../values';
import { nextBuyStep } from './nextBuyStep';
import type { SurfaceSettings } from './SurfaceSettings';

/** Buys the picked pack, or says what stands in the way. */
export function useBuy(
  { isBottomSheet, isCovered, paymentPath, toPay, askForNumber }: SurfaceSettings,
  list: RechargeList | null,
) {
  // The store itself is taken, not the atom's value: the pick is read at the tap, and a change of
  // pick doesn't render the caller again.
  const values = useStore();
  const history = useHistory();
  const { referrer } = useReferrer();
  const { closeAction } = useBackHandler({ registerBackHandler: false });
  const sendBuyEvent = useSendBuyEvent();
  const open = (path: string, state: object) =>
    history.push(screenPath(path) + addReferrer(referrer), state);

  return useOneAtATime(() => {
    // A slow phone may tell of a tap when the payment lies over the page already.
    if (isCovered) return;
    // `asksForNumber` is true only off Android and with an `askForNumber` given, so the optional
    // call in that step has something to call.
    const step = nextBuyStep({
      isLoggedIn: Boolean(useUserStore.getState().userData?.isLoggedIn),
      list,
      pack: values.get(selectedRechargeAtom),
      asksForNumber: !isAndroid && askForNumber !== undefined,
    });
    switch (step.kind) {
      case 'log in':
        AuthModule.launchLogin(LOGIN_REFERRER_NUDGES.LOGIN_NUDGE_FOR_RECHARGE_SCREEN);
        return closeAction();
      case 'verify number':
        return askForNumber?.();
      case 'explain block':
        return open(RoutesList.FULLSCREEN_WALLET_RECHARGE_BLOCKED, {
          blockedRechargeData: step.blockedRechargeData,
        });
      case 'explain lock':
        return openLockMessage(history, step.pack, isBottomSheet);
      case 'pay': {
        const { availablePaymentOptions, isGIAPEnabled, offersMeta } = step.list;
        sendBuyEvent({ data: step.list });
        // `toPay` is spread last, so a field that a surface returns there wins over the common
        // ones above it.
        return open(paymentPath, {
          paymentOptions: availablePaymentOptions.map(({ gatewayCode }) => gatewayCode),
          isGIAPEnabled,
          flashSale: offersMeta,
          ...toPay(step.list),
        } satisfies PaymentRouteState);
      }
    }
  });
}
