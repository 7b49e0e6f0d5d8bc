/*
 * Loads the effects, keeps track of the card in view and starts purchases for it. Owned effects
 * and those on sale form one list with one index. The card in view is stored on leaving and looked
 * up again when the user comes back.
 */
import { atom, useStore } from 'jotai';
import { useEffect, useState } from 'react';
import { useFetchData } from '../../app/hooks/useFetchData';
import { useLatest } from '../../app/hooks/useLatest';
import { LivestreamService } from '../../app/LivestreamService';
import { useHistory } from '../../app/router/Router';
import { newStoreFunnelId } from '../useStoreFunnel';
import { nameOf } from './effectTexts';
import { playMode } from './playMode';
import type { EffectCarouselAnswer, EntryEffectItem } from './types';
import { useEffectSale } from './useEffectSale';

function readCarousel({ data: { uiVariant, userItems, purchasableItems } }: EffectCarouselAnswer) {
  const owned = userItems ?? [];
  const onSale = purchasableItems ?? [];
  // Owned ones come first, so their number is the index of the first on sale.
  return { uiVariant, onSale, firstOnSale: owned.length, effects: [...owned, ...onSale] };
}

/** By now it may have gone. */
function placeOf(effect?: EntryEffectItem, effects: EntryEffectItem[] = []) {
  // Both ids must match: an owned copy and the same effect on sale share the `itemId`.
  const isSame = ({ itemId, trackingId }: EntryEffectItem) =>
    itemId === effect?.itemId && trackingId === effect?.trackingId;
  // Not found is -1, which becomes the first card.
  return Math.max(0, effects.findIndex(isSame));
}

/** What whoever left the sheet last had before them. */
const leftEffectAtom = atom<EntryEffectItem | undefined>(undefined);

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
        // This variant shows no strip, and no nudge is tracked for it.
        if (data.uiVariant === 'control') return;
        trackStep({ action: 'NudgeShown', storeFunnelId: newStoreFunnelId() });
      },
    },
  );

  // Whoever comes back from buying coins finds the effect that they wanted, and none plays by itself.
  const values = useStore();
  const history = useHistory();
  const [left] = useState(() =>
    history.action === 'POP' ? values.get(leftEffectAtom) : undefined,
  );
  // Undefined means untouched; 0 is already a choice.
  const [chosen, setChosen] = useState<number>();
  const index = chosen ?? placeOf(left, carousel?.effects);
  const inView = carousel?.effects[index];
  const latestInView = useLatest(inView);
  useEffect(() => () => values.set(leftEffectAtom, latestInView.current), [values]);

  function purchase() {
    if (!inView) return;
    buy({
      itemId: inView.itemId ?? '',
      storeFunnelId: newStoreFunnelId(),
      name: nameOf(inView),
      // Compares the card at the time of the press with the one in view when asked.
      isInView: () => latestInView.current === inView && !isLeaving.current,
    });
  }

  // A card found again counts as chosen, which rules out the countdown.
  return {
    ...request,
    carousel,
    index,
    inView,
    mode: playMode(inView, Boolean(left) || chosen !== undefined),
    choose: setChosen,
    purchase,
  };
}
