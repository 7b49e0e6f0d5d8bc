// Texts of the wallet's answers, compared exactly as the server writes them.

/** What one section of the wallet shows. */
export enum WalletInfoSectionTypes {
  CAROUSEL = 'CAROUSEL',
  INFLOW_TAB = 'INFLOW_CURRENCY_TAB',
  OUTFLOW_TAB = 'OUTFLOW_CURRENCY_TAB',
  DESCRIPTION = 'DESCRIPTION',
  EARNING_GRAPH = 'EARNING_TAB',
}

/** What a tap on a banner does. */
export enum WalletCarouselAction {
  INFLOW_OFFER = 'INFLOW_OFFER',
  /** Hands the banner's record to the host's launcher. */
  LAUNCHER_ACTION = 'LAUNCHER_ACTION',
  WELCOME_PACK = 'WELCOME_PACK',
  /** Opens a web address in the system's browser. */
  REDIRECT = 'REDIRECT',
  /** Opens a path of this module. */
  RN_REDIRECT = 'NATIVE_REDIRECT',
}

export enum ParagraphType {
  PARA = 'paragraph',
  QNA = 'qna',
  POINTS = 'points',
}

export enum TransactionStatus {
  PENDING = 'PENDING',
  FAILED = 'FAILED',
  PROCESSED = 'PROCESSED',
  CREATED = 'CREATED',
}

/** What the user wants to do once the phone number is verified. */
export enum UserVerificationFlowScreen {
  /** Buy coins on an iPhone. */
  CASH_IN_IOS = 'CASH_IN_IOS',
  CASH_OUT = 'CASH_OUT',
}

export enum RedeemPaymentMethodType {
  BANK_ACCOUNT = 'BANK-ACCOUNT',
  WALLET = 'WALLET',
}

/** Whether the bank has accepted an account. */
export enum VendorStatus {
  ACTIVE = 'ACTIVE',
  FAILED = 'FAILED',
}
