import AsyncStorage from '@react-native-async-storage/async-storage';
import {
  getGenericPassword,
  resetGenericPassword,
  setGenericPassword,
} from 'react-native-keychain';
import { parseSecretJson } from '../json';

export type Fields = Record<string, unknown>;

/** What the device keeps of a store. */
export interface StoredRecord {
  state: Fields;
  version: 0;
  /** The user whom part of the state belongs to. */
  owner?: string;
}

/**
 * Null when there is no record or none that can be read. The protected property, when the store has
 * one, comes whole from the platform's encrypted storage.
 */
export async function readRecord(
  name: string,
  protectedProperty?: string,
): Promise<StoredRecord | null> {
  try {
    const record = parseSecretJson<StoredRecord>(await AsyncStorage.getItem(name));
    // Encrypted storage can outlive the app's removal: alone, it is somebody's past.
    if (!record || !protectedProperty) return record;
    const { [protectedProperty]: _plain, ...state } = record.state;
    const secret = await readProtected(name);
    return { ...record, state: secret ? { ...state, [protectedProperty]: secret } : state };
  } catch {
    return null;
  }
}

/**
 * Gives the function that saves the current record. Changes made during a write go out together
 * after it, so that an older record never replaces a newer one.
 */
export function recordWriter(
  name: string,
  currentRecord: () => StoredRecord,
  protectedProperty?: string,
): () => Promise<void> {
  let isWriting = false;
  let isOutdated = false;
  let writtenSecret: unknown;

  async function write() {
    const { state, ...record } = currentRecord();
    const plain = { ...state };
    if (protectedProperty) {
      const secret = state[protectedProperty];
      delete plain[protectedProperty];
      if (secret !== writtenSecret) await writeProtected(name, secret);
      writtenSecret = secret;
    }
    await AsyncStorage.setItem(name, JSON.stringify({ state: plain, ...record }));
  }

  return async function save() {
    isOutdated = true;
    if (isWriting) return;
    isWriting = true;
    while (isOutdated) {
      isOutdated = false;
      // The state in memory stays right, and the next change tries again.
      await write().catch(() => {});
    }
    isWriting = false;
  };
}

async function readProtected(name: string): Promise<unknown> {
  try {
    const entry = await getGenericPassword({ service: name });
    return entry && parseSecretJson(entry.password);
  } catch {
    // Phones lose the key of their encrypted storage now and then.
    return null;
  }
}

async function writeProtected(name: string, value: unknown) {
  try {
    await setGenericPassword(name, JSON.stringify(value), { service: name });
  } catch {
    // Better nothing than the record before this one, which may be another user's.
    await resetGenericPassword({ service: name }).catch(() => {});
  }
}
