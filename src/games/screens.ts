/**
 * Maps each screen's name to a loader that imports its module when called.
 */
export const screens = {
  DevuzaZuzu: () => import('./greedy/DevuzaZuzu'),
  Spinwheel: () => import('./spin/Spinwheel'),
  GameCenter: () => import('./center/GameCenter'),
  HostLedGames: () => import('./host_led/HostLedGames'),
};
