import type { FeatureScreens } from '../app/routes/RouteScreens';

export const screens: FeatureScreens<'games'> = {
  DevuzaZuzu: () => import('./greedy/DevuzaZuzu'),
  Spinwheel: () => import('./spin/Spinwheel'),
  GameCenter: () => import('./center/GameCenter'),
  HostLedGames: () => import('./host_led/HostLedGames'),
};
