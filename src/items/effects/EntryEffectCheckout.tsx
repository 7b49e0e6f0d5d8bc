/*
 * Shows the offer for a single effect and sells it, over a backdrop that closes the screen. The
 * wanted effect is settled on the first render; its id then drives the loading, the tracking and
 * the purchase alike. Without an id nothing is fetched, and the error card takes the offer's
 * place.
 */
import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { Pressable, View } from 'react-native';
import { useFetchData } from '../../app/hooks/useFetchData';
import { LivestreamService } from '../../app/LivestreamService';
import { useLocation } from '../../app/router/Router';
import { useBackHandler } from '../../app/router/useBackHandler';
import { baseComponentDataAtom } from '../../app/screenValues';
import { translate } from '../../app/texts';
import { ErrorScreen } from '../../ui/ErrorScreen';
import { useEventOnMount } from '../../ui/hooks/useEventOnMount';
import { LoadingScreen } from '../../ui/LoadingScreen';
import { tw } from '../../ui/tw';
import { EffectOffer } from './EffectOffer';
import type { EffectPopupAnswer } from './types';
import { useEffectSale } from './useEffectSale';

interface Wanted {
  storeItemId?: string;
  storeFunnelId?: string;
}

/** The effect that the host, or else the screen before this one, has sent the user for. */
function useWanted() {
  // Each field falls back by itself, and an empty string counts as missing. A host that names only
  // "golden-gate", after a screen that named "comet" with "mini-profile-1", gives "golden-gate"
  // with "mini-profile-1".
  const host = useAtomValue(baseComponentDataAtom)?.storeData;
  const before = useLocation<Wanted | null>().state;
  // What is bought is what was first shown, whatever comes in meanwhile.
  const [wanted] = useState({
    item: { itemId: host?.storeItemId || before?.storeItemId || '' },
    storeFunnelId: host?.storeFunnelId || before?.storeFunnelId || undefined,
  });
  return wanted;
}

/** Sells one entry effect from a card over the live stream. */
export function EntryEffectCheckout() {
  const { item, storeFunnelId } = useWanted();
  // Only the closing function is wanted here, so no back handler is registered.
  const { closeAction } = useBackHandler({ registerBackHandler: false });
  const { trackStep, buy } = useEffectSale({
    nudgeType: 'Generic Animation',
    report: 'LivestreamService.purchaseEntryEffect API failed from  EntryEffectCheckout : ',
  });
  useEventOnMount(() =>
    trackStep({ action: 'CheckoutScreenShown', storeItemId: item.itemId, storeFunnelId }),
  );
  // The empty id that stands for "nobody named one" switches the request off.
  const { loading, data: popup } = useFetchData(
    LivestreamService.fetchStoreIteWithMeta<EffectPopupAnswer>,
    {
      enabled: Boolean(item.itemId),
      fetchParams: item,
      // The answer wraps the offer in `data` twice.
      transformData: ({ data }) => data.data,
    },
  );

  // The backdrop comes first and so lies beneath the card: a press on the offer reaches the offer,
  // one beside it closes the screen.
  return (
    <View style={tw.style('flex-1 center-v px-8')}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={translate('close')}
        onPress={() => closeAction()}
        style={tw.style('absolute inset-0')}
      />
      {popup ? (
        <EffectOffer
          popup={popup}
          onPurchase={() => buy({ ...item, storeFunnelId, name: popup.item?.itemName })}
        />
      ) : (
        <View style={tw.style('w-full max-w-80 aspect-square rounded-2xl overflow-hidden')}>
          {loading ? <LoadingScreen /> : <ErrorScreen />}
        </View>
      )}
    </View>
  );
}
