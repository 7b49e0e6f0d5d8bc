/*
 * Drives the client through axios with two kinds of server behind it. The simulated servers show
 * what was sent, through the watcher that fills `last`, and can be put into bad network
 * conditions. Where a test needs a particular body or the raw request, it replaces the default
 * adapter of axios instead. `beforeEach` puts host, servers and user back, so such a change ends
 * with its test.
 */
import axios from 'axios';
import settings from '../../../settings.json';
import { startServers } from '../../../simulator/api/adapter';
import type { SimRequest } from '../../../simulator/api/endpoint';
import { network, watchers } from '../../../simulator/api/network';
import { host } from '../../../simulator/host/host';
import { startHost } from '../../../simulator/host/startHost';
import { config } from '../config';
import type { UserData } from '../user/types';
import { useUserStore } from '../user/userStore';
import { BodyFailure, connectAnswers, facade } from './facade';
import { outcomeOf } from './outcome';

const { apiUrl, documentUrl } = settings.environments.production;
const user = {
  userId: '1001',
  secret: 'token',
  appVersion: '7',
  deviceId: 'd1',
  buildNumber: '88',
  userTenant: 'zubi',
} as UserData;

let last: SimRequest;
watchers.add((_, request) => {
  last = request;
});

/**
 * Yields null for a call that succeeds. Tests that only look at the request can therefore ignore
 * how the call ended.
 */
const failureOf = (call: Promise<unknown>) => call.then(() => null).catch((error) => error);

/** Every answer has this body, whatever is asked. */
function answerWith(body: unknown) {
  // The body goes out as text, because axios parses it on the way back, as it does with a real
  // answer.
  axios.defaults.adapter = async (config) => ({
    data: JSON.stringify(body),
    status: 200,
    statusText: '',
    headers: {},
    config,
  });
}

beforeEach(() => {
  startHost('ios');
  startServers();
  useUserStore.setState({ userData: user, codePushData: { label: 'v3' }, sandboxHeader: '' });
});

test('the two platforms name the user in their own ways', async () => {
  const both = { 'x-quarlo-secret': 'token', 'code-push-version': 'v3' };
  const iosOnly = {
    'client-type': 'ios',
    'x-quarlo-userid': '1001',
    'app-version': '7',
    'device-id': 'd1',
    'build-number': '88',
    'x-tenant': 'zubi',
    baggage: 'box',
  };
  useUserStore.setState({ sandboxHeader: 'box' });
  await failureOf(facade.get('/any'));
  expect(last.headers).toMatchObject({ ...both, ...iosOnly });

  // The same user on Android: what iOS adds must now be missing, not just empty.
  startHost('android');
  await failureOf(facade.get('/any'));
  expect(last.headers).toMatchObject(both);
  for (const name of Object.keys(iosOnly)) expect(last.headers).not.toHaveProperty(name);

  const packageName = settings.androidLitePackageName;
  useUserStore.setState({ userData: { ...user, packageName } });
  await failureOf(facade.get('/any'));
  // The package name alone brings this header back on Android.
  expect(last.headers['client-type']).toBe('Android-Veve');
});

test('before anybody is known the headers are there and empty', async () => {
  useUserStore.setState({ userData: null, codePushData: null });
  await failureOf(facade.get('/any'));
  expect(last.headers).toMatchObject({ 'x-quarlo-secret': '', 'code-push-version': '' });
});

// Only the whole origin counts. An address without a scheme still names a host, our origin before
// an "@" is merely a user name for the stranger's host, and our origin followed by
// ".stranger.example" is a longer, different host.
test.each([
  ['gifts', true],
  [`${apiUrl}gifts`, true],
  [`${documentUrl}gifts`, true],
  ['https://stranger.example/gifts', false],
  ['//stranger.example/gifts', false],
  [`${new URL(apiUrl).origin}@stranger.example/gifts`, false],
  [`${new URL(apiUrl).origin}.stranger.example/gifts`, false],
])('a request to %s carries the token: %p', async (url, isOurs) => {
  const seen: (string | undefined)[] = [];
  axios.defaults.adapter = async (config) => {
    seen.push(config.headers.get('X-QUARLO-SECRET')?.toString());
    return { data: '', status: 200, statusText: '', headers: {}, config };
  };
  await facade.get(url);
  expect(seen).toEqual([isOurs ? 'token' : undefined]);
});

test('a path reaches the same address with and without its first slash', async () => {
  const paths: string[] = [];
  for (const url of ['/levels/landing', 'levels/landing']) {
    // Zero is a value and is sent as "0", while undefined and null are left out of the query.
    await failureOf(facade.get(url, { params: { offset: 0, limit: undefined, after: null } }));
    paths.push(last.path);
    expect(last.query).toEqual({ offset: '0' });
  }
  expect(paths).toEqual(['/levels/landing', '/levels/landing']);
});

test('a body and the headers of one request', async () => {
  // The client writes this name in capitals, so both spellings stand side by side in the headers
  // it hands over. Axios merges names regardless of case, and the later one, the caller's, wins.
  const headers = { 'code-push-version': 'own', extra: 'one' };
  await failureOf(facade.delete('/comments/1', { reason: 'spam' }, { headers }));
  expect(last).toMatchObject({ method: 'DELETE', body: { reason: 'spam' }, headers });
});

test('the launch chooses the servers', async () => {
  const urls: string[] = [];
  axios.defaults.adapter = async (config) => {
    urls.push(axios.getUri(config));
    return { data: '', status: 200, statusText: '', headers: {}, config };
  };
  config.setActiveEnv('staging');
  // The client keeps its own copy of the base address, so a change of environment has no effect
  // before this call.
  facade.setBaseUrlFromConfig();
  await facade.get('/any');
  // Going back to production also leaves the module's base address as the other tests expect it.
  config.setActiveEnv('production');
  facade.setBaseUrlFromConfig();
  await facade.get('/any');
  expect(urls).toEqual([`${settings.environments.staging.apiUrl}any`, `${apiUrl}any`]);
});

// A code fails when it is a number other than 0 outside 200 to 399. "OK" becomes NaN and passes
// like 0, "500" is read as a number, and 150 lies below the range. A message that is no text, such
// as the record in the last case, gives way to the general wording.
test.each([
  [{ code: 200 }, null],
  [{ code: 0 }, null],
  [{ code: 'OK' }, null],
  [['no record'], null],
  [null, null],
  [{ code: 404, message: 'No such gift' }, 'No such gift'],
  [{ code: '500' }, 'api failed with code 500'],
  [{ code: 150, message: '' }, 'api failed with code 150'],
  [{ code: 400, message: { giftId: 'unknown' } }, 'api failed with code 400'],
])('the body %j fails with %j', async (body, message) => {
  answerWith(body);
  const failure = await failureOf(facade.get('/any'));
  expect(failure?.message ?? null).toBe(message);
  if (!message) return;
  // Callers read the server's error record from the client's own failures only.
  expect(failure).toBeInstanceOf(BodyFailure);
  expect(axios.isAxiosError(failure)).toBe(false);
  expect(failure.response.data).toEqual(body);
});

// Only fields of records are dropped: the null inside the list stays, and so does the price of 0.
// `toStrictEqual` matters, since `toEqual` would accept fields left behind as undefined.
test('an empty field is none, unless the answer is handed on', async () => {
  const body = { code: null, data: { pack: null, gifts: [null, { name: null, price: 0 }] } };
  answerWith(body);
  expect(await facade.get('/any')).toStrictEqual({ data: { gifts: [null, { price: 0 }] } });
  expect(await facade.get('/any', { keepsEmptyFields: true })).toStrictEqual(body);
});

test('the login page of a Wi-Fi is no answer, and an empty one is', async () => {
  network.condition = 'login page';
  // The page counts as a lost answer, hence the toast, and its error carries no status from which
  // `outcomeOf` could tell a refusal.
  const failure = await failureOf(facade.delete('/cards/1'));
  expect(outcomeOf(failure)).toBe('unknown');
  expect(host.argsOf('Toast.show')).toHaveLength(1);
  answerWith('');
  expect(await facade.delete('/cards/1')).toBe('');
});

test('a refusal reaches the caller with its body, and no toast', async () => {
  // The server has answered, if only with a 500, so nothing was lost and the toast about the
  // connection would mislead.
  network.condition = 'failing';
  const failure = await failureOf(facade.get('/any'));
  expect(failure.response).toMatchObject({
    status: 500,
    data: { error: { message: 'Internal server error' } },
  });
  expect(host.argsOf('Toast.show')).toEqual([]);
});

test('one toast tells of a lost connection, and none of a cancelled request or a payment', async () => {
  network.condition = 'offline';
  const handle = axios.CancelToken.source();
  const cancelled = failureOf(facade.get('/any', { cancelToken: handle.token }));
  handle.cancel();
  // Axios makes a cancellation an error of its own without a response, just like a lost
  // connection. Only the separate check for `isCancel` keeps the toast away.
  expect(axios.isCancel(await cancelled)).toBe(true);
  await failureOf(facade.post('/pay', {}, { isQuiet: true }));
  expect(host.argsOf('Toast.show')).toEqual([]);

  expect(axios.isAxiosError(await failureOf(facade.get('/any')))).toBe(true);
  expect(host.argsOf('Toast.show')).toEqual([
    ['No internet connection, Connect to the internet and try again', expect.anything()],
  ]);
});

test('accepted answers are timed, also when their body fails', async () => {
  const onAnswer = jest.fn();
  connectAnswers(onAnswer);
  // The status is 200 and only the body says 500, so the listener is called before the body is
  // judged.
  answerWith({ code: 500 });
  await failureOf(facade.get('gifts'));
  // Replaces the fixed answer by the simulated servers, where "nowhere" is refused. Axios then
  // throws before the listener's turn, which leaves the single call for "gifts".
  startServers();
  await failureOf(facade.get('nowhere'));
  expect(onAnswer.mock.calls).toEqual([['gifts', expect.any(Number)]]);
});
