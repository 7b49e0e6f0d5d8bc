/**
 * Each league screen is imported only once its function is called.
 */
export const screens = {
  ZubiLiveLeague: () => import('./list/ZubiLiveLeague'),
  ZubiLiveLeagueTournament: () => import('./tournament/ZubiLiveLeagueTournament'),
  FAQ: () => import('./faq/FAQ'),
};
