// Texts that the payments server, the checkout page and the host exchange with us. They are
// compared exactly.

/** Who takes the money for what. Decides how the payment screen closes and where it leads on. */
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

/** The gateway as orders and captures name it. */
export enum PaymentGateway {
  GPLAY = 'GPLAY',
  APPST = 'APPST',
  PAYTM_SUBSCRIPTION = 'PAYTM_SUBSCRIPTION',
  RZPAY = 'RZPAY',
}

/** How far a checkout has come. */
export enum PaymentGatewayStatus {
  UNINITIATED = 'UNINITIATED',
  INITIATED = 'INITIATED',
  PROCESSING = 'PROCESSING',
  CLOSED = 'CLOSED',
  /** The gateway has the money; our server has yet to confirm it. */
  PAYMENT_SUCCESS = 'PAYMENT_SUCCESS',
  PAYMENT_FAILURE = 'PAYMENT_FAILURE',
  ACKNOWLEDGE_PROCESSING = 'ACKNOWLEDGE_PROCESSING',
  ACKNOWLEDGE_SUCCESS = 'ACKNOWLEDGE_SUCCESS',
  ACKNOWLEDGE_FAILURE = 'ACKNOWLEDGE_FAILURE',
  ACKNOWLEDGE_GATEWAY_FAILURE = 'ACKNOWLEDGE_GATEWAY_FAILURE',
  ACKNOWLEDGE_REJECT = 'ACKNOWLEDGE_REJECT',
  TRY_LATER = 'TRY_LATER',
}

/** What the checkout page tells us. */
export enum PaymentMessageType {
  SUCCESS = 'SUCCESS',
  FAILURE = 'FAILURE',
  CLOSED = 'CLOSED',
  NAVIGATE_BACK = 'NAVIGATE_BACK',
  HANDSHAKE = 'HANDSHAKE',
  CAN_GO_BACK = 'CAN_GO_BACK',
  UPI_INTENT = 'UPI_INTENT',
  TOAST = 'TOAST',
  CREATE_ORDER = 'CREATE_ORDER',
  EVENT = 'EVENT',
  GOOGLE_PLAY = 'GOOGLE_PLAY',
  WALLET_SUCCESS = 'WALLET_SUCCESS',
  WALLET_FAILURE = 'WALLET_FAILURE',
  TRY_LATER = 'TRY_LATER',
  GROUP_EVENT = 'GROUP_EVENT',
}

/** Which analytics event the checkout page asks for. */
export enum PaymentEventsType {
  SELECT_PAYMENT_METHOD = 'SELECT_PAYMENT_METHOD',
  RECHARGE_WALLET = 'RECHARGE_WALLET',
  GENERIC_EVENT = 'GENERIC_EVENT',
}

export enum AmountDenomination {
  RUPEE = 'RUPEE',
  PAISA = 'PAISA',
}

/** The offer that led to the payment screen. */
export enum PaymentSourceScreen {
  WELCOME_PACK = 'WELCOME_PACK',
  SPIN_WHEEL = 'SPIN_WHEEL',
  WELCOME_BACK = 'WELCOME_BACK',
  EXPRESS_PASS = 'EXPRESS_PASS',
}
