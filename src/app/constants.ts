import { Platform } from 'react-native';

/** The one platform test: whatever is not Android takes the iOS branch. */
export const isAndroid = Platform.OS === 'android';

export const CURRENCY_SYMBOL = '₹';

/** What the explore page calls itself when it opens another screen. */
export const LIVE_EXPLORE_REFERRAL = 'Live explore page';

export const languageLeaderboardFallbackText =
  'Check out top leaders across [Language] Livestreams';

// Lowest host versions that support second-generation store orders; "FF" is the sister group.
export const zubiAndroidVersionForPaymentsV2 = 230100;
export const zubiAndroidFFVersionForPaymentsV2 = 20230100;
export const zubiIosVersionForPaymentsV2 = 230010000;
export const zubiIosFFVersionForPaymentsV2 = 230020000;

export const FIREBASE_EVENT_ACTIONS = { SCREEN_VIEW: 'zubi_rn_screen_view' } as const;

/** The host apps that run this module. */
export enum ZUBI_TENANTS {
  TENANT_ZUBI = 'zubi',
  TENANT_ZUBI_FF = 'vazove',
  TENANT_FENWA = 'fenwa',
}

export enum GiftingTrayBannerRedirectionType {
  /** A path of this module. */
  RN = 'RN',
  /** A link for the system's opener. */
  NATIVE = 'NATIVE',
  /** A page for the in-app browser tab. */
  WEB = 'WEB',
}

/** How the gift tray lets the sender choose a quantity. */
export enum PickerMethod {
  DEFAULT = 'DEFAULT',
  LONG_PRESS = 'LONG_PRESS',
  DROP_DOWN = 'DROP_DOWN',
}

export enum PaymentOptionType {
  GOOGLE_PLAY = 'GPLAY',
  RAZORPAY = 'RZPAY',
  APPLE_STORE = 'APPST',
  RAZORPAY_CUSTOM = 'RZPCT',
  SETU = 'SETU',
  PAYTM = 'PAYTM',
  PAYTM_INTENT = 'PAYTM_INTENT',
}

export enum WalletCheersBannerAction {
  WELCOME_PACK = 'WELCOME_PACK',
  LAUNCHER_ACTION = 'LAUNCHER_ACTION',
  REDIRECT = 'REDIRECT',
  WELCOME_BACK = 'WELCOME_BACK',
}

export enum WelcomePackSuccessBtnActionType {
  OPEN_LIVE_FEED = 'OPEN_LIVE_FEED',
  OPEN_GIFTING_BOTTOM_SHEET = 'OPEN_GIFTING_BOTTOM_SHEET',
}

export enum BattleType {
  OPINION_BATTLE = 'OPINION_BATTLE',
  GIFTER_BATTLE = 'GIFTER_BATTLE',
  CREATOR_BATTLE = 'CREATOR_BATTLE',
  COMMUNITY_BATTLE = 'COMMUNITY_BATTLE',
  /** Only as the secondary type: a live goal runs in the stream. */
  LIVE_GOALS = 'LIVE_GOALS',
  NONE = 'NONE',
}

/** Where a payment journey started. */
export enum PaymentReferrerSource {
  LIVESTREAM = 'livestream',
  VIDEO_FEED = 'video_feed',
  WALLET_MAIN = 'wallet_main',
}
