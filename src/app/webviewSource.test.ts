/*
 * Checks which credentials a web page request carries. Those the host names at that moment win
 * over the stored ones, and the stored ones step in when the host fails or sends empty texts.
 */
import { host } from '../../simulator/host/host';
import { startHost } from '../../simulator/host/startHost';
import { ErrorHandler } from './errors/ErrorHandler';
import type { UserData } from './user/types';
import { useUserStore } from './user/userStore';
import { getWebviewSrc } from './webviewSource';

const url = 'https://pay.example.com/checkout?';
const stored = { userId: '1001', secret: 'old secret', accessToken: 'old access' } as UserData;
const access = ({ headers }: Awaited<ReturnType<typeof getWebviewSrc>>) => [
  headers['X-QUARLO-SECRET'],
  headers['X-QUARLO-AUTH'],
  headers['IDENTITY-VERSION'],
];

beforeEach(() => {
  startHost('android');
  useUserStore.setState({ userData: stored });
});

test('opens the page as the user whom the host has just named', async () => {
  // The caller's headers override the identity headers, so its "client-type" stays. The access
  // headers are spread last, so "IDENTITY-VERSION" becomes "V2" all the same.
  const source = await getWebviewSrc({
    url,
    headers: { 'client-type': 'own', 'IDENTITY-VERSION': 'own', extra: 'own' },
  });
  expect(source.uri).toMatch(/checkout\?startTime=\d+$/);
  expect(source.method).toBe('GET');
  expect(source.headers).toMatchObject({ 'client-type': 'own', extra: 'own' });
  expect(access(source)).toEqual(['simulated-session-of-asha', 'simulated-access-of-asha', 'V2']);
});

test.each([
  ['fails', () => Promise.reject(new Error('busy'))],
  ['names nobody', async () => '{"userId":"1001","sessionToken":"","accessToken":""}'],
])('a host that %s does not block a payment', async (_, getUserInfo) => {
  jest.spyOn(ErrorHandler, 'report').mockImplementation();
  Object.assign(host.modules.Auth ?? {}, { getUserInfo });
  expect(access(await getWebviewSrc({ url }))).toEqual(['old secret', 'old access', 'V2']);
});

test('a user without an access token gets no header for one', async () => {
  // The stored token decides whether the access headers are sent at all, whatever the host
  // answers. The slice leaves out the secret, which doesn't depend on it.
  useUserStore.setState({ userData: { ...stored, accessToken: '' } });
  expect(access(await getWebviewSrc({ url })).slice(1)).toEqual([undefined, undefined]);
});
