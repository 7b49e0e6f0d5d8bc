/** The grid of one category's cards. */
export function LiveExplorerBody(_: { isActive: boolean }) {
  return null;
}
