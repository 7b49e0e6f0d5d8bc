/*
 * Turns a press on a buy button into a funnel event and the purchase of one entry effect. The
 * caller fixes the nudge type and the texts once, then calls `buy` for each press; `trackStep` is
 * handed out too, so that a screen's other steps carry the same fixed fields. A bought effect
 * closes the screen, and too few coins open the recharge sheet.
 */
import { useIsOpen } from '../../app/hooks/useIsOpen';
import { LivestreamService } from '../../app/LivestreamService';
import { RoutesList } from '../../app/router/paths';
import { addReferrer } from '../../app/router/referrer';
import { screenPath } from '../../app/router/screenPath';
import { useBackHandler } from '../../app/router/useBackHandler';
import { useOpenScreen } from '../../app/router/useOpenScreen';
import { type Order, purchase } from '../purchase';
import { type FunnelStep, useStoreFunnel } from '../useStoreFunnel';

type Step = Pick<FunnelStep, 'action' | 'storeItemId' | 'storeFunnelId'>;

interface Sale extends Pick<Order, 'report' | 'tooFewCoinsText'> {
  nudgeType: string;
}

interface Choice {
  itemId: string;
  storeFunnelId?: string;
  name?: string;
  /** False once the buyer looks at something else on the same screen. */
  isInView?: () => boolean;
}

/** How both screens sell an entry effect, and tell of it. */
export function useEffectSale({ nudgeType, ...texts }: Sale) {
  const track = useStoreFunnel();
  const openScreen = useOpenScreen();
  const { closeAction } = useBackHandler({ registerBackHandler: false });
  const isOpen = useIsOpen();

  const trackStep = (step: Step) =>
    track({ currentScreen: 'LiveStream', storeItemType: 'Entry Effect', nudgeType, ...step });

  // Without `isInView` the choice counts as in view for as long as the screen is open.
  function buy({ itemId, storeFunnelId, name, isInView = () => true }: Choice) {
    // Each press counts here, and only the first one buys.
    trackStep({ action: 'PaymentInitiated', storeItemId: itemId, storeFunnelId });
    purchase({
      ...texts,
      send: () =>
        LivestreamService.purchaseEntryEffect({
          items: [{ itemId, quantity: 1 }],
          meta: { storeFunnelId: storeFunnelId ?? '' },
        }),
      // Worked out when it is called, not at the press: `.current` gives the state of that moment,
      // which may have changed while the request ran.
      isShown: () => isOpen.current && isInView(),
      boughtText: `You bought ${name || 'the entry effect'}`,
      onBought: closeAction,
      onTooFewCoins: () =>
        openScreen(screenPath(RoutesList.BOTTOMSHEET_RECHARGE_LIST) + addReferrer('entry_effect')),
    });
  }

  return { trackStep, buy };
}
