/*
 * Fetches the checkout data of one pass and shows it in a bottom sheet, with a loading or an error
 * screen in its place when there is none. One offer, settled on the first render, feeds the
 * request, the funnel events and the purchase alike. With setShowCheckout the sheet is an overlay
 * that its parent hides; without it, closing goes through closeAction.
 */
import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { useFetchData } from '../../app/hooks/useFetchData';
import { LivestreamService } from '../../app/LivestreamService';
import { useReferrer } from '../../app/router/referrer';
import { useBackHandler } from '../../app/router/useBackHandler';
import { baseComponentDataAtom } from '../../app/screenValues';
import { BottomSheet } from '../../ui/BottomSheet';
import { ErrorScreen } from '../../ui/ErrorScreen';
import { LoadingScreen } from '../../ui/LoadingScreen';
import { PassCheckout } from './PassCheckout';
import type { ExpressPassCheckoutData } from './types';
import { offerOnLevelsPage, type PassOffer, usePassFunnel } from './usePassFunnel';
import { usePassPurchase } from './usePassPurchase';

interface ExpressPassProps {
  /** For whoever lays the sheet over a page of their own. */
  handleEmptyArea?: () => void;
  storeItemId?: string;
  setShowCheckout?: (isShown: boolean) => void;
  reload?: () => void;
  storeFunnelId?: string;
}

/** Sells the pass that brings a viewer several levels at once. */
export function ExpressPass({
  handleEmptyArea,
  storeItemId,
  setShowCheckout,
  reload,
  storeFunnelId,
}: ExpressPassProps) {
  const nudge = useNudge();
  // The initializer counts on the first render alone, so a later change of host data or props
  // can't make the purchase differ from what was fetched. A nudge wins over both props.
  const [offer] = useState(() => nudge ?? offerOnLevelsPage(storeItemId, storeFunnelId));
  const [request] = useState({ storeItemId: offer.storeItemId ?? '' });
  const track = usePassFunnel(offer, 'CheckoutScreenShown');
  const { closeAction } = useBackHandler({
    // Over a page, back takes away the sheet alone.
    onBackPressed:
      setShowCheckout &&
      (() => {
        setShowCheckout(false);
        return true;
      }),
  });
  const hide = () => (setShowCheckout ? setShowCheckout(false) : closeAction());

  const { loading, data: pass } = useFetchData(
    LivestreamService.entryEffectCheckout<{ data?: ExpressPassCheckoutData }>,
    { fetchParams: request, transformData: ({ data }) => data },
  );
  // PaymentInitiated goes out as the order is sent, not on the press: a press that purchase drops,
  // or a pass without an actionUrl, tracks nothing.
  const buy = usePassPurchase({ offer, onSend: () => track('PaymentInitiated'), hide, reload });

  return (
    <BottomSheet handleEmptyArea={handleEmptyArea} style="max-h-[88%]">
      {loading ? (
        <LoadingScreen />
      ) : pass ? (
        <PassCheckout pass={pass} onBuy={() => buy(pass)} onClose={hide} />
      ) : (
        <ErrorScreen />
      )}
    </BottomSheet>
  );
}

/** What the host says of the comment that has led here. */
function useNudge(): PassOffer | undefined {
  const { storeItemId, storeFunnelId, nudgeType } =
    useAtomValue(baseComponentDataAtom)?.storeData ?? {};
  const { referrer } = useReferrer();
  // Under any other referrer the host's store data is ignored, and the caller falls back to the
  // offer of the levels page.
  if (referrer !== 'live_express_pass') return;
  return { currentScreen: 'LiveStream', nudgeType: nudgeType || '', storeItemId, storeFunnelId };
}
