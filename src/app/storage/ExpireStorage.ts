/*
 * Wraps each value in a record with its date of expiry and stores that as JSON. Nothing clears old
 * records by itself: getItem checks the date and removes what has expired. A failed read is
 * reported and looks like a missing value.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { ErrorHandler } from '../errors/ErrorHandler';
import { safeJsonParse } from '../json';

const MINUTE = 60_000;
const SEVEN_DAYS_IN_MINUTES = 10_080;

interface ExpiringRecord<Value> {
  value?: Value;
  /** A date as text. Without one the record stays. */
  expireAt?: string;
}

/** Values that the device keeps for a while. */
export const ExpireStorage = {
  async getItem<Value>(key: string): Promise<Value | null> {
    try {
      const record = safeJsonParse<ExpiringRecord<Value>>(await AsyncStorage.getItem(key));
      // Strictly less, so a record still counts at the very millisecond of its date. A date that
      // can't be parsed gives NaN, the comparison fails, and the record stays.
      if (record?.expireAt && Date.parse(record.expireAt) < Date.now()) {
        // The answer doesn't wait for the removal. If that fails, the next read finds the record
        // expired again.
        ExpireStorage.removeItem(key).catch(() => {});
        return null;
      }
      // A stored 0, false or empty text comes back as it is, not as null.
      return record?.value ?? null;
    } catch (error) {
      ErrorHandler.reportStringError(`[ExpireStorage]: Error in getItem for key: ${key}`, error);
      return null;
    }
  },

  async setItem(key: string, value: unknown, expireInMinutes = SEVEN_DAYS_IN_MINUTES) {
    const expireAt = new Date(Date.now() + expireInMinutes * MINUTE);
    let text: string;
    try {
      text = JSON.stringify({ value, expireAt });
    } catch (error) {
      ErrorHandler.reportStringError(`[ExpireStorage]: Error in setItem for key: ${key}`, error);
      return;
    }
    // Stands outside the try, so a failed write rejects to the caller.
    await AsyncStorage.setItem(key, text);
  },

  removeItem: (key: string) => AsyncStorage.removeItem(key),
};
