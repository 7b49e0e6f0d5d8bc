import { ErrorHandler } from '../errors/ErrorHandler';
import { callHost } from './callHost';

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

  /** The packages of the installed apps. Never fails: other ways to pay don't need them. */
  async getListOfPackages(): Promise<string[]> {
    try {
      return (await callHost<Promise<string[]>>('Intent', 'getListOfPackages')) ?? [];
    } catch (error) {
      ErrorHandler.reportStringError('Error while getting available packages', error);
      return [];
    }
  },
};
