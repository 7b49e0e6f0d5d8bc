import { useState } from 'react';
import { useFetchData } from '../../app/hooks/useFetchData';
import { useLatest } from '../../app/hooks/useLatest';
import { LivestreamService } from '../../app/LivestreamService';
import { useHistory } from '../../app/router/Router';
import { newStoreFunnelId } from '../useStoreFunnel';
import { nameOf } from './effectTexts';
import { playMode } from './playMode';
import type { EffectCarouselAnswer } from './types';
import { useEffectSale } from './useEffectSale';

function readCarousel({ data: { uiVariant, userItems, purchasableItems } }: EffectCarouselAnswer) {
  const owned = userItems ?? [];
  const onSale = purchasableItems ?? [];
  return { uiVariant, onSale, firstOnSale: owned.length, effects: [...owned, ...onSale] };
}

/** The effects that the sheet offers, and which of them the user has before them. */
export function useEffectCarousel(isLeaving: { readonly current: boolean }) {
  const { trackStep, buy } = useEffectSale({
    nudgeType: 'EntryEffectTriggerScreenBrowse',
    tooFewCoinsText: 'Insufficient Balance',
    report: 'LivestreamService.purchaseEntryEffect API failed: ',
  });
  const { data: carousel, ...request } = useFetchData(
    LivestreamService.fetchEntryEffectCarouselItems<EffectCarouselAnswer>,
    {
      transformData: readCarousel,
      onSuccessCall({ data }) {
        if (data.uiVariant === 'control') return;
        trackStep({ action: 'NudgeShown', storeFunnelId: newStoreFunnelId() });
      },
    },
  );

  // Whoever comes back from buying coins wants another effect than the one that plays by itself.
  const isBack = useHistory().action === 'POP';
  const [chosen, setChosen] = useState(isBack ? 0 : undefined);
  const index = chosen ?? 0;
  const inView = carousel?.effects[index];
  const latestInView = useLatest(inView);

  function purchase() {
    if (!inView) return;
    buy({
      itemId: inView.itemId ?? '',
      storeFunnelId: newStoreFunnelId(),
      name: nameOf(inView),
      isInView: () => latestInView.current === inView && !isLeaving.current,
    });
  }

  return {
    ...request,
    carousel,
    index,
    inView,
    mode: playMode(inView, chosen !== undefined),
    choose: setChosen,
    purchase,
  };
}
