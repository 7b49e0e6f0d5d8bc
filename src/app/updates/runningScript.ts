import { codepushLabel } from '../config';
import { ErrorHandler } from '../errors/ErrorHandler';
import type { CodePushData } from '../user/types';
import { trackUpdate } from './trackUpdate';
import { updateClient } from './updateClient';

const label = `v${codepushLabel}`;

/** Which script is running. When the client can't tell, it counts as the host app's own. */
export async function getCodePushData(): Promise<Required<CodePushData>> {
  const update = await updateClient?.getUpdateMetadata().catch((error) => {
    ErrorHandler.report(error);
    return null;
  });
  if (update?.isFirstRun) trackUpdate('SUCCESSFUL_FIRST_RUN', update.label);
  return { default: !update, label, remoteCPVersion: update?.label ?? label };
}
