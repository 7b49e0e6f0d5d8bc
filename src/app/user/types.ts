/** The signed-in user, as the host app reports them. */
export interface UserData {
  /** "-1" when nobody is signed in. */
  userId: string;
  isLoggedIn: boolean;
  /** The host's session token: a credential, like `accessToken`. */
  secret: string;
  accessToken: string;
  deviceId: string;
  appVersion: string;
  /** English names of the user's language; the second is "" when the host gives none. */
  language: string;
  userLanguage: string;
  phoneNumber: string;
  coverPic: string;
  buildNumber: string;
  sessionId: string;
  userTenant: string;
  packageName: string;
}

export interface CodePushData {
  /** The script that came with the host app is running, not an update. */
  default?: boolean;
  /** "v" and the running script's label. */
  label: string;
  remoteCPVersion?: string;
}

export interface Currency {
  currencyName: string;
  displayName: string;
}

export interface VgConfigData {
  inflow_enabled: boolean;
  outflow_enabled: boolean;
  /** What viewers buy and spend. */
  inFlowCurrency: Currency;
  /** What creators earn. */
  outFlowCurrency: Currency;
  [field: string]: unknown;
}

/** The host's own currency record; it may lack any part. */
export interface HostVgConfig {
  inFlowCurrency?: Partial<Currency>;
  outFlowCurrency?: Partial<Currency>;
  [field: string]: unknown;
}

export interface ScheduleAccess {
  enabled: boolean;
  schedule_teaser_access: boolean;
}

/** As the host sends it, which may leave somebody out. */
export interface LivestreamScheduleConfig {
  creator?: ScheduleAccess;
  viewer?: ScheduleAccess;
}

export interface LiveStreakConfig {
  timespent_enabled: boolean;
}

export interface PlatformLeaderboardConfig {
  isEnabled: boolean;
  /** Seconds. */
  tooltipDuration: number;
  toolTipText: string;
}
