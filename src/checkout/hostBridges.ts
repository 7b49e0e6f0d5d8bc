import { callHost, hostHas } from '../app/host/callHost';

/** A promotion of a video, paid for with this sheet and looked after by the host. */
export const ZubiSpotPayment = {
  paymentCallback(status: string, redirectionMetaData = '', transactionData = '') {
    callHost('ZubiSpotPayment', 'paymentCallback', status, redirectionMetaData, transactionData);
  },
};

const RESULT_CODES = {
  UNKNOWN_RESULT_CODE: 'UNKNOWN_RESULT_CODE',
  NO_DATA_FOUND: 'NO_DATA_FOUND',
  USER_CANCELLED: 'USER_CANCELLED',
  NO_ACTIVITY_FOUND: 'NO_ACTIVITY_FOUND',
};

/** Android's way to the payment apps of the phone. */
export const intentModule = {
  ...RESULT_CODES,
  ...callHost<Partial<typeof RESULT_CODES>>('Intent', 'getConstants'),

  /** Ends when the user returns; fails with one of the codes. */
  openUpiLink: (url: string, packageName: string) =>
    callHost<Promise<unknown>>('Intent', 'launchIntentForResult', url, packageName),

  /** The packages of the installed apps. */
  getListOfPackages: async (): Promise<string[]> =>
    hostHas('Intent', 'getListOfPackages')
      ? ((await callHost<Promise<string[]>>('Intent', 'getListOfPackages')) ?? [])
      : [],
};
