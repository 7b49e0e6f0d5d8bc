import { codepushLabel, config } from '../config';
import { ErrorHandler } from '../errors/ErrorHandler';
import { PERSISTENT_STORAGE_KEYS } from '../storage/deviceStorage';
import { ExpireStorage } from '../storage/ExpireStorage';
import { loadUpdate } from './loadUpdate';
import { trackUpdate } from './trackUpdate';

const CHECK_RATE_LIMIT_MINUTES = 180;
const { CODEPUSH_CHECK_SYNC_KEY } = PERSISTENT_STORAGE_KEYS;

/** An update may be what mends a phone whose disk never answers, so nobody waits for it long. */
const PATIENCE = 5000;

function readLastCheck() {
  return new Promise<{ cpLabel: string } | null>((resolve) => {
    const timer = setTimeout(() => resolve(null), PATIENCE);
    ExpireStorage.getItem<{ cpLabel: string }>(CODEPUSH_CHECK_SYNC_KEY).then((last) => {
      clearTimeout(timer);
      resolve(last);
    });
  });
}

/** Every root view asks when it opens; the same script asks the server once in three hours. */
export async function checkForUpdate(): Promise<void> {
  try {
    const last = await readLastCheck();
    if (last?.cpLabel === codepushLabel) return;

    loadUpdate((step) => {
      if (!config.isDebug) trackUpdate(step);
    });
    const check = { cpLabel: codepushLabel };
    await ExpireStorage.setItem(CODEPUSH_CHECK_SYNC_KEY, check, CHECK_RATE_LIMIT_MINUTES);
  } catch (error) {
    ErrorHandler.reportStringError('Error in manual codepush sync rate limit check', error);
  }
}
