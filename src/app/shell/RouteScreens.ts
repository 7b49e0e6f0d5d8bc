/*
 * Maps a path to the screen that shows it, and loads that screen's code only when it is asked for.
 * One table of rows ties a route to a feature and a screen name, and the types derived from it
 * hold each feature's own list of screens to the same names. At start the rows become routes with
 * loaders; findScreen walks them in order and hands back the loader with the match, without
 * calling it.
 */
import type { ComponentType } from 'react';
import type { LoadScreen } from '../../ui/shells/LazyScreen';
import { matchPath } from '../router/matchPath';
import { RoutesList } from '../router/paths';

/** Each of these files exports `screens`: the import of the file behind each screen's name. */
const features: { [Name in Feature]: () => Promise<{ screens: FeatureScreens<Name> }> } = {
  // Each entry is a function, so a feature's code isn't imported before one of its screens is
  // loaded. The paths are written out because bundler and type checker can only follow literal
  // imports.
  gifting: () => import('../../gifting/screens'),
  recharge: () => import('../../recharge/screens'),
  checkout: () => import('../../checkout/screens'),
  wallet: () => import('../../wallet/screens'),
  identity: () => import('../../identity/screens'),
  leaderboards: () => import('../../leaderboards/screens'),
  schedule: () => import('../../schedule/screens'),
  live_explore: () => import('../../live_explore/screens'),
  games: () => import('../../games/screens'),
  league: () => import('../../league/screens'),
  items: () => import('../../items/screens'),
  levels: () => import('../../levels/screens'),
  live_sheets: () => import('../../live_sheets/screens'),
  premium: () => import('../../premium/screens'),
  spot: () => import('../../spot/screens'),
  families: () => import('../../families/screens'),
};

/** Path, feature and screen. The first row that fits a path is shown, so their order counts. */
const rows = [
  ['JQX_CAMPAIGN_VIDEO_LEADERBOARD', 'leaderboards', 'VgEnablerCampaignLeaderboard'],
  ['CAMPAIGN_LEADERBOARD', 'leaderboards', 'CampaignLeaderboard'],
  ['CAMPAIGN_LEADERBOARD_SEE_ALL', 'leaderboards', 'FullLeaderboard'],
  ['BOTTOMSHEET_VG_SENDGIFTS', 'gifting', 'VgGiftingBottomSheet'],
  ['BOTTOMSHEET_VG_FEED_SENDGIFTS', 'gifting', 'VgGiftingBottomSheet'],
  ['BOTTOMSHEET_RECHARGE_LIST', 'recharge', 'RechargeList'],
  ['BOTTOMSHEET_PAYMENT', 'checkout', 'PaymentScreen'],
  ['BOTTOMSHEET_RECEIVED_GIFTS', 'gifting', 'ReceivedGiftsWithProvider'],
  ['FULLSCREEN_WALLET_CHEERS', 'recharge', 'RechargeScreen'],
  ['BOTTOMSHEET_RECHARGE_PACK_BLOCKED', 'recharge', 'BlockedRechargeSheet'],
  ['FULLSCREEN_WALLET_FAILED_TRANSACTION_HISTORY', 'wallet', 'FailedTransactionsHistory'],
  ['FULLSCREEN_WALLET_TRANSACTION_HISTORY', 'wallet', 'TransactionHistory'],
  ['FULLSCREEN_WALLET_TRANSACTION_INVOICE', 'wallet', 'InvoiceScreen'],
  ['FULLSCREEN_WALLET_FAQ', 'wallet', 'VGFAQScreen'],
  ['FULLSCREEN_WALLET', 'wallet', 'WalletScreen'],
  ['FULLSCREEN_MANAGE_PAYMENTS', 'wallet', 'ManagePayments'],
  ['BOTTOMSHEET_CONVERSATIONAL_CARDS', 'live_sheets', 'ConversationalCards'],
  ['MODAL_SCHEDULE_LIVESTREAM_TOPIC_SELECTION', 'schedule', 'NativeTopicSelectionModal'],
  ['FULLSCREEN_SCHEDULE_LIVESTREAM', 'schedule', 'EventsListing'],
  ['FULLSCREEN_SCHEDULE_LIVESTREAM_ADD_EVENT', 'schedule', 'CreateLiveStream'],
  ['FULLSCREEN_SCHEDULE_LIVESTREAM_EVENT', 'schedule', 'ScheduledEvent'],
  ['FULLSCREEN_KYC_VERIFICATION', 'identity', 'KYCVerification'],
  ['FULLSCREEN_FACE_VERIFICATION', 'identity', 'FaceVerification'],
  ['FULLSCREEN_AADHAAR_VERIFICATION', 'identity', 'AadhaarWebView'],
  ['FULLSCREEN_E_SIGN', 'identity', 'ESign'],
  ['FULLSCREEN_ADD_BANK_ACCOUNT', 'wallet', 'AddBankAccount'],
  ['FULLSCREEN_REDEEM', 'wallet', 'RedeemScreen'],
  ['BOTTOMSHEET_LEADERBOARD', 'leaderboards', 'LeaderboardBottomSheet'],
  ['BOTTOMSHEET_VG_REWARDS', 'gifting', 'RewardBottomSheet'],
  ['OPINION_BATTLE_LEADERBOARD', 'leaderboards', 'OpinionBattleLeaderboard'],
  ['BATTLE_LEADERBOARD', 'leaderboards', 'OpinionBattleLeaderboard'],
  ['CASHOUT_VERIFICATION', 'identity', 'CashoutVerificationScreen'],
  ['CASHOUT_VERIFICATION_STATUS', 'identity', 'CashoutVerificationStatus'],
  ['FULLSCREEN_LIVE_LEADERBOARD_FAQ', 'leaderboards', 'LiveLeaderboardFAQScreen'],
  ['FULLSCREEN_LIVE_LEADERBOARD', 'leaderboards', 'LiveLeaderboardScreen'],
  ['BOTTOMSHEET_WELCOME_PACK', 'recharge', 'WelcomePack'],
  ['WELCOME_BACK', 'recharge', 'WelcomeBack'],
  ['BOTTOMSHEET_VG_FEED_LEADERBOARD', 'leaderboards', 'LeaderboardBottomSheet'],
  ['FULLSCREEN_LIVE_EXPLORER', 'live_explore', 'LiveExplorer'],
  ['FULLSCREEN_USER_LEVELS', 'levels', 'UserLevels'],
  ['CREATOR_LEVELS', 'levels', 'CreatorLevelsLanding'],
  ['CREATOR_LEVELS_FAQ', 'levels', 'CreatorLevelsFaq'],
  ['USER_CHALLENGES', 'levels', 'Challenges'],
  ['BOTTOMSHEET_ACTIVE_ITEMS', 'levels', 'ActiveItemsBottomSheet'],
  ['ENTRY_EFFECT_ANIMATION', 'items', 'EntryEffect'],
  ['GREEDY_CAFE', 'games', 'DevuzaZuzu'],
  ['GAME_CENTER', 'games', 'GameCenter'],
  ['SPIN_WHEEL', 'games', 'Spinwheel'],
  ['FULLSCREEN_CREATOR_TUTORIAL', 'live_sheets', 'CreatorTutorial'],
  ['STREAK_PREVIEW_SCREEN', 'live_sheets', 'LiveStreak'],
  ['FULLSCREEN_WALLET_RECHARGE_BLOCKED', 'recharge', 'BlockedRecharge'],
  ['ZUBI_LIVE_LEAGUE_FAQ', 'league', 'FAQ'],
  ['ZUBI_LIVE_LEAGUE_TOURNAMENT', 'league', 'ZubiLiveLeagueTournament'],
  ['ZUBI_LIVE_LEAGUE', 'league', 'ZubiLiveLeague'],
  ['ZUBI_STORE', 'items', 'ZubiStore'],
  ['ZUBI_SPOT_TRANSACTION_HISTORY', 'spot', 'SpotTransactionHistory'],
  ['LIVE_SPOT_TRANSACTION_HISTORY', 'spot', 'LiveSpotTransactionHistory'],
  ['MINI_PROFILE', 'live_sheets', 'MiniProfile'],
  ['ZUBI_SPOT_INSIGHTS', 'spot', 'SpotInsights'],
  ['ZUBI_PREMIUM_TRANSACTION_HISTORY', 'premium', 'ZubiPremiumTransactionHistory'],
  ['ZUBI_PREMIUM_FAQ', 'premium', 'ZubiFAQ'],
  ['ZUBI_PREMIUM', 'premium', 'ZubiPremium'],
  ['ZUBI_FAMILIES', 'families', 'ZubiFamilies'],
  ['LIVE_GOALS_TOP_SUPPORTERS', 'live_sheets', 'TopSupporters'],
  ['PRE_GO_LIVE_VG_BOTTOMSHEET', 'live_sheets', 'LiveGoalsSelectGift'],
  ['LIVE_STREAK_V2', 'live_sheets', 'LiveStreakV2'],
  ['ZUBI_FAMILY_LEADERBOARD', 'families', 'FamilyLeaderboard'],
  ['OFFLINE_RECHARGE_AGENCIES', 'recharge', 'OfflineRechargeAgencies'],
  ['HOST_LED_GAMES_BOTTOMSHEET', 'games', 'HostLedGames'],
  ['EXPRESS_PASS', 'items', 'ExpressPass'],
  ['ENTRY_EFFECT_CHECKOUT', 'items', 'EntryEffectCheckout'],
] as const;

/**
 * Because rows is declared as const, this is a union of exact tuples, not of plain strings. The
 * types below depend on that.
 */
type Row = (typeof rows)[number];
/**
 * Taken from the second column. A new feature name in a row is a type error until features has an
 * import for it, and so is an import that no row uses.
 */
type Feature = Row[1];

/** All of a feature's screens, by their names. */
export type FeatureScreens<Name extends Feature> = {
  /**
   * Picks the rows of one feature and takes their third column. For premium that gives
   * ZubiPremiumTransactionHistory, ZubiFAQ and ZubiPremium, and each needs a loader whose file
   * exports a component of that same name. A name that stands in two rows, such as
   * VgGiftingBottomSheet, is one key here.
   */
  [Screen in Extract<Row, readonly [string, Name, string]>[2]]: () => Promise<
    Record<Screen, ComponentType>
  >;
};

/**
 * The loose form of such a loader, for use where the feature is only known at run time.
 */
type LoadFile = () => Promise<Record<string, ComponentType>>;

/**
 * Only builds the loader; nothing is imported until the returned function is called.
 */
function loaderOf(feature: Feature, name: string): LoadScreen {
  return async () => {
    // Two imports follow each other: first the feature's list, then the file of the one screen.
    // For league and FAQ that is league/screens, then screens.FAQ(), and then the export FAQ of
    // that file. If either import fails, the returned promise rejects.
    const { screens } = await features[feature]();
    // The cast gives up the link between feature and name, since a plain string can't index the
    // exact types. That the name exists is checked where each feature declares its screens.
    const file = await (screens as Record<string, LoadFile>)[name]?.();
    return file?.[name] as ComponentType;
  };
}

/**
 * Built once, in the order of the rows, so a route keeps the same load function for as long as the
 * module lives.
 */
const RouteScreens = rows.map(([path, feature, name]) => ({
  route: RoutesList[path],
  // The explore page shows the screens behind its own path itself.
  exact: path !== 'FULLSCREEN_LIVE_EXPLORER',
  load: loaderOf(feature, name),
}));

/** The screen of a path with what the path says to it, or null when there is none. */
export function findScreen(pathname: string) {
  // The first fit wins, so a fixed path must stand before a pattern that also covers it.
  // /schedule-livestream/add fits the :id route too, but the row for adding comes earlier.
  // /creator/levels/2 is passed over by the exact /creator/levels and taken by
  // /creator/levels/:faqId? in the next row.
  for (const { route, exact, load } of RouteScreens) {
    const match = matchPath(pathname, route, exact);
    // A new object on each call, which is why callers keep the result by pathname. The pattern in
    // match serves them as a key, and its params go to the screen.
    if (match) return { load, match };
  }
  // Callers draw the not-found screen for this.
  return null;
}
