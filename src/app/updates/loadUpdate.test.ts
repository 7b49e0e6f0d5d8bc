/*
 * Gives `loadUpdate` a client whose server, downloads and running script are made up by the tests,
 * and compares the steps it tells. `offer` sets what the server has and what its download yields,
 * `heldBack` keeps an answer waiting until the test releases it, and a spy on `Date.now` lets
 * hours pass. The turn lives in the module: a check that a test leaves open would make the next
 * one hear only SYNC_IN_PROGRESS.
 */
import codePush, { type LocalPackage, type RemotePackage } from '@revopush/react-native-code-push';
import { host } from '../../../simulator/host/host';
import { config } from '../config';
import { loadUpdate, type UpdateStep } from './loadUpdate';

/**
 * Two hex digits, 32 times, make the 64 that `takeSteps` demands of a hash.
 */
const hash = 'a1'.repeat(32);
const runningHash = 'b2'.repeat(32);
const signedPath = 'CodePush/main.jsbundle';

const install = jest.fn(async () => {});
const download = jest.fn();
const metadata = jest.spyOn(codePush, 'getUpdateMetadata');
const check = jest.spyOn(codePush, 'checkForUpdate');

const script = (packageHash: string, bundlePath?: string) =>
  ({ packageHash, bundlePath, install }) as unknown as LocalPackage;

function offer(packageHash: string, bundlePath?: string, failedInstall = false) {
  download.mockResolvedValue(script(packageHash, bundlePath));
  check.mockResolvedValue({ packageHash, failedInstall, download } as unknown as RemotePackage);
}

function heldBack<Answer>() {
  let resolve: (answer: Answer) => void = () => {};
  const promise = new Promise<Answer>((keep) => {
    resolve = keep;
  });
  return { promise, resolve };
}

async function stepsOfUpdate() {
  const steps: UpdateStep[] = [];
  await loadUpdate((step) => steps.push(step));
  return steps;
}

beforeEach(() => {
  // Clears the calls but keeps the implementations, so the answers of an earlier test have to be
  // replaced below.
  jest.clearAllMocks();
  metadata.mockResolvedValue(null);
  check.mockResolvedValue(null);
});

test.each([
  ['an iPhone finds in a signed folder', signedPath],
  ['Android finds in a signed folder', '/CodePush/index.android.bundle'],
])('a script that %s runs from the next start on', async (_, path) => {
  offer(hash, path);
  expect(await stepsOfUpdate()).toEqual([
    'CHECKING_FOR_UPDATE',
    'DOWNLOADING_PACKAGE',
    'INSTALLING_UPDATE',
    'UPDATE_INSTALLED',
  ]);
  expect(install).toHaveBeenCalledWith(codePush.InstallMode.ON_NEXT_RESTART);
});

test.each([
  ['a bare script file', undefined],
  ['a script beside the signed ones', '__MACOSX/main.jsbundle'],
  ['a script in a folder that no signature covers', '/CodePush/.DS_Store/index.android.bundle'],
])('%s is never installed', async (_, path) => {
  offer(hash, path);
  // Where a script lies is known only after its download, so the refusal comes one step later than
  // that of a bad hash. The third path fails for its extra folder: only one name may follow
  // "CodePush/".
  expect(await stepsOfUpdate()).toEqual([
    'CHECKING_FOR_UPDATE',
    'DOWNLOADING_PACKAGE',
    'UNKNOWN_ERROR',
  ]);
  expect(install).not.toHaveBeenCalled();
});

// The pattern covers the whole name: without the `m` flag `$` does not match before a final line
// break, so even that one fails.
test.each([`../${hash}`, `${hash}/..`, `${hash}\n`, ''])(
  'nothing is laid into the folder %j',
  async (name) => {
    offer(name, signedPath);
    expect(await stepsOfUpdate()).toEqual(['CHECKING_FOR_UPDATE', 'UNKNOWN_ERROR']);
    expect(download).not.toHaveBeenCalled();
  },
);

test('a server that takes an update back brings the running script back, without a download over it', async () => {
  metadata.mockResolvedValue(script(runningHash, signedPath));
  // Has no path, so a download would give an unsigned script; only the running package can pass.
  offer(runningHash);
  expect((await stepsOfUpdate()).at(-1)).toBe('UPDATE_INSTALLED');
  expect(download).not.toHaveBeenCalled();
  expect(install).toHaveBeenCalledTimes(1);
});

test('without a newer update it tells whether one waits for the next start', async () => {
  expect(await stepsOfUpdate()).toEqual(['CHECKING_FOR_UPDATE', 'UP_TO_DATE']);
  // `takeSteps` asks twice, first without a state for the running script, then for the latest one.
  // Only the second answer matters here.
  metadata.mockImplementation(async (state) =>
    state === codePush.UpdateState.LATEST ? ({ isPending: true } as LocalPackage) : null,
  );
  expect(await stepsOfUpdate()).toEqual(['CHECKING_FOR_UPDATE', 'UPDATE_INSTALLED']);
});

test('one at a time, and a failure ends its turn', async () => {
  check.mockRejectedValueOnce(new Error('offline'));
  // The first call takes the turn before its first `await`, so the second, begun in the same tick,
  // finds it taken.
  const [first, second] = await Promise.all([stepsOfUpdate(), stepsOfUpdate()]);
  expect(first).toEqual(['CHECKING_FOR_UPDATE', 'UNKNOWN_ERROR']);
  expect(second).toEqual(['SYNC_IN_PROGRESS']);
  expect(await stepsOfUpdate()).toEqual(['CHECKING_FOR_UPDATE', 'UP_TO_DATE']);
});

test('a server that never answers blocks the next check for an hour', async () => {
  const now = jest.spyOn(Date, 'now');
  check.mockReturnValueOnce(new Promise(() => {}));
  loadUpdate(() => {});
  expect(await stepsOfUpdate()).toEqual(['SYNC_IN_PROGRESS']);
  // The sum is made with the real clock before the mock holds. One full hour is enough, since a
  // check is refused only while the time is below `endsAt`.
  now.mockReturnValue(Date.now() + 3_600_000);
  expect(await stepsOfUpdate()).toEqual(['CHECKING_FOR_UPDATE', 'UP_TO_DATE']);
  now.mockRestore();
});

test('an answer after that hour is dropped, and the next check keeps its turn', async () => {
  const now = jest.spyOn(Date, 'now');
  offer(hash, signedPath);
  const update = await codePush.checkForUpdate();
  const [late, next] = [heldBack<RemotePackage | null>(), heldBack<RemotePackage | null>()];
  check.mockReturnValueOnce(late.promise).mockReturnValueOnce(next.promise);

  const first = stepsOfUpdate();
  now.mockReturnValue(Date.now() + 3_600_000);
  const second = stepsOfUpdate();
  late.resolve(update);
  expect(await first).toEqual(['CHECKING_FOR_UPDATE', 'UNKNOWN_ERROR']);
  expect(download).not.toHaveBeenCalled();
  // The late check has set `endsAt` to 0 on its own turn only; the one in force is that of the
  // second check.
  expect(await stepsOfUpdate()).toEqual(['SYNC_IN_PROGRESS']);

  next.resolve(update);
  expect((await second).at(-1)).toBe('UPDATE_INSTALLED');
  now.mockRestore();
});

test('a download blocks the next one until it ends, however long that takes', async () => {
  const now = jest.spyOn(Date, 'now');
  offer(hash, signedPath);
  const slow = heldBack<LocalPackage>();
  download.mockReturnValueOnce(slow.promise);

  const first = stepsOfUpdate();
  // Lets the first check get as far as the download, which has no time limit. With the clock moved
  // earlier, its answer would count as late.
  await new Promise(setImmediate);
  now.mockReturnValue(Date.now() + 99 * 3_600_000);
  expect(await stepsOfUpdate()).toEqual(['SYNC_IN_PROGRESS']);

  slow.resolve(script(hash, signedPath));
  expect((await first).at(-1)).toBe('UPDATE_INSTALLED');
  expect((await stepsOfUpdate()).at(-1)).toBe('UPDATE_INSTALLED');
  now.mockRestore();
});

test.each<[string, { hours: number; count: number; isDebug?: boolean; of?: string }, boolean]>([
  ['comes again after four hours', { hours: 4, count: 3 }, true],
  ['waits until then', { hours: 3.9, count: 1 }, false],
  ['comes no fourth time', { hours: 99, count: 4 }, false],
  ['comes at once in a debug launch', { hours: 0, count: 99, isDebug: true }, true],
  ['stays away without a record of its own', { hours: 99, count: 1, of: runningHash }, false],
])('an update that was taken back %s', async (_, { hours, count, isDebug, of = hash }, comes) => {
  config.setIsDebug(isDebug);
  // The clock does not stop before the comparison, so 4 hours are at least 4 by then, while 3.9
  // stay below.
  const time = Date.now() - hours * 3_600_000;
  const getLatestRollbackInfo = async () => ({ packageHash: of, time, count });
  Object.assign(host.modules, { CodePush: { getLatestRollbackInfo } });
  offer(hash, signedPath, true);
  expect((await stepsOfUpdate()).at(-1)).toBe(comes ? 'UPDATE_INSTALLED' : 'UP_TO_DATE');
});

test.each([
  ['three more times, four hours apart, once the phone counts it as failed', true, [0, 4, 8, 12]],
  ['at every check while the phone does not', false, [0, 2, 4, 6, 8, 10, 12, 14, 16, 18]],
])('an update whose download fails is tried %s', async (_, countsAsFailed, expected) => {
  config.setIsDebug(false);
  const now = jest.spyOn(Date, 'now');
  let failedInstall = false;
  let record: { packageHash: string; time: number; count: number } | null = null;
  Object.assign(host.modules, {
    CodePush: {
      isFailedUpdate: async () => failedInstall,
      getLatestRollbackInfo: async () => record,
      setLatestRollbackInfo: async (packageHash: string) => {
        record = { packageHash, time: Date.now(), count: (record?.count ?? 0) + 1 };
      },
    },
  });
  // Builds the offer anew for each check, as `failedInstall` changes between them.
  check.mockImplementation(
    async () => ({ packageHash: hash, failedInstall, download }) as unknown as RemotePackage,
  );
  download.mockImplementation(async () => {
    failedInstall = countsAsFailed;
    throw new Error('Received 503 response');
  });

  const tries: number[] = [];
  for (let hour = 0; hour < 20; hour += 2) {
    now.mockReturnValue(hour * 3_600_000 + 1);
    if ((await stepsOfUpdate()).at(-1) === 'UNKNOWN_ERROR') tries.push(hour);
  }
  // When the phone counts, the failure at hour 0 is noted as 1, and hour 2 is too early. Hours 4,
  // 8 and 12 find counts of 1, 2 and 3, which are allowed; hour 16 finds 4. When it does not,
  // `mayTryAgain` is never asked.
  expect(tries).toEqual(expected);
  now.mockRestore();
});
