import type { CodePushData, UserData } from './types';

/** Who is using the module, with which script. */
export interface Identity {
  userData: UserData | null;
  codePushData: CodePushData | null;
  /** Leads the requests of a test launch to a sandbox. */
  sandboxHeader: string;
}

let read = (): Identity => ({ userData: null, codePushData: null, sandboxHeader: '' });

/** The user store hands itself in. It sends requests, and each of them asks here who sends it. */
export function connectIdentity(readIdentity: () => Identity) {
  read = readIdentity;
}

export const getIdentity = () => read();

export const getUserId = () => read().userData?.userId || 'unknown';

export const getSessionId = () => read().userData?.sessionId || '';

export const getUserLanguage = () => read().userData?.userLanguage || 'unknown';
