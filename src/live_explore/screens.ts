/**
 * Maps the screen's name to a loader that imports its page when called.
 */
export const screens = {
  LiveExplorer: () => import('./page/LiveExplorer'),
};
