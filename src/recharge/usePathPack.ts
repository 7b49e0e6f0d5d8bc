import { useStore } from 'jotai';
import { useCallback, useRef, useState } from 'react';
import { useParams } from '../app/router/Router';
import { getOptionsFromProducts } from './options';
import type { RechargeListData } from './types';
import { selectedRechargeAtom } from './values';

/** Yields a function that chooses the pack which the screen's path names, if the list has it. */
export function usePathPack() {
  const [optionId] = useState(useParams().selectedRechargeId);
  const wasChosen = useRef(false);
  const values = useStore();

  return useCallback(
    ({ products, offersMeta }: RechargeListData) => {
      if (!optionId) return;
      const named = products.filter(({ productId }) => productId === optionId);
      const [pack] = getOptionsFromProducts(named, offersMeta);
      // A later list brings the pack's new price, but must not change what the user is paying for.
      const current = values.get(selectedRechargeAtom);
      const isReplaced = wasChosen.current && current && current.optionId !== optionId;
      if (!pack || isReplaced) return;
      values.set(selectedRechargeAtom, pack);
      wasChosen.current = true;
    },
    [optionId, values],
  );
}
