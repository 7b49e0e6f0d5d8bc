import AsyncStorage from '@react-native-async-storage/async-storage';
import { config } from '../config';

export const PERSISTENT_STORAGE_KEYS = {
  BATCH_EVENTS: 'batch-events',
  RECHARGE_JOURNEY_DAILY_LIMIT: 'recharge-journey-daily-limit',
  RECHARGE_JOURNEY_LIFETIME_LIMIT: 'recharge-journey-lifetime-limit',
  CODEPUSH_CHECK_SYNC_KEY: 'codepush-sync-limit',
  THEMED_GIFT_ONBOARDING: 'themed-gift-onboarding',
} as const;

/** What is kept here is never worth a message to the user, nor a stop of what the caller does. */
async function quietly<Result>(action: string, task: () => Promise<Result>) {
  try {
    return await task();
  } catch (error) {
    if (config.isDebug) console.log(`ERROR in ${action} asyncstorage`, error);
  }
}

export async function setDataAsyncStorage(value: unknown, storageKey: string): Promise<void> {
  await quietly('saving to', () => AsyncStorage.setItem(`@${storageKey}`, JSON.stringify(value)));
}

/** Null when there is no entry, and undefined when nobody can tell. */
export function getDataAsyncStorage<Value>(storageKey: string): Promise<Value | null | undefined> {
  return quietly('reading from', async () => {
    const text = await AsyncStorage.getItem(`@${storageKey}`);
    if (text === null) return null;
    return isJsonString(text) ? JSON.parse(text) : text;
  });
}

export async function removeValueAsyncStorage(storageKey: string): Promise<void> {
  await quietly('removing from', () => AsyncStorage.removeItem(`@${storageKey}`));
}

/** Tells a JSON text, whole or damaged, from the plain words that other code may have stored. */
export function isJsonString(text: string): boolean {
  const outline = text
    .replace(/\\["\\/bfnrtu]/g, '@')
    .replace(/"[^"\\\r\n]*"|true|false|null|-?\d+(\.\d*)?([eE][+-]?\d+)?/g, ']')
    .replace(/(^|[:,])(\s*\[)+/g, '');
  return /^[\],:{}\s]*$/.test(outline);
}
