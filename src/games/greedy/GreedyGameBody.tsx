/** What the player sees once the game and its document are there. */
export function GreedyGameBody(_: { onClose: () => void }) {
  return null;
}
