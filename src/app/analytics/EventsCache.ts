import AsyncStorage from '@react-native-async-storage/async-storage';
import { isRecord } from '../json';
import { PERSISTENT_STORAGE_KEYS } from '../storage/deviceStorage';
import type { EventRecord } from './buildRecord';
import { attempt, reportLostEvent } from './lostEvents';

/**
 * Yields what became of the records. It never fails. "refused" means that the server won't take
 * them another time either, on account of what is in them.
 */
export type Upload = (records: EventRecord[]) => Promise<'taken' | 'failed' | 'refused'>;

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
 * What may enter the queue: a copy that surely can be written, whatever the sender does with the
 * event afterwards. One record that can't would hold up all the others.
 */
function admit(record: EventRecord | null): EventRecord[] {
  const copy = attempt(record?.eventId, () => {
    const written: unknown = JSON.parse(JSON.stringify(record));
    if (!isRecord(written)) throw new Error('Not a record');
    return written;
  });
  return copy ? [copy] : [];
}

/**
 * The analytics records that wait for their upload, oldest first. They survive restarts, and leave
 * only when the server has taken them, or will never take them.
 */
export class EventsCache {
  private batchedEvents: EventRecord[] = [];
  /** Records that wait until it is known whether their group is wanted. */
  private groupedEvents = new Map<string, EventRecord[]>();
  private groupsEnabled = new Map<string, boolean>();

  private isProcessing = false;
  /** How many records go into the next upload; fewer while one is sought that the server refuses. */
  private batchSize: number;
  private loggerFunction?: Upload;

  private restored: Promise<void>;
  /** Two writes at once could end in either order, and bring back records that were sent. */
  private lastWrite: Promise<void>;
  /** A write that hasn't begun takes along whatever changes until then. */
  private isWriteWaiting = false;

  private options: Required<EventsCacheOptions>;

  constructor(options: EventsCacheOptions) {
    this.options = { maxCount: 20, cliffCount: 100, timePolling: 30_000, ...options };
    this.batchSize = this.options.maxCount;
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
    this.batchedEvents.push(...records.flatMap(admit));
    this.checkMaxSize();
    this.setEventInStorage();
  }

  /** A record of a wanted group starts no upload; it goes with the next one. */
  logGroupEvent(groupName: string, record: EventRecord) {
    if (this.groupsEnabled.get(groupName)) {
      this.batchedEvents.push(...admit(record));
      return;
    }
    const held = this.groupedEvents.get(groupName) ?? [];
    this.groupedEvents.set(groupName, [...held, ...admit(record)]);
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
    const sent = this.batchedEvents.slice(0, this.batchSize);
    const outcome = sent.length && (await this.loggerFunction?.(sent));
    if (outcome === 'taken') this.flush(sent.length);
    if (outcome === 'refused') this.narrowDown(sent);
    this.isProcessing = false;
  }

  private flush(count: number) {
    this.batchSize = Math.min(2 * this.batchSize, this.options.maxCount);
    this.batchedEvents.splice(0, count);
    this.setEventInStorage();
  }

  /** Smaller and smaller uploads find the one record that the server can't take. */
  private narrowDown(refused: EventRecord[]) {
    if (refused.length > 1) {
      this.batchSize = Math.ceil(refused.length / 2);
      return;
    }
    reportLostEvent(refused[0]?.eventId, 'The server refuses it');
    this.flush(1);
  }

  private async initialSync() {
    const { storage, storageKey } = this.options;
    try {
      const text = await storage.getItem(storageKey);
      const stored: unknown = text && JSON.parse(text);
      if (Array.isArray(stored)) {
        this.batchedEvents = [...stored.flatMap(admit), ...this.batchedEvents];
      }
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
