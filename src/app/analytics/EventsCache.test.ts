/*
 * Exercises the queue with a hand-driven disk and server, so that a test decides when the stored
 * text arrives, when a write ends and how an upload is answered. queueOver builds a fresh queue
 * whose read stays open until restore is called, and server holds an upload open until reply.
 * Between steps settle lets promise callbacks run, while the 30-second interval moves only with
 * the fake clock. Checks compare record numbers: received for what was sent, kept for what is on
 * the disk.
 */
import { ErrorHandler } from '../errors/ErrorHandler';
import type { EventRecord } from './buildRecord';
import { EventsCache, type Upload } from './EventsCache';

type Outcome = Awaited<ReturnType<Upload>>;

const records = (from: number, to: number): EventRecord[] =>
  Array.from({ length: to - from + 1 }, (_, index) => ({ i: from + index }));
const ids = (list: EventRecord[]) => list.map(({ i }) => i);

// settle relies on the real setImmediate; a fake one wouldn't fire by itself, and awaiting settle
// would hang.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate'] }));
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/** Lets everything run that waits for a promise already kept. */
const settle = () => new Promise((resolve) => setImmediate(resolve));

/** A queue over one stored text, whose read ends when the test says so. */
function queueOver(stored: string | null) {
  const disk = { text: stored, writes: 0, firstWrite: Promise.resolve() };
  let endRead: (text: string | null) => void = () => {};
  const storage = {
    getItem: () =>
      new Promise<string | null>((resolve) => {
        // The constructor of EventsCache calls getItem before it returns, so endRead is already
        // the real resolver when restore runs.
        endRead = resolve;
      }),
    setItem: async (_key: string, text: string) => {
      disk.writes += 1;
      if (disk.writes === 1) await disk.firstWrite;
      disk.text = text;
    },
  };
  const options = {
    maxCount: 40,
    cliffCount: 20,
    timePolling: 30_000,
    storage,
    storageKey: 'events',
  };
  const queue = new EventsCache(options);
  const restore = async () => {
    endRead(stored);
    await settle();
  };
  return { queue, disk, restore, kept: () => ids(JSON.parse(disk.text ?? '[]')) };
}

/** A server whose answer the test gives. */
function server() {
  const received: unknown[][] = [];
  let answer: (outcome: Outcome) => void = () => {};
  const upload: Upload = (list) => {
    received.push(ids(list));
    return new Promise((resolve) => {
      answer = resolve;
    });
  };
  const reply = async (outcome: Outcome) => {
    answer(outcome);
    await settle();
  };
  return { received, upload, reply };
}

test('touches neither the server nor the disk before the stored records are back', async () => {
  const { queue, disk, restore, kept } = queueOver(JSON.stringify(records(1, 3)));
  const { received, upload, reply } = server();
  queue.startLogger(upload);
  queue.log({ i: 4 });
  await settle();
  expect(received).toEqual([]);
  expect(disk.writes).toBe(0);

  await restore();
  expect(received).toEqual([[1, 2, 3, 4]]);
  expect(kept()).toEqual([1, 2, 3, 4]);

  // Joins the queue while the upload of four records is still open. The flush removes just those
  // four from the front, so 5 stays.
  queue.log({ i: 5 });
  await reply('taken');
  expect(kept()).toEqual([5]);
});

test.each([
  ['taken', 41],
  ['failed', 1],
] as const)('an upload of 60 records that is %s', async (outcome, firstLeft) => {
  const { queue, restore, kept } = queueOver(JSON.stringify(records(1, 60)));
  const { received, upload, reply } = server();
  await restore();
  queue.startLogger(upload);
  await settle();
  // The queue is past the limit of 20, yet this record starts no second upload while the first is
  // open. If that one is taken, 61 - 40 leaves 21 records, from 41 on; if it failed, all 61
  // remain.
  queue.log({ i: 61 });
  await reply(outcome);
  expect(received).toEqual([ids(records(1, 40))]);
  expect(kept()).toEqual(ids(records(firstLeft, 61)));

  // Still twenty or more: the next record tries again.
  queue.log({ i: 62 });
  await settle();
  expect(received[1]?.[0]).toBe(firstLeft);
});

test('a slow write does not bring back what was sent meanwhile', async () => {
  const { queue, disk, restore, kept } = queueOver(null);
  let endWrite = () => {};
  // Holds the write of record 1 open while its upload succeeds. The write of the emptied queue has
  // to wait behind it; side by side, the old text could land last.
  disk.firstWrite = new Promise((resolve) => {
    endWrite = resolve;
  });
  await restore();
  queue.log({ i: 1 });
  queue.startLogger(async () => 'taken');
  await settle();
  endWrite();
  await settle();
  expect(disk.writes).toBe(2);
  expect(kept()).toEqual([]);
});

test('the twentieth record starts an upload', async () => {
  const { queue, restore } = queueOver(null);
  const { received, upload } = server();
  await restore();
  queue.startLogger(upload);
  // Lets the first pass of startLogger end on an empty queue. If it were still waiting, it would
  // pick up the nineteen records itself.
  await settle();
  queue.logArrayEvent(records(1, 19));
  await settle();
  expect(received).toEqual([]);
  queue.log({ i: 20 });
  await settle();
  expect(received).toHaveLength(1);
});

test('one of two open screens closes, and events still go out for the other', async () => {
  const { queue, restore } = queueOver(null);
  const { received, upload } = server();
  await restore();
  const stops = [queue.startLogger(upload), queue.startLogger(upload)];
  await settle();
  queue.log({ i: 1 });
  stops[1]?.();
  jest.advanceTimersByTime(30_000);
  await settle();
  expect(received).toEqual([[1]]);
});

test('records that come together are written once', async () => {
  const { queue, disk, restore, kept } = queueOver(null);
  await restore();
  for (const record of records(1, 10)) queue.log(record);
  await settle();
  expect(disk.writes).toBe(1);
  expect(kept()).toHaveLength(10);
});

test.each(['not json', '{"i":1}', '[]'])('starts empty from the stored text %s', async (text) => {
  jest.spyOn(console, 'log').mockImplementation();
  const { queue, restore, kept } = queueOver(text);
  queue.log({ i: 1 });
  await restore();
  expect(kept()).toEqual([1]);
});

test('stored values that are no records are dropped', async () => {
  const report = jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation();
  const { queue, restore, kept } = queueOver('[null,{"i":1},7,[]]');
  await restore();
  queue.log({ i: 2 });
  await settle();
  expect(kept()).toEqual([1, 2]);
  expect(report).toHaveBeenCalledTimes(3);
});

test('a record that the server never takes lets the others pass', async () => {
  const report = jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation();
  const { queue, restore, kept } = queueOver(JSON.stringify(records(1, 60)));
  await restore();
  const taken: unknown[] = [];
  queue.startLogger(async (list) => {
    if (ids(list).includes(30)) return 'refused';
    taken.push(...ids(list));
    return 'taken';
  });
  // Each round allows one upload. 1 to 40 is refused, so the size halves and 1 to 20 passes;
  // success doubles the size again, up to 40. The search then closes in on 30, which is refused
  // alone in the 15th upload, reported and dropped. Sizes 2, 4, 8 and 16 carry off 31 to 60, so 19
  // uploads are enough, within the 20 rounds.
  for (let tries = 0; tries < 20; tries += 1) {
    await settle();
    jest.advanceTimersByTime(30_000);
  }
  await settle();
  expect(taken).toEqual(ids(records(1, 60)).filter((id) => id !== 30));
  expect(kept()).toEqual([]);
  expect(report).toHaveBeenCalledTimes(1);
});

test('holds the records of a group until it is wanted, and drops those of an unwanted one', () => {
  const { queue } = queueOver(null);
  const log = (i: number) => queue.logGroupEvent('metrics', { i });
  log(1);
  queue.setGroupEnabled('metrics', false);
  log(2);
  log(3);
  expect(queue.get()).toEqual([]);

  // Record 1 went when the group was switched off. The second call finds nothing held, since the
  // first removed the group's list, so 2 and 3 aren't queued twice.
  queue.setGroupEnabled('metrics', true);
  queue.setGroupEnabled('metrics', true);
  log(4);
  expect(ids(queue.get())).toEqual([2, 3, 4]);
});
