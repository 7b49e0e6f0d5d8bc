import { useStore } from 'jotai';
import { useRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';
import { selectedRechargeAtom } from '../values';

const MARGIN = 8;

/**
 * Scrolls to a pack that nobody tapped, or Buy would sell what can't be seen. Once the user scrolls,
 * the packs stay where they leave them.
 */
export function useShownPick() {
  const values = useStore();
  const scroll = useRef<ScrollView>(null);
  const measured = useRef({
    height: 0,
    /** Of what stands over the packs. */
    heightAbove: 0,
    /** Where each pack ends, from where they begin. */
    ends: new Map<string, number>(),
    isLeftAlone: false,
  });

  function showPick() {
    const { height, heightAbove, ends, isLeftAlone } = measured.current;
    const end = ends.get(values.get(selectedRechargeAtom)?.optionId ?? '');
    if (!height || end === undefined || isLeftAlone) return;
    const hidden = heightAbove + end + MARGIN - height;
    if (hidden > 0) scroll.current?.scrollTo({ y: hidden, animated: false });
  }

  return {
    showPick,
    scrollProps: {
      ref: scroll,
      onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
        measured.current.height = layout.height;
        showPick();
      },
      onScrollBeginDrag() {
        measured.current.isLeftAlone = true;
      },
    },
    measureAbove({ nativeEvent: { layout } }: LayoutChangeEvent) {
      measured.current.heightAbove = layout.height;
      showPick();
    },
    measurePack(optionId: string, { nativeEvent: { layout } }: LayoutChangeEvent) {
      measured.current.ends.set(optionId, layout.y + layout.height);
      if (values.get(selectedRechargeAtom)?.optionId === optionId) showPick();
    },
  };
}
