// What whoever opens the payment sheet says to it. Some of them are host apps, so these texts stay.

/** What the money is for. Decides how the payment screen closes and where it leads on. */
export enum PaymentScreenMode {
  /** For a gift in a live stream. */
  VG = 'VG',
  WALLET = 'WALLET',
  /** For a gift on a short video. */
  FEED_VG = 'FEED_VG',
  /** The host app asked for a number of coins. */
  LIVE_REQUEST = 'LIVE_REQUEST',
  SPOT_PAYMENT = 'SPOT_PAYMENT',
  ZUBI_BLUE = 'ZUBI_BLUE',
  LIVE_SPOT_PAYMENT = 'LIVE_SPOT',
  HOST_LED_GAMES = 'HOST_LED_GAMES',
  EXPRESS_PASS = 'EXPRESS_PASS',
}

/** The offer that led to the payment screen. */
export enum PaymentSourceScreen {
  WELCOME_PACK = 'WELCOME_PACK',
  SPIN_WHEEL = 'SPIN_WHEEL',
  WELCOME_BACK = 'WELCOME_BACK',
  EXPRESS_PASS = 'EXPRESS_PASS',
}
