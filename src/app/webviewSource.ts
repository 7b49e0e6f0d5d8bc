import { isAndroid } from './constants';
import { AuthModule } from './host/AuthModule';
import { useUserStore } from './user/userStore';

export interface WebviewRequest {
  /** Ends in "?" or "&": the time of the start follows. */
  url: string;
  method?: string;
  headers?: Record<string, string>;
}

/**
 * Address and headers of one of our own web pages that must know the user. The headers hold the
 * user's credentials, so they are for no other page.
 */
export async function getWebviewSrc({ url, method = 'GET', headers }: WebviewRequest) {
  const { userData: stored, codePushData } = useUserStore.getState();
  // The host may have renewed them since the start.
  const fresh = await AuthModule.getUserData();

  const identity = {
    'X-QUARLO-USERID': stored?.userId || '',
    'X-QUARLO-SECRET': fresh.secret || stored?.secret || '',
    'APP-VERSION': String(stored?.appVersion || ''),
    'CODE-PUSH-VERSION': codePushData?.label || '',
    'X-TENANT': stored?.userTenant || '',
    'DEVICE-ID': stored?.deviceId || '',
    'client-type': isAndroid ? 'android' : 'ios',
  };
  const access = stored?.accessToken && {
    'X-QUARLO-AUTH': fresh.accessToken || stored.accessToken,
    'IDENTITY-VERSION': 'V2',
  };
  return {
    uri: `${url}startTime=${Date.now()}`,
    method,
    headers: { ...identity, ...headers, ...access } as Record<string, string>,
  };
}
