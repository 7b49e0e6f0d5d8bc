import { GIFTS_IN_ROW } from '../grid/GiftGrid';

/** Below the titles and the upper edge of a gift in the first row, and in any other. */
const TOP = 65;
const LATER_TOP = TOP + 100;

const width = '45%';
const cells = (count: number) => `${(100 * count) / GIFTS_IN_ROW}%` as const;

/** Where a hint stands that points to a gift, by the gift's place in the list. */
export function hintPlace(index: number) {
  const column = Math.max(index, 0) % GIFTS_IN_ROW;
  const top = index < GIFTS_IN_ROW ? TOP : LATER_TOP;
  if (column < GIFTS_IN_ROW / 2) {
    return {
      arrowBias: 20,
      containerStyle: { top, width, left: cells(column), marginLeft: 16 } as const,
    };
  }
  // Beside the last gifts of a row there is room on their left only.
  const right = cells(GIFTS_IN_ROW - 1 - column);
  return { arrowBias: 75, containerStyle: { top, width, right, marginRight: 16 } as const };
}
