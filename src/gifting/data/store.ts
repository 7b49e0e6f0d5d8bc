/*
 * Joins the gifting slices into one persistent store. They all get the same `set` and `get`, so an
 * action in one slice can read or change what another holds. Properties listed for the user go
 * back to their initial values when the user changes, so new personal state must be added to that
 * list or the next user will see it.
 */
import { configurePersistentStore } from '../../app/storage/persistentStore';
import { type BalanceSlice, balanceSlice } from './balanceSlice';
import { type LeaderboardSlice, leaderboardSlice } from './leaderboardSlice';
import { type MarkSlice, markSlice } from './markSlice';
import { type SupportTooltipSlice, supportTooltipSlice } from './supportTooltipSlice';
import { type TraySlice, traySlice } from './traySlice';
import { type WelcomeOfferSlice, welcomeOfferSlice } from './welcomeOfferSlice';

/**
 * Slices share one flat set of names. If two used the same name, the one spread later would win.
 */
export type VgStore = BalanceSlice &
  TraySlice &
  SupportTooltipSlice &
  WelcomeOfferSlice &
  LeaderboardSlice &
  MarkSlice;

/** All that the module knows of gifts: the tray, the coins, and who gives most. */
export const useVgStore = configurePersistentStore({
  persistorName: 'vgStore',
  excludeProperties: [
    'isInflowBalanceKnown',
    'inflowFetchCancelToken',
    'fetchMoreLoading',
    'leaderboardLoading',
    'inviteLiveStreamList',
    'optionalComment',
  ],
  userProperties: [
    'inflowBalance',
    'isInflowBalanceKnown',
    'nonRedeemableBalance',
    'outflowBalance',
    'totalOutflowEarned',
    'welcomePack',
    'welcomeBack',
    // Boards hold the viewer's own row.
    'liveStreamLeaderBoard',
    'videoFeedLeaderboard',
    'allVideoFeedLeaderboard',
    'leaderBoards',
    'followUserList',
    'inviteLiveStreamList',
    'optionalComment',
  ],
})<VgStore>((set, get) => ({
  ...balanceSlice(set, get),
  ...traySlice(set, get),
  ...supportTooltipSlice(set, get),
  ...welcomeOfferSlice(set, get),
  ...leaderboardSlice(set, get),
  ...markSlice(set, get),
}));
