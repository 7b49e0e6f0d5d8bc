import { ErrorHandler } from '../app/errors/ErrorHandler';
import { configurePersistentStore } from '../app/storage/persistentStore';
import { DEFAULT_CONFIG, DEFAULT_FAQS } from './constants';
import { LiveLeagueService } from './service';
import type { LeagueConfig, LeagueExplorePage, LeagueFaqs, TournamentDetails } from './types';

export interface LeagueStore {
  /** Comes along with either page. */
  config: LeagueConfig;

  explorePage: LeagueExplorePage | null;
  loadingExplorePage: boolean;
  errorExplorePage: boolean;
  fetchExplorePage: () => Promise<void>;

  /** Of the tournament that was asked for last, and of no other. */
  tournamentDetailsPage: TournamentDetails | null;
  loadingDetailsPage: boolean;
  errorDetailsPage: boolean;
  fetchTournamentDetailsPage: (tournamentId: string) => Promise<void>;

  /** The last that the server has told. */
  faq: LeagueFaqs | null;
  loadingFaqs: boolean;
  fetchFaqs: () => Promise<void>;

  showOnboarding: boolean;
  /** How often it was closed on this phone. */
  onboardingCount: number;
  hideOnboarding: () => void;
}

/** Lays what the server has set over the defaults: each page counts on every tier's look. */
function fullConfig(config: Partial<LeagueConfig> | null | undefined): LeagueConfig {
  const set = Object.entries(config ?? {}).filter(([, value]) => value != null);
  return { ...DEFAULT_CONFIG, ...Object.fromEntries(set) };
}

export const useLeagueStore = configurePersistentStore({
  persistorName: 'leagueStore',
  excludeProperties: [
    'config',
    'explorePage',
    'loadingExplorePage',
    'errorExplorePage',
    'tournamentDetailsPage',
    'loadingDetailsPage',
    'errorDetailsPage',
    'loadingFaqs',
    'showOnboarding',
  ],
})<LeagueStore>((set, get) => {
  // An answer counts only while it is the newest one asked for.
  let newestExplore = 0;
  let newestDetails = 0;

  return {
    config: DEFAULT_CONFIG,
    explorePage: null,
    loadingExplorePage: false,
    errorExplorePage: false,
    tournamentDetailsPage: null,
    loadingDetailsPage: false,
    errorDetailsPage: false,
    faq: DEFAULT_FAQS,
    loadingFaqs: false,
    showOnboarding: false,
    onboardingCount: 0,

    async fetchExplorePage() {
      newestExplore += 1;
      const request = newestExplore;
      set({ loadingExplorePage: true, errorExplorePage: false });
      try {
        const { config: sent, ...explorePage } = await LiveLeagueService.getExplorePage();
        if (request !== newestExplore) return;
        const config = fullConfig(sent);
        const showTimes = config.onboardingConfig?.showTimes ?? 0;
        set({
          config,
          explorePage,
          showOnboarding: get().onboardingCount < showTimes,
          loadingExplorePage: false,
        });
      } catch (error) {
        ErrorHandler.reportStringError('Error fetching league explore page', error);
        if (request !== newestExplore) return;
        set({ explorePage: null, loadingExplorePage: false, errorExplorePage: true });
      }
    },

    async fetchTournamentDetailsPage(tournamentId) {
      newestDetails += 1;
      const request = newestDetails;
      set({ tournamentDetailsPage: null, loadingDetailsPage: true, errorDetailsPage: false });
      try {
        const { config, ...details } = await LiveLeagueService.getTournamentDetails(tournamentId);
        if (request !== newestDetails) return;
        set({
          config: fullConfig(config),
          tournamentDetailsPage: details,
          loadingDetailsPage: false,
        });
      } catch (error) {
        ErrorHandler.reportStringError('Error fetching league tournament details', error);
        if (request !== newestDetails) return;
        set({ loadingDetailsPage: false, errorDetailsPage: true });
      }
    },

    async fetchFaqs() {
      set({ loadingFaqs: true });
      try {
        set({ faq: await LiveLeagueService.getFaq() });
      } catch (error) {
        // The last answer still helps.
        ErrorHandler.reportStringError('Error fetching league FAQ', error);
      } finally {
        set({ loadingFaqs: false });
      }
    },

    hideOnboarding: () =>
      set({ onboardingCount: get().onboardingCount + 1, showOnboarding: false }),
  };
});
