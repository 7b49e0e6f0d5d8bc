import AsyncStorage from '@react-native-async-storage/async-storage';
import { PERSISTENT_STORAGE_KEYS } from '../storage/deviceStorage';
import type { EventRecord } from './buildRecord';

/** Yields whether the server took the records. It never fails. */
export type Upload = (records: EventRecord[]) => Promise<boolean>;

export interface EventsCacheOptions {
  /** Most records in one upload. */
  maxCount?: number;
  /** From this length on, each new record starts an upload. */
  cliffCount?: number;
  /** Milliseconds between timed uploads; 0 for none. */
  timePolling?: number;
  storage: Pick<typeof AsyncStorage, 'getItem' | 'setItem'>;
  storageKey: string;
}

/**
 * The analytics records that wait for their upload, oldest first. They survive restarts, and leave
 * only when the server has taken them.
 */
export class EventsCache {
  private batchedEvents: EventRecord[] = [];
  /** Records that wait until it is known whether their group is wanted. */
  private groupedEvents = new Map<string, EventRecord[]>();
  private groupsEnabled = new Map<string, boolean>();

  private isProcessing = false;
  private loggerFunction?: Upload;

  private restored: Promise<void>;
  /** Two writes at once could end in either order, and bring back records that were sent. */
  private lastWrite: Promise<void>;
  /** A write that hasn't begun takes along whatever changes until then. */
  private isWriteWaiting = false;

  private options: Required<EventsCacheOptions>;

  constructor(options: EventsCacheOptions) {
    this.options = { maxCount: 20, cliffCount: 100, timePolling: 30_000, ...options };
    this.restored = this.initialSync();
    // A write before that would replace records that haven't been read yet.
    this.lastWrite = this.restored;
  }

  get() {
    return this.batchedEvents;
  }

  log(record: EventRecord) {
    this.logArrayEvent([record]);
  }

  logArrayEvent(records: EventRecord[]) {
    this.batchedEvents.push(...records);
    this.checkMaxSize();
    this.setEventInStorage();
  }

  /** A record of a wanted group starts no upload; it goes with the next one. */
  logGroupEvent(groupName: string, record: EventRecord) {
    if (this.groupsEnabled.get(groupName)) {
      this.batchedEvents.push(record);
      return;
    }
    const held = this.groupedEvents.get(groupName) ?? [];
    this.groupedEvents.set(groupName, [...held, record]);
  }

  /** Queues what the group held, or drops it. */
  setGroupEnabled(groupName: string, enabled: boolean) {
    const held = this.groupedEvents.get(groupName);
    this.groupsEnabled.set(groupName, enabled);
    this.groupedEvents.delete(groupName);
    if (enabled && held) this.logArrayEvent(held);
  }

  /** Uploads at once and then at intervals, until the caller's own stop function is called. */
  startLogger(upload: Upload) {
    this.loggerFunction = upload;
    this.logEvents();
    const { timePolling } = this.options;
    const interval = timePolling ? setInterval(() => this.logEvents(), timePolling) : undefined;
    return () => clearInterval(interval);
  }

  private checkMaxSize() {
    if (this.batchedEvents.length >= this.options.cliffCount) this.logEvents();
  }

  private async logEvents() {
    if (this.isProcessing) return;
    this.isProcessing = true;
    // Stored records come back in front. After that only an upload changes the front of the queue,
    // so the first records are still the ones that were sent.
    await this.restored;
    const sent = this.batchedEvents.slice(0, this.options.maxCount);
    if (sent.length && (await this.loggerFunction?.(sent))) this.flush(sent.length);
    this.isProcessing = false;
  }

  private flush(count: number) {
    this.batchedEvents.splice(0, count);
    this.setEventInStorage();
  }

  private async initialSync() {
    const { storage, storageKey } = this.options;
    try {
      const text = await storage.getItem(storageKey);
      const stored: unknown = text && JSON.parse(text);
      if (Array.isArray(stored)) this.batchedEvents = [...stored, ...this.batchedEvents];
    } catch (error) {
      console.log('storage get failed', error);
    }
  }

  private setEventInStorage() {
    if (this.isWriteWaiting) return;
    this.isWriteWaiting = true;
    const { storage, storageKey } = this.options;
    this.lastWrite = this.lastWrite
      .then(() => {
        this.isWriteWaiting = false;
        return storage.setItem(storageKey, JSON.stringify(this.batchedEvents));
      })
      // The records still wait in memory.
      .catch(() => {});
  }
}

export const eventsCache = new EventsCache({
  maxCount: 40,
  cliffCount: 20,
  timePolling: 30_000,
  storage: AsyncStorage,
  storageKey: PERSISTENT_STORAGE_KEYS.BATCH_EVENTS,
});
