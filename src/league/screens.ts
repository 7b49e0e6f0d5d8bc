import type { FeatureScreens } from '../app/routes/RouteScreens';

export const screens: FeatureScreens<'league'> = {
  ZubiLiveLeague: () => import('./list/ZubiLiveLeague'),
  ZubiLiveLeagueTournament: () => import('./tournament/ZubiLiveLeagueTournament'),
  FAQ: () => import('./faq/FAQ'),
};
