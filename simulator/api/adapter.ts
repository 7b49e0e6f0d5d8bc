import axios, { type AxiosAdapter, AxiosError, type AxiosResponse } from 'axios';
import { resetServers } from './endpoint';
import { exchange, network, serverPath, traffic } from './network';

/**
 * For unit tests: the API client reaches fresh servers without a network. Set `network.condition`
 * for a bad day, and read in `traffic` what was asked.
 */
export function startServers() {
  axios.defaults.adapter = simulatedServers;
  network.condition = 'good';
  traffic.length = 0;
  resetServers();
}

const simulatedServers: AxiosAdapter = async (config) => {
  const url = new URL(axios.getUri(config));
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
    body: typeof config.data === 'string' && config.data ? JSON.parse(config.data) : config.data,
  });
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
