const middle = (places: number[]) => places[Math.floor(places.length / 2)];

/**
 * How far a list has moved, by the places of the gifts in view before and now. Analytics count
 * places from 1. Null when it rests where it was.
 */
export function readMove(before: number[], now: number[]) {
  const [start, end] = [middle(now), middle(before)];
  if (start === undefined || end === undefined || start === end) return null;
  const isUp = start < end;
  return {
    firstPositionPreScroll: (before.at(isUp ? -1 : 0) as number) + 1,
    lastPositionPostScroll: (now.at(isUp ? 0 : -1) as number) + 1,
  };
}
