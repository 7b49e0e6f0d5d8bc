/*
 * Lays the effects on sale out in a row that scrolls sideways, and reports a press by its place in
 * that row.
 */
import { ScrollView } from 'react-native';
import { tw } from '../../ui/tw';
import { EntryEffectExploreCard } from './EntryEffectExploreCard';
import type { EntryEffectItem } from './types';

interface ExploreStripProps {
  effects: readonly EntryEffectItem[];
  /**
   * Matched by `itemId` alone, so an owned copy marks the card on sale for the same effect.
   */
  selected?: EntryEffectItem;
  showsPrices?: boolean;
  /**
   * Counts from 0 within `effects`; the caller adds its own offset.
   */
  onSelect: (place: number) => void;
}

/** All that is on sale, at a glance. */
export const ExploreStrip = ({
  effects,
  selected,
  showsPrices = false,
  onSelect,
}: ExploreStripProps) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={tw.style('grow-0')}
    contentContainerStyle={tw.style('px-4 py-3 gap-2')}
  >
    {effects.map((effect, place) => (
      <EntryEffectExploreCard
        key={effect.itemId}
        entryEffectItem={effect}
        showsPrice={showsPrices}
        isSelected={selected?.itemId === effect.itemId}
        onPress={() => onSelect(place)}
      />
    ))}
  </ScrollView>
);
