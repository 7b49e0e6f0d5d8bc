import settings from '../../settings.json';
import type { SimAnswer, SimRequest } from './endpoint';
import { answer } from './server';

/**
 * With "answer lost" the servers do what they are asked, and the phone never hears of it. With
 * "failing late" it hears of an error. Only what changes something ends so: a user can pay, not be
 * told, and then read the balance.
 */
export type NetworkCondition =
  'good' | 'slow' | 'offline' | 'failing' | 'failing late' | 'answer lost' | 'login page';

const BROKEN_DOWN: SimAnswer = {
  status: 500,
  body: { error: { message: 'Internal server error' } },
};

const LOGIN_PAGE = '<!doctype html><title>Welcome to our Wi-Fi</title>';

/** The switches, for everybody who brings no condition of its own. */
export const network: { condition: NetworkCondition; slowBy: number } = {
  condition: 'good',
  slowBy: 2500,
};

/** One request as the panel shows it. Headers stay out: they carry the user's token. */
export interface Exchange {
  id: number;
  method: string;
  path: string;
  query: Record<string, string>;
  sent: unknown;
  /** Null when the servers never heard of the request. */
  status: number | null;
  received: unknown;
  /** The servers have answered, but not for the phone's ears. */
  isAnswerLost: boolean;
}

export const KEPT_EXCHANGES = 200;
let lastId = 0;
export const traffic: Exchange[] = [];

/** Hear of each exchange when it is over. */
export const watchers = new Set<(exchange: Exchange, request: SimRequest) => void>();

function record(request: SimRequest, reply: SimAnswer | null, isAnswerLost: boolean) {
  const { method, path, query, body: sent } = request;
  const { status, body: received } = reply ?? { status: null, body: undefined };
  const seen = { id: ++lastId, method, path, query, sent, status, received, isAnswerLost };
  traffic.push(seen);
  if (traffic.length > KEPT_EXCHANGES) traffic.shift();
  for (const watcher of watchers) watcher(seen, request);
}

/** What comes back to the phone; null when the network swallowed it. */
export async function exchange(
  request: SimRequest,
  condition = network.condition,
): Promise<SimAnswer | null> {
  // The panel sets the servers up under this path, whatever the phone's network is like.
  if (request.path.startsWith('/simulator/')) return answer(request);
  const reply = await throughNetwork(request, condition);
  const isLost = condition === 'answer lost' && isUsersAct(request);
  record(request, reply, isLost);
  return isLost ? null : reply;
}

/** What the module sends without being asked: error reports, events, questions for experiments. */
const BACKGROUND = /^\/(errors|requestType16|e13n-lookup-service)(\/|$)/;

const isUsersAct = ({ method, path }: SimRequest) =>
  method !== 'GET' && method !== 'HEAD' && !BACKGROUND.test(path);

async function throughNetwork(
  request: SimRequest,
  condition: NetworkCondition,
): Promise<SimAnswer | null> {
  // Error reports go to another company's servers, which stay up when ours fail.
  const isReport = request.path.startsWith('/errors/');
  if (condition === 'offline') return null;
  if (condition === 'login page') return { status: 200, body: LOGIN_PAGE };
  if (condition === 'failing' && !isReport) return BROKEN_DOWN;
  if (condition === 'slow') {
    await new Promise((resolve) => setTimeout(resolve, network.slowBy));
  }
  const reply = await answer(request);
  return condition === 'failing late' && isUsersAct(request) ? BROKEN_DOWN : reply;
}

const bases = Object.values(settings.environments)
  .flatMap(({ apiUrl, documentUrl, paymentUrl }) => [apiUrl, documentUrl, paymentUrl])
  .map((url) => new URL(url).pathname);

/**
 * The path as the servers' tables know it: without the base address of an environment. Both
 * environments reach the same servers. Null when the address belongs to none of them.
 */
export function serverPath(pathname: string): string | null {
  const base = bases.find((start) => pathname.startsWith(start));
  if (base) return pathname.slice(base.length - 1);
  return /^\/(errors|simulator|static\/ZoopIntegration)\//.test(pathname) ? pathname : null;
}
