/** Where viewers find the live streams that are on. */
export function LiveExplorer() {
  return null;
}
