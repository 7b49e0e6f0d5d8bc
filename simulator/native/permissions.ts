/*
 * Plays Android's permission requests and the app's settings page as questions put to the
 * simulated host. Requests, checks and the settings page share `host.permissions`, where each
 * decision is kept under the permission's full name. A stored grant or "never ask again" answers a
 * later request without a question.
 */
import { host } from '../host/host';
import type { PermissionStatus } from '../host/SimulatedHost';

interface Rationale {
  title: string;
  message: string;
  buttonPositive: string;
}

const PREFIX = 'android.permission.';

/** What the system says of those that an app like ours asks for. */
const PURPOSES: Record<string, string | undefined> = {
  CAMERA: 'take pictures and record video',
  POST_NOTIFICATIONS: 'send you notifications',
  READ_MEDIA_IMAGES: 'access photos on this device',
  RECORD_AUDIO: 'record audio',
};

function purposeOf(permission: string) {
  // A permission without a wording of its own is made readable: `android.permission.READ_CONTACTS`
  // becomes "read contacts".
  const name = permission.replace(PREFIX, '');
  return PURPOSES[name] ?? name.toLowerCase().replaceAll('_', ' ');
}

async function request(permission: string, rationale?: Rationale): Promise<PermissionStatus> {
  // Other platforms get a refusal with no question, no record and nothing stored.
  if (host.platform !== 'android') return 'denied';
  host.record({ name: 'PermissionsAndroid.request', args: [permission] });
  const decided = host.permissions[permission];
  // Only after a plain "no" does the system ask again.
  if (decided && decided !== 'denied') return decided;
  // The rationale is shown only after an earlier denial, and must be answered before the system's
  // own question comes up.
  if (decided && rationale) {
    const answers = [{ text: rationale.buttonPositive, value: null }];
    await host.ask({ kind: 'alert', title: rationale.title, text: rationale.message, answers });
  }
  const status = await host.ask<PermissionStatus>({
    kind: 'permission',
    title: `Allow Zubi to ${purposeOf(permission)}?`,
    answers: [
      { text: 'Allow', value: 'granted' },
      { text: 'Don’t allow', value: 'denied' },
      { text: 'Don’t ask again', value: 'never_ask_again' },
    ],
    beside: 'denied',
  });
  host.permissions[permission] = status;
  return status;
}

export const PermissionsAndroid = {
  PERMISSIONS: new Proxy({}, { get: (_, name) => PREFIX + String(name) }),
  RESULTS: { GRANTED: 'granted', DENIED: 'denied', NEVER_ASK_AGAIN: 'never_ask_again' },
  request,
  check: async (permission: string) => host.permissions[permission] === 'granted',
  async requestMultiple(permissions: string[]) {
    const results: Record<string, PermissionStatus> = {};
    // One request at a time, so each question is answered before the next appears, and a repeated
    // permission meets the decision just stored.
    for (const permission of permissions) results[permission] = await request(permission);
    return results;
  },
};

/** The app's page in the phone's settings, the one way back from "Don't ask again". */
export async function openSettings() {
  // Permissions that were never requested have no entry and so aren't offered here.
  const refused = Object.keys(host.permissions).filter(
    (name) => host.permissions[name] !== 'granted',
  );
  const allow = refused.map((value) => ({ text: `Allow to ${purposeOf(value)}`, value }));
  const answers = [...allow, { text: 'Back to the app', value: '' }];
  // The answer isn't awaited, so `openSettings` resolves while the page is still open.
  host.ask({ kind: 'app', title: 'Settings of Zubi', answers, beside: '' }).then((permission) => {
    if (permission) host.permissions[permission] = 'granted';
  });
}
