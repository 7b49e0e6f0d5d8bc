/*
 * Holds the signed-in user, the running script, the host's settings and the follow marks in one
 * persistent store. The setters take the host's answers, and where these have gaps they use
 * defaults or keep what was there. A follow runs through one shared toggle, which writes the mark
 * at once, sends the request through the user service and settles the mark when the last
 * overlapping request ends. On loading, the store hands its state reader to the identity module,
 * so request code can ask for the user without importing the store.
 */
import { languageLeaderboardFallbackText } from '../constants';
import { ErrorHandler } from '../errors/ErrorHandler';
import { configurePersistentStore, setStoresUser } from '../storage/persistentStore';
import { followToggle } from './followToggle';
import { connectIdentity, type Identity } from './identity';
import type {
  CodePushData,
  HostVgConfig,
  LiveStreakConfig,
  LivestreamScheduleConfig,
  PlatformLeaderboardConfig,
  UserData,
  VgConfigData,
} from './types';
import { userService } from './userService';

/** The host's answers about the coins, as far as it gave any. */
interface HostVgAnswers {
  configParsed?: HostVgConfig | null;
  /** The switches are texts: "true" and nothing else means on. */
  inflow_enabled?: unknown;
  outflow_enabled?: unknown;
  platformLeaderboardConfig?: PlatformLeaderboardConfig | null;
}

export interface UserStore extends Identity {
  vgConfigData: VgConfigData;
  livestreamScheduleConfigData: LivestreamScheduleConfig;
  isPowerUser: boolean;
  /** What follow buttons show, by user id; without an entry they show what the server's list says. */
  followUserList: Record<string, boolean | undefined>;
  liveSteakConfig: LiveStreakConfig;
  /**
   * The initial state leaves this out; setVgConfig fills it, with the default if the host sent
   * none.
   */
  platformLeaderboardConfig?: PlatformLeaderboardConfig;

  setUserData: (userData: UserData) => void;
  setCodePushData: (codePushData: CodePushData) => void;
  setVgConfig: (answers: HostVgAnswers) => void;
  setLivestreamScheduleConfig: (config?: LivestreamScheduleConfig | null) => void;
  setLiveStreakConfig: (config?: LiveStreakConfig | null) => void;
  setSandboxHeader: (sandboxHeader: string) => void;
  setPowerUser: (isPowerUser: boolean) => void;
  setFollowUserList: (marks: Record<string, boolean>) => void;
  /** Follows or unfollows, whichever changes the mark. Yields nothing when the server refuses. */
  followUser: (
    userId: string,
    liveStreamId?: string,
    currentScreen?: string,
    referrer?: string,
  ) => Promise<{ follow: boolean } | undefined>;
}

/**
 * Serves as the initial state and also lies under the host's currencies in setVgConfig, so a
 * currency that the host leaves out keeps both its names.
 */
const CURRENCIES: VgConfigData = {
  inflow_enabled: false,
  outflow_enabled: false,
  inFlowCurrency: { currencyName: 'DORUZ', displayName: 'Ririro' },
  outFlowCurrency: { currencyName: 'ZODA', displayName: 'Diviv' },
};

const LANGUAGE_LEADERBOARD: PlatformLeaderboardConfig = {
  isEnabled: false,
  tooltipDuration: 7,
  toolTipText: languageLeaderboardFallbackText,
};

/** Who uses the module, and how the host has configured it for them. */
export const useUserStore = configurePersistentStore({
  persistorName: 'userStore',
  protectedProperty: 'userData',
  userProperties: ['followUserList'],
})<UserStore>((set, get) => {
  // Merges instead of replacing: ids that are not in the new marks keep theirs, and for the same
  // id the new mark wins. It works from the state at the moment of writing, so marks set in
  // between are not lost.
  const setFollowUserList = (marks: Record<string, boolean>) =>
    set(({ followUserList }) => ({ followUserList: { ...followUserList, ...marks } }));
  // One toggle serves the whole store because it remembers the overlapping taps of each user id. A
  // new one for each call would forget the earlier taps and couldn't tell which answer is the
  // newest.
  const toggleFollow = followToggle({
    read: (userId) => get().followUserList[userId],
    write: (userId, isFollowed) => setFollowUserList({ [userId]: isFollowed }),
  });

  return {
    userData: null,
    codePushData: null,
    vgConfigData: CURRENCIES,
    livestreamScheduleConfigData: {
      creator: { enabled: false, schedule_teaser_access: false },
      viewer: { enabled: false, schedule_teaser_access: false },
    },
    isPowerUser: false,
    followUserList: {},
    liveSteakConfig: { timespent_enabled: false },
    sandboxHeader: '',

    setUserData(userData) {
      // First, so that nobody is shown the marks of the user before.
      setStoresUser(userData.userId);
      set({ userData });
    },

    setCodePushData: (codePushData) => set({ codePushData }),

    setVgConfig({ configParsed, inflow_enabled, outflow_enabled, platformLeaderboardConfig }) {
      // Stands before the early return, so the leaderboard is updated even when no currencies
      // came. Answers without a leaderboard bring back the default.
      set({ platformLeaderboardConfig: platformLeaderboardConfig ?? LANGUAGE_LEADERBOARD });
      if (!configParsed) return;
      // The host's record is spread first, so its other fields pass through while the merged
      // currencies and the switches override it. With { displayName: 'Gems' } as the inflow
      // currency, currencyName stays "DORUZ". A switch given as the boolean true counts as off.
      set({
        vgConfigData: {
          ...configParsed,
          inFlowCurrency: { ...CURRENCIES.inFlowCurrency, ...configParsed.inFlowCurrency },
          outFlowCurrency: { ...CURRENCIES.outFlowCurrency, ...configParsed.outFlowCurrency },
          inflow_enabled: inflow_enabled === 'true',
          outflow_enabled: outflow_enabled === 'true',
        },
      });
    },

    setLivestreamScheduleConfig(config) {
      // A given config replaces the old one whole: if it names only the viewer, the creator's
      // entry is gone.
      if (config) set({ livestreamScheduleConfigData: config });
    },

    setLiveStreakConfig(config) {
      if (config) set({ liveSteakConfig: config });
    },

    setSandboxHeader: (sandboxHeader) => set({ sandboxHeader }),

    setPowerUser: (isPowerUser) => set({ isPowerUser }),

    setFollowUserList,

    async followUser(userId, liveStreamId, currentScreen, referrer) {
      // Empty texts fall back too, not just missing arguments.
      const source = {
        currentScreen: currentScreen || 'livestream',
        referrer: referrer || 'leaderboard_follow_button',
        livestreamId: liveStreamId || '',
      };
      // The toggle passes a refusal on after settling the mark. It is reported here, and the
      // caller gets undefined instead of an exception.
      try {
        const follow = await toggleFollow(userId, (isFollowed) =>
          userService.followUser(userId, isFollowed, source),
        );
        return { follow };
      } catch (error) {
        ErrorHandler.reportStringError('Error Following User', error);
      }
    },
  };
});

// Passes the function, not a state, so the identity getters see later changes. Until this has run
// they answer as if nobody were signed in.
connectIdentity(useUserStore.getState);
