import type { LocalPackage, RemotePackage } from '@revopush/react-native-code-push';
import { config } from '../config';
import { isAndroid } from '../constants';
import { callHost } from '../host/callHost';
import { confirmStart, startConfirmed } from './confirmStart';
import { updateClient } from './updateClient';

export type UpdateStep =
  | 'CHECKING_FOR_UPDATE'
  | 'DOWNLOADING_PACKAGE'
  | 'INSTALLING_UPDATE'
  | 'UP_TO_DATE'
  | 'UPDATE_INSTALLED'
  | 'UNKNOWN_ERROR'
  | 'SYNC_IN_PROGRESS'
  /** An update is there, but it needs a newer host app. */
  | 'BINARY_MISMATCH';

type OnStep = (step: UpdateStep) => void;

const HOUR = 3_600_000;

/** On Android a check never gives up on a silent server, so after an hour the next one may begin. */
let turn = { endsAt: 0 };

/**
 * Looks for an update and loads it. The next start of the app runs it, never this one.
 *
 * The client's own `sync` takes the same steps, but it would run scripts that nobody has signed: the
 * phone checks signatures in folders only, and `sync` takes a bare script file, too.
 */
export async function loadUpdate(onStep: OnStep): Promise<void> {
  if (!updateClient) return;
  if (Date.now() < turn.endsAt) return onStep('SYNC_IN_PROGRESS');
  const ownTurn = { endsAt: Date.now() + HOUR };
  turn = ownTurn;
  try {
    await takeSteps(updateClient, onStep, ownTurn);
  } catch {
    onStep('UNKNOWN_ERROR');
  } finally {
    ownTurn.endsAt = 0;
  }
}

async function takeSteps(
  client: NonNullable<typeof updateClient>,
  onStep: OnStep,
  ownTurn: typeof turn,
) {
  const running = await client.getUpdateMetadata();
  // An update that runs for the first time has to draw before the next one may come: that one would
  // take the place of the script to go back to.
  await (running?.isFirstRun ? startConfirmed : confirmStart());

  onStep('CHECKING_FOR_UPDATE');
  const { androidCodePushDeploymentKey, iosCodePushDeploymentKey } = config.activeConfig;
  const key = isAndroid ? androidCodePushDeploymentKey : iosCodePushDeploymentKey;
  const update = await client.checkForUpdate(key, () => onStep('BINARY_MISMATCH'));
  if (Date.now() >= ownTurn.endsAt) throw new Error('The server answered too late');
  // A download may hang as well, but nothing can stop it, and all of them write to the same file.
  ownTurn.endsAt = Number.POSITIVE_INFINITY;

  if (!update || (update.failedInstall && !(await mayTryAgain(update.packageHash)))) {
    const newest = await client.getUpdateMetadata(client.UpdateState.LATEST);
    return onStep(newest?.isPending ? 'UPDATE_INSTALLED' : 'UP_TO_DATE');
  }

  // The hash names the folder in which the phone lays the files before it checks them.
  if (!/^[0-9a-f]{64}$/.test(update.packageHash)) throw new Error('The update has no valid hash');
  onStep('DOWNLOADING_PACKAGE');
  // Nothing is laid over the running script: it is the one to go back to.
  const script = update.packageHash === running?.packageHash ? running : await download(update);
  if (!isSigned(script)) throw new Error('The update is not signed');
  onStep('INSTALLING_UPDATE');
  await script.install(client.InstallMode.ON_NEXT_RESTART);
  onStep('UPDATE_INSTALLED');
}

/**
 * One bad answer of the server, and the phone may count the update as failed, as if it had crashed.
 * Noted like one that was taken back, it may come again.
 */
async function download(update: RemotePackage): Promise<LocalPackage> {
  try {
    return await update.download();
  } catch (error) {
    const hash = update.packageHash;
    const hasFailed = await callHost<Promise<boolean>>('CodePush', 'isFailedUpdate', hash);
    if (hasFailed) await callHost<Promise<void>>('CodePush', 'setLatestRollbackInfo', hash);
    throw error;
  }
}

/**
 * Only of a folder, and only once its signature is checked, does the phone note where the script lies.
 * It may lie outside "CodePush", in places like "__MACOSX" that no signature covers.
 */
function isSigned({ bundlePath = '' }: LocalPackage & { bundlePath?: string }): boolean {
  return /^\/?CodePush\/[^/]+$/.test(bundlePath);
}

/** An update that failed may have met a bad moment: it gets a few more, hours apart. */
async function mayTryAgain(packageHash: string): Promise<boolean> {
  const [hours, tries] = config.isDebug ? [0, 999] : [4, 3];
  const last = await callHost<Promise<{ packageHash: string; time: number; count: number } | null>>(
    'CodePush',
    'getLatestRollbackInfo',
  );
  if (last?.packageHash !== packageHash) return false;
  return last.count <= tries && Date.now() - last.time >= hours * HOUR;
}
