import { ImageUrls } from '../ImageUrls';
import { Status } from './Status';

/** The bubble that pulses over an outcome. */
export const AnimatedTransactionStatusMetaData: Record<
  Status,
  { statusColor: string; statusImageUrl: string }
> = {
  [Status.CLOSED]: {
    statusColor: '#F48C06',
    statusImageUrl: ImageUrls.TRANSACTION_STATUS_PENDING,
  },
  [Status.PENDING]: {
    statusColor: '#FCB889',
    statusImageUrl: ImageUrls.TRANSACTION_STATUS_PENDING,
  },
  [Status.FAILURE]: {
    statusColor: '#FCB3BC',
    statusImageUrl: ImageUrls.TRANSACTION_STATUS_FAILURE,
  },
  [Status.SUCCESS]: {
    statusColor: '#16986A',
    statusImageUrl: ImageUrls.TRANSACTION_STATUS_SUCCESS,
  },
  [Status.TRY_LATER]: { statusColor: '#000000', statusImageUrl: ImageUrls.ERROR },
};
