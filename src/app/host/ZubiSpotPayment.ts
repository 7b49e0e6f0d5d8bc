import { callHost } from './callHost';

/** A promotion of a video, paid for here and looked after by the host. */
export const ZubiSpotPayment = {
  paymentCallback(status: string, redirectionMetaData = '', transactionData = '') {
    callHost('ZubiSpotPayment', 'paymentCallback', status, redirectionMetaData, transactionData);
  },
};
