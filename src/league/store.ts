import { ErrorHandler } from '../app/errors/ErrorHandler';
import { configurePersistentStore } from '../app/storage/persistentStore';
import { DEFAULT_CONFIG, DEFAULT_FAQS } from './constants';
import { LiveLeagueService } from './service';
import type { LeagueConfig, LeagueExplorePage, LeagueFaqs } from './types';

export interface LeagueStore {
  /** Comes along with the list, and with each tournament. */
  config: LeagueConfig;
  setConfig: (sent?: Partial<LeagueConfig>) => void;

  explorePage: LeagueExplorePage | null;
  loadingExplorePage: boolean;
  errorExplorePage: boolean;
  fetchExplorePage: () => Promise<void>;

  /** The last that the server has told. */
  faq: LeagueFaqs;
  loadingFaqs: boolean;
  fetchFaqs: () => Promise<void>;

  showOnboarding: boolean;
  /** How often it was closed on this phone. */
  onboardingCount: number;
  hideOnboarding: () => void;
}

/** Lays what the server has set over the defaults: each page counts on every tier's look. */
const fullConfig = (sent?: Partial<LeagueConfig>): LeagueConfig => ({ ...DEFAULT_CONFIG, ...sent });

export const useLeagueStore = configurePersistentStore({
  persistorName: 'leagueStore',
  excludeProperties: [
    'config',
    'explorePage',
    'loadingExplorePage',
    'errorExplorePage',
    'loadingFaqs',
    'showOnboarding',
  ],
})<LeagueStore>((set, get) => {
  // An answer counts only while it is the newest one asked for.
  let newestExplore = 0;

  return {
    config: DEFAULT_CONFIG,
    explorePage: null,
    loadingExplorePage: false,
    errorExplorePage: false,
    faq: DEFAULT_FAQS,
    loadingFaqs: false,
    showOnboarding: false,
    onboardingCount: 0,

    setConfig: (sent) => set({ config: fullConfig(sent) }),

    async fetchExplorePage() {
      newestExplore += 1;
      const request = newestExplore;
      const { onboardingCount } = get();
      set({ loadingExplorePage: true, errorExplorePage: false });
      try {
        const { config: sent, ...explorePage } = await LiveLeagueService.getExplorePage();
        if (request !== newestExplore) return;
        const config = fullConfig(sent);
        const showTimes = config.onboardingConfig?.showTimes ?? 0;
        // It may still be open from the last visit. Closed while this one loads, it was seen.
        const wasClosed = get().onboardingCount > onboardingCount;
        set({
          config,
          explorePage,
          showOnboarding: !wasClosed && onboardingCount < showTimes,
          loadingExplorePage: false,
        });
      } catch (error) {
        ErrorHandler.reportStringError('Error fetching league explore page', error);
        if (request !== newestExplore) return;
        set({ explorePage: null, loadingExplorePage: false, errorExplorePage: true });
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
