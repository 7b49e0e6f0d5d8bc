import axios, { type AxiosAdapter, AxiosError, type AxiosResponse } from 'axios';
import { resetServers } from './endpoint';
import { exchange, KEPT_EXCHANGES, network, serverPath, traffic } from './network';

/**
 * For unit tests: the API client reaches fresh servers without a network. Set `network.condition`
 * for a bad day, and read in `traffic` what was asked.
 */
export function startServers() {
  axios.defaults.adapter = simulatedServers;
  globalThis.fetch = fetchFromServers;
  network.condition = 'good';
  traffic.length = 0;
  resetServers();
}

/** What the answers to one run of the module wait for. */
let line = { isFree: Promise.resolve() };

/** For a run that has ended: whatever it still waits for comes at the given time. */
export function holdAnswers(until: Promise<void>) {
  line.isFree = until;
  line = { isFree: Promise.resolve() };
}

// The real one, also in tests that stop the clock.
const { setImmediate } = globalThis;

/**
 * Answers come before any timer runs, so tests know when to look. Whoever asks so often may never
 * stop: the timers get their turn again, or the test couldn't even run out of time.
 */
async function leaveTime() {
  if (traffic.length >= KEPT_EXCHANGES) await new Promise<void>((resolve) => setImmediate(resolve));
}

const parsed = (body: unknown) => (typeof body === 'string' && body ? JSON.parse(body) : body);

/** Error reports go past the API client. Nobody else is reached this way. */
async function fetchFromServers(address: unknown, { method = 'GET', body }: RequestInit = {}) {
  const { pathname, searchParams } = new URL(String(address), 'http://localhost');
  const path = serverPath(pathname);
  const query = Object.fromEntries(searchParams);
  const reply = path && (await exchange({ method, path, query, headers: {}, body: parsed(body) }));
  if (!reply) throw new TypeError('Failed to fetch');
  return new Response(JSON.stringify(reply.body), { status: reply.status });
}

const simulatedServers: AxiosAdapter = async (config) => {
  const url = new URL(axios.getUri(config));
  const ownLine = line;
  const reply = await exchange({
    method: (config.method ?? 'get').toUpperCase(),
    path: serverPath(url.pathname) ?? url.pathname,
    query: Object.fromEntries(url.searchParams),
    headers: Object.fromEntries(
      Object.entries(config.headers.toJSON()).map(([name, value]) => [
        name.toLowerCase(),
        String(value),
      ]),
    ),
    body: parsed(config.data),
  });
  await leaveTime();
  await ownLine.isFree;
  if (!reply) throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, config);

  const response: AxiosResponse = {
    // As text, like a real answer: the client parses it, and nobody shares the servers' records.
    data: JSON.stringify(reply.body) ?? '',
    status: reply.status,
    statusText: '',
    headers: { 'content-type': 'application/json' },
    config,
  };
  if (config.validateStatus?.(reply.status) ?? true) return response;
  const kind = reply.status < 500 ? AxiosError.ERR_BAD_REQUEST : AxiosError.ERR_BAD_RESPONSE;
  const message = `Request failed with status code ${reply.status}`;
  throw new AxiosError(message, kind, config, null, response);
};
