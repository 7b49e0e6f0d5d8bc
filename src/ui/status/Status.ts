/** How something ended: a payment, a cash-out, a check of the user's identity. */
export enum Status {
  SUCCESS = 'SUCCESS',
  FAILURE = 'FAILURE',
  PENDING = 'PENDING',
  CLOSED = 'CLOSED',
  TRY_LATER = 'TRY_LATER',
}
