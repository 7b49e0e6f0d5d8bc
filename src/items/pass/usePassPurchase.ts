/*
 * Turns a press on the buy button into an order for purchase and decides where the buyer goes
 * afterwards. The hook gathers navigation and the open state of the sheet, and returns a function
 * that takes the fetched checkout data. A buyer who belongs to a livestream leaves through
 * closeAction after paying; others only have the sheet hidden.
 */
import { useIsOpen } from '../../app/hooks/useIsOpen';
import { Toast } from '../../app/host/Toast';
import { LivestreamService } from '../../app/LivestreamService';
import { RoutesList } from '../../app/router/paths';
import { addReferrer } from '../../app/router/referrer';
import { screenPath } from '../../app/router/screenPath';
import { useBackHandler } from '../../app/router/useBackHandler';
import { useOpenScreen } from '../../app/router/useOpenScreen';
import { PaymentScreenMode, PaymentSourceScreen } from '../../recharge/enums';
import { useIsInLivestream } from '../../ui/shells/useIsInLivestream';
import { purchase } from '../purchase';
import { NOT_PROCESSED } from '../refusal';
import type { ExpressPassCheckoutData } from './types';
import type { PassOffer } from './usePassFunnel';

interface PassPurchase {
  offer: PassOffer;
  onSend: () => void;
  hide: () => void;
  /** Loads the page again that the sheet lies over. */
  reload?: () => void;
}

/** Buys the pass, and leaves the sheet only when that is certain. */
export function usePassPurchase({ offer, onSend, hide, reload }: PassPurchase) {
  // Wanted for closeAction alone: ExpressPass has its own handler for the back press.
  const { closeAction } = useBackHandler({ registerBackHandler: false });
  const isInLivestream = useIsInLivestream();
  const openScreen = useOpenScreen();
  const isOpen = useIsOpen();
  const leadsBackToLive = isInLivestream || offer.currentScreen === 'LiveStream';

  // Goes by the shell alone: a buyer whose offer came from a livestream but who is outside its
  // shell gets the full-screen wallet.
  function recharge() {
    const { BOTTOMSHEET_RECHARGE_LIST, FULLSCREEN_WALLET_CHEERS } = RoutesList;
    const coins = isInLivestream ? BOTTOMSHEET_RECHARGE_LIST : FULLSCREEN_WALLET_CHEERS;
    openScreen(screenPath(coins) + addReferrer('express_pass'), {
      sourceScreen: PaymentSourceScreen.EXPRESS_PASS,
      mode: PaymentScreenMode.EXPRESS_PASS,
    });
  }

  return ({ price }: ExpressPassCheckoutData) => {
    const { actionUrl, meta } = price?.button ?? {};
    if (!actionUrl) {
      Toast.show(NOT_PROCESSED, Toast.SHORT);
      return;
    }
    const { storeFunnelId, nudgeType } = offer;
    purchase({
      send() {
        onSend();
        // The offer's two fields come last and so replace fields of the same name in meta, even
        // when they are undefined.
        const order = { ...meta, storeFunnelId, nudgeType };
        return LivestreamService.expressPassAction(actionUrl, order);
      },
      // Read at the time of the call, so a late answer sees whether the sheet is open by then.
      isShown: () => isOpen.current,
      boughtText: 'You bought the express pass',
      tooFewCoinsText: 'Insufficient Balance',
      report: ' Error while calling expressPassAction API ',
      refresh() {
        // Who still sees the sheet leaves the page below along with it.
        if (!leadsBackToLive || !isOpen.current) reload?.();
      },
      onBought: leadsBackToLive ? closeAction : hide,
      onTooFewCoins: recharge,
    });
  };
}
