import codePush, { type LocalPackage } from '@revopush/react-native-code-push';
import { config } from '../config';
import { isAndroid } from '../constants';

// The package is empty in a host that was built without its native half.
const client = codePush as typeof codePush | undefined;

/** The steps of an update that are worth an event, by the client's own names. */
const STEPS = [
  'CHECKING_FOR_UPDATE',
  'DOWNLOADING_PACKAGE',
  'INSTALLING_UPDATE',
  'UP_TO_DATE',
  'UPDATE_INSTALLED',
  'UNKNOWN_ERROR',
  'SYNC_IN_PROGRESS',
] as const;

/** The last one: an update is there, but it needs a newer host app. */
export type UpdateStep = (typeof STEPS)[number] | 'BINARY_MISMATCH';

/** Over-the-air updates of the script. */
export const updateClient = {
  /** Without this word the client takes a fresh update back at the next start. */
  confirmStart: async () => client?.notifyAppReady(),

  /** Null while the script runs that came with the host app. */
  runningPackage: async (): Promise<LocalPackage | null> =>
    (await client?.getUpdateMetadata()) ?? null,

  /** Looks for an update and loads it. The next start of the app runs it, never this one. */
  async sync(onStep: (step: UpdateStep) => void): Promise<void> {
    if (!client) return;
    const { InstallMode, SyncStatus } = client;
    const { androidCodePushDeploymentKey, iosCodePushDeploymentKey } = config.activeConfig;
    const options = {
      deploymentKey: isAndroid ? androidCodePushDeploymentKey : iosCodePushDeploymentKey,
      installMode: InstallMode.ON_NEXT_RESTART,
      mandatoryInstallMode: InstallMode.ON_NEXT_RESTART,
      rollbackRetryOptions: config.isDebug
        ? { delayInHours: 0, maxRetryAttempts: 999 }
        : { delayInHours: 4, maxRetryAttempts: 3 },
    };
    const onStatus = (status: number) => {
      const step = STEPS.find((name) => SyncStatus[name] === status);
      if (step) onStep(step);
    };
    try {
      await client.sync(options, onStatus, undefined, () => onStep('BINARY_MISMATCH'));
    } catch {
      // The client has called `onStatus` with its failure.
    }
  },
};
