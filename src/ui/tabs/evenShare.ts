/**
 * How wide each cell of a row is at least, so that they are as equal as the room allows: those that
 * need more than an equal share take it, and the others share what is left.
 */
export function evenShare(room: number, needs: readonly number[]): number {
  let left = room;
  let sharers = needs.length;
  for (const need of [...needs].sort((a, b) => b - a)) {
    if (need <= left / sharers) break;
    left -= need;
    sharers--;
  }
  return sharers ? left / sharers : 0;
}
