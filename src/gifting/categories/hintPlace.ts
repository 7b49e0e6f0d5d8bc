import type { ViewStyle } from 'react-native';
import { GIFTS_IN_ROW, ROW_HEIGHT } from '../grid/GiftGrid';

const cells = (count: number) => `${(100 * count) / GIFTS_IN_ROW}%` as const;

/** Where a hint stands to point down at a gift, by the gift's place in the list. */
export function hintPlace(index: number): { arrowBias: number; containerStyle: ViewStyle } {
  const column = index % GIFTS_IN_ROW;
  const above: ViewStyle = {
    top: Math.floor(index / GIFTS_IN_ROW) * ROW_HEIGHT,
    transform: [{ translateY: '-100%' }],
    width: '45%',
    // What it covers can still be tapped.
    pointerEvents: 'none',
  };
  return column < GIFTS_IN_ROW / 2
    ? { arrowBias: 20, containerStyle: { ...above, left: cells(column), marginLeft: 16 } }
    : {
        // There is no room on the right of the last gifts in a row.
        arrowBias: 75,
        containerStyle: { ...above, right: cells(GIFTS_IN_ROW - 1 - column), marginRight: 16 },
      };
}
