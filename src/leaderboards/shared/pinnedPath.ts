/** Of a row, with the space around it. */
export const ROW_HEIGHT = 68;
/** The viewer's has no space around it. */
export const OWN_ROW_HEIGHT = 64;

/**
 * How far the pinned row stands above the lower edge of the list's area, by how far the list is
 * scrolled. It lies over the viewer's row while that is in view, and waits for it at the edge behind
 * which it is.
 */
export function pinnedPath(index: number, height: number) {
  const room = Math.max(0, height - OWN_ROW_HEIGHT);
  const top = index * ROW_HEIGHT;
  return {
    inputRange: [top - room, top],
    outputRange: index < 0 ? [0, 0] : [0, -room],
    extrapolate: 'clamp' as const,
  };
}
