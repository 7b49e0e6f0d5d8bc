import { useStore } from 'jotai';
import { useRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';
import { selectedRechargeAtom } from '../values';

const MARGIN = 8;

/**
 * Scrolls to a pack that nobody tapped, or Buy would sell what can't be seen on a small phone. Once
 * the user scrolls, the list stays where they leave it.
 */
export function useShownPick() {
  const values = useStore();
  const list = useRef<ScrollView>(null);
  const measured = useRef({ height: 0, ends: new Map<string, number>(), isLeftAlone: false });

  function showPick() {
    const { height, ends, isLeftAlone } = measured.current;
    const end = ends.get(values.get(selectedRechargeAtom)?.optionId ?? '') ?? 0;
    const hidden = end + MARGIN - height;
    if (height && hidden > 0 && !isLeftAlone) {
      list.current?.scrollTo({ y: hidden, animated: false });
    }
  }

  return {
    showPick,
    scrollProps: {
      ref: list,
      onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
        measured.current.height = layout.height;
        showPick();
      },
      onScrollBeginDrag() {
        measured.current.isLeftAlone = true;
      },
    },
    measurePack(optionId: string, { nativeEvent: { layout } }: LayoutChangeEvent) {
      measured.current.ends.set(optionId, layout.y + layout.height);
      if (values.get(selectedRechargeAtom)?.optionId === optionId) showPick();
    },
  };
}
