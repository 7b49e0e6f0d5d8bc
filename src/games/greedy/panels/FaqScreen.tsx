/** How to play. */
export function FaqScreen(_: { close: () => void }) {
  return null;
}
