import { useStore } from 'jotai';
import { useEffect, useMemo } from 'react';
import { isAndroid } from '../../app/constants';
import { useLivestreamData } from '../../app/hooks/useLivestreamData';
import { onPayment } from '../../app/host/onPayment';
import { onReturnToApp } from '../../app/host/onReturnToApp';
import { useReferrer } from '../../app/router/referrer';
import { countCoins } from '../../gifting/data/countCoins';
import { useVgStore } from '../../gifting/data/store';
import { useEventOnMount } from '../../ui/hooks/useEventOnMount';
import { bannerField, bonusFields, roomFields } from '../eventFields';
import { useRechargeJourneyPopup } from '../journey/useRechargeJourneyPopup';
import { getOptionsFromProducts } from '../options';
import { useRechargeList } from '../useRechargeList';
import { gamificationRechargeConfigDataAtom } from '../values';
import type { SurfaceSettings } from './SurfaceSettings';
import { useBuy } from './useBuy';
import { useFreshPick } from './useFreshPick';
import { useSaleEnd } from './useSaleEnd';

const LIST_SHOWN = 780;

/** A screen that sells packs of coins. */
export function useRechargeSurface(settings: SurfaceSettings) {
  const { isBottomSheet, commonBodyData, isCovered = false } = settings;
  const { loading, error, data, serverTimeOffset, reload } = useRechargeList({
    isBottomSheet,
    commonBodyData,
  });
  // After a failed load the old prices may hold no more.
  const list = loading || error ? null : (data?.data ?? null);
  const packs = useMemo(
    () => list && getOptionsFromProducts(list.products ?? [], list.offersMeta),
    [list],
  );

  useFreshPick(packs, isCovered);
  useOpening(settings);
  useSaleEnd(list?.offersMeta, serverTimeOffset, () => reload(false));
  useEffect(() => {
    if (!isAndroid) return onPayment(() => reload());
  }, [reload]);

  // One owner of the back button at a time: without packs the header takes it.
  const { handleBack, ...popup } = useRechargeJourneyPopup({
    isCovered: isCovered || !list,
    isFlashSale: Boolean(list?.offersMeta),
  });
  const buy = useBuy(settings, list);

  return { list, packs, error, serverTimeOffset, reload, buy, handleBack, popup };
}

export type RechargeSurface = ReturnType<typeof useRechargeSurface>;

/** Counts the coins, and tells that the packs are shown. */
function useOpening({ openingFields, trackOpening, isCovered }: SurfaceSettings) {
  const values = useStore();
  const { referrer } = useReferrer();
  const room = useLivestreamData();

  useEventOnMount(() => {
    const bonuses = values.get(gamificationRechargeConfigDataAtom);
    trackOpening({
      eventId: LIST_SHOWN,
      cheers_balance: useVgStore.getState().inflowBalance,
      referrer_component: referrer,
      ...bonusFields(bonuses),
      ...bannerField(bonuses),
      ...roomFields(room),
      ...openingFields,
    });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: whoever has left a payment in doubt looks here whether the coins have come
  useEffect(() => {
    countCoins();
  }, [isCovered]);
  // Some pay on our website, and the browser tells nobody.
  useEffect(() => onReturnToApp(countCoins), []);
}
