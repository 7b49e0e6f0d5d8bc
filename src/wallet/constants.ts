import { Status } from '../ui/status/Status';

/** What a field of the cash-out and identity forms may hold. */
export const cashoutFormRegex = {
  USER_NAME_REGEX: /^[A-Za-z\s]{1,}[.]{0,1}[A-Za-z\s]{0,}$/,
  ACCOUNT_NUMBER: /^\d{9,18}$/,
  PAN_NUMBER: /([A-Z]){5}([0-9]){4}([A-Z]){1}$/,
  IFSC_CODE: /[A-Z]{4}0[A-Z0-9]{6}$/,
  EMAIL_REGEX: emailPattern(),
};

/** Runs of letters with dots between, then a domain name or an IPv4 address in brackets. */
function emailPattern() {
  const run = "[\\w!#$%&'*+\\-/=?^`{|}~]+";
  const label = '[A-Za-z0-9](?:[A-Za-z0-9-]{0,61}[A-Za-z0-9])?';
  const byte = '(?:25[0-5]|2[0-4]\\d|[01]?\\d{1,2})';
  const host = `(?:(?:${label}\\.)+${label}|\\[${byte}(?:\\.${byte}){3}\\])`;
  return new RegExp(`^${run}(?:\\.${run})*@${host}$`);
}

export const GENERIC_ERROR = 'There is a problem with the service. Please try after sometime.';

/** The calling code. */
export const IndianCountryCode = 91;

interface ResultTexts {
  titleColor: string;
  title: string;
  subtitle: string;
}

const ORANGE = '#F48C06';
const GREEN = '#28C88E';
const RED = '#FC3361';

const nothing: ResultTexts = { titleColor: '', title: '', subtitle: '' };
const noResult = { [Status.CLOSED]: nothing, [Status.TRY_LATER]: nothing };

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

/** When a selfie is not that of the person on the PAN card. */
export const GuardianKycStatus: ResultTexts = {
  titleColor: RED,
  title: 'Verification Failed ',
  subtitle: 'Image/ video doesn’t match with the provided document(PAN)',
};
