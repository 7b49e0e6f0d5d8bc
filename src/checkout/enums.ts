// Texts that the payments server, the checkout page and the host exchange with us. They are
// compared exactly.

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
