/** How far a finger moves sideways before the row follows, in points. */
const SLACK = 10;

/** Whether a moving finger wants the row. A slanting one mostly wants to scroll the list. */
export const isSwipe = ({ dx, dy }: { dx: number; dy: number }) =>
  Math.abs(dx) > SLACK && Math.abs(dx) > Math.abs(dy);

/** Where a row comes to rest that was let go: open to the left, or closed. */
export const restingPlace = (offset: number, threshold: number) =>
  offset < -threshold ? -2 * threshold : 0;
