import { formatToDateTime } from '../../app/format/dates';

/** Seconds since 1970: 5 March 2024; "" when there is no such day. */
export const timestampSecToDate = (seconds?: number) =>
  seconds ? formatToDateTime(seconds * 1000, 'D MMMM YYYY') : '';
