import { isAndroid, ZUBI_TENANTS } from '../constants';
import { ErrorHandler } from '../errors/ErrorHandler';
import { isRecord, parseSecretJson } from '../json';
import type { UserData } from '../user/types';
import { callHost, hostHas } from './callHost';

/** Why the login page opens. */
export const LOGIN_REFERRER_NUDGES = {
  LOGIN_NUDGE_FOR_FOLLOW_USER: 'LOGIN_NUDGE_FOR_FOLLOW_USER',
  LOGIN_NUDGE_FOR_SEND_GIFT: 'LOGIN_NUDGE_FOR_SEND_GIFT',
  LOGIN_NUDGE_FOR_WELCOME_PACK: 'LOGIN_NUDGE_FOR_WELCOME_PACK',
  LOGIN_NUDGE_FOR_STORE_ITEM_BUY: 'LOGIN_NUDGE_FOR_STORE_ITEM_BUY',
  LOGIN_NUDGE_FOR_GREEDY_GAME: 'LOGIN_NUDGE_FOR_GREEDY_GAME',
  LOGIN_NUDGE_FOR_RECHARGE_SCREEN: 'LOGIN_NUDGE_FOR_RECHARGE_SCREEN',
  LOGIN_NUDGE_FOR_RECHARGE_LIST: 'LOGIN_NUDGE_FOR_RECHARGE_LIST',
  LOGIN_NUDGE_FOR_SPINWHEEL: 'LOGIN_NUDGE_FOR_SPINWHEEL',
} as const;

export type LoginReferrer = keyof typeof LOGIN_REFERRER_NUDGES;

/** The user as the host describes them; older hosts leave fields out. */
interface HostUser {
  userId?: string;
  isLoggedIn?: boolean;
  sessionToken?: string;
  accessToken?: string;
  deviceId?: string;
  sessionId?: string;
  currentAppVersion?: string;
  buildNumber?: string;
  packageName?: string;
  phoneWithCountry?: string;
  userLanguage?: { englishName?: string };
  publicInfo?: { pu?: string };
  /** The host app's group: the first on Android, the second on iOS. */
  tenant?: string;
  userTenant?: string;
}

// Neither record is sure to be complete, which is why every reader has a fallback of its own.
const LOGGED_OUT = {
  userId: '-1',
  isLoggedIn: false,
  secret: '',
  deviceId: '',
  appVersion: '',
  language: '',
  phoneNumber: '',
  coverPic: '',
  userLanguage: '',
  buildNumber: '',
  sessionId: '',
  userTenant: ZUBI_TENANTS.TENANT_ZUBI,
} as UserData;

function toUserData(user: HostUser): UserData {
  return {
    userId: user.userId || '-1',
    isLoggedIn: user.isLoggedIn,
    secret: user.sessionToken,
    deviceId: user.deviceId,
    appVersion: user.currentAppVersion,
    language: user.userLanguage?.englishName,
    phoneNumber: user.phoneWithCountry,
    coverPic: user.publicInfo?.pu ?? '',
    userLanguage: user.userLanguage?.englishName ?? '',
    buildNumber: user.buildNumber,
    sessionId: user.sessionId,
    userTenant: isAndroid ? user.tenant : user.userTenant,
    accessToken: user.accessToken ?? '',
    packageName: user.packageName ?? '',
  } as UserData;
}

export const AuthModule = {
  launchLogin(referrer: LoginReferrer) {
    if (hostHas('Auth', 'launchLoginV2')) callHost('Auth', 'launchLoginV2', referrer);
    else callHost('Auth', 'launchLogin');
  },

  /** Never fails: without a usable answer of the host nobody is logged in. */
  async getUserData(): Promise<UserData> {
    try {
      const user = parseSecretJson<HostUser>(await callHost('Auth', 'getUserInfo'));
      if (!isRecord(user)) throw new Error('Invalid data from Auth module');
      return toUserData(user);
    } catch (error) {
      ErrorHandler.report(error);
      return { ...LOGGED_OUT };
    }
  },
};
