/*
 * Holds the texts and the title colour that go with each status, in one table for a cash-out and
 * one for adding a bank account. Both begin with the same empty entries and then add their own
 * words for pending, success and failure, in the same three colours.
 */
import { Status } from '../ui/status/Status';

export const GENERIC_ERROR = 'There is a problem with the service. Please try after sometime.';

interface ResultTexts {
  titleColor: string;
  title: string;
  subtitle: string;
}

const ORANGE = '#F48C06';
const GREEN = '#28C88E';
const RED = '#FC3361';

const nothing: ResultTexts = { titleColor: '', title: '', subtitle: '' };
/**
 * For these two statuses the texts are empty rather than missing, so a lookup by any status yields
 * an object.
 */
const noResult = { [Status.CLOSED]: nothing, [Status.TRY_LATER]: nothing };

/**
 * The Record type demands an entry for each status: one added to Status won't compile here until
 * both tables, or the shared part, have it.
 */
export const RedeemTransactionMetaData: Record<Status, ResultTexts> = {
  ...noResult,
  [Status.PENDING]: {
    titleColor: ORANGE,
    title: 'Cashout Processing',
    subtitle: 'Transaction is taking time. You can check the status in past transactions.',
  },
  [Status.SUCCESS]: {
    titleColor: GREEN,
    title: 'Payment Initiated',
    subtitle: 'Amount will be deposited in your account.',
  },
  [Status.FAILURE]: {
    titleColor: RED,
    title: 'Cashout Failed',
    subtitle: 'Transaction failed',
  },
};

/**
 * The amount and the hours in the success text are fixed words; they don't follow the limits that
 * come with the cash-out data.
 */
export const AddBankAccountMetaData: Record<Status, ResultTexts> = {
  ...noResult,
  [Status.PENDING]: {
    titleColor: ORANGE,
    title: 'Verifying Account..',
    subtitle: 'We are verifying your account. It may take a while to get it verified.',
  },
  [Status.SUCCESS]: {
    titleColor: GREEN,
    title: 'Verification Successful',
    subtitle:
      'After adding a new bank account, a user can perform a cashout of maximum of INR 5000 (in full or parts), in the first 24 hours.',
  },
  [Status.FAILURE]: {
    titleColor: RED,
    title: 'Verification Failed ',
    subtitle: 'Your bank Verification failed.',
  },
};
