import type { IncomingMessage, ServerResponse } from 'node:http';
import { withBridge } from '../native/pageBridge';
import type { SimRequest } from './endpoint';
import { type Exchange, exchange, type NetworkCondition, serverPath, watchers } from './network';

const TRAFFIC = '/simulator/traffic';

/** Two browsers may use one server. Each tells it by cookie who it is and what network it has. */
function cookie(name: string, text = ''): string | undefined {
  return text.match(`(?:^|; )${name}=([^;]*)`)?.[1];
}

async function readBody(message: IncomingMessage): Promise<unknown> {
  let text = '';
  for await (const chunk of message.setEncoding('utf8')) text += chunk;
  return text ? JSON.parse(text) : undefined;
}

/** Tells a panel of every request that its own phone makes, for as long as it listens. */
function streamTraffic(message: IncomingMessage, response: ServerResponse) {
  const phone = cookie('phone', message.headers.cookie);
  const tell = (seen: Exchange, { headers }: SimRequest) => {
    if (cookie('phone', headers.cookie) === phone) {
      response.write(`data: ${JSON.stringify(seen)}\n\n`);
    }
  };
  watchers.add(tell);
  response.on('close', () => watchers.delete(tell));
  response.writeHead(200, { 'content-type': 'text/event-stream' }).flushHeaders();
}

/** Answers what is meant for the simulated servers. False when the request is for someone else. */
export async function serve(message: IncomingMessage, response: ServerResponse): Promise<boolean> {
  const { pathname, searchParams } = new URL(message.url ?? '/', 'http://simulator');
  const path = serverPath(pathname);
  // The development server has the source of this folder under the same addresses.
  const isSource = message.headers['sec-fetch-dest'] === 'script';
  if (!path || isSource) return false;
  if (path === TRAFFIC) {
    streamTraffic(message, response);
    return true;
  }

  // Headers come as bytes, and a phone writes them in UTF-8.
  const headers = Object.entries(message.headers).map(([name, value]) => [
    name,
    Buffer.from(String(value), 'latin1').toString(),
  ]);
  const reply = await exchange(
    {
      method: message.method ?? 'GET',
      path,
      query: Object.fromEntries(searchParams),
      headers: Object.fromEntries(headers),
      body: await readBody(message),
    },
    cookie('network', message.headers.cookie) as NetworkCondition | undefined,
  );
  if (!reply) {
    // Nothing that can be read. Browsers would try again after a connection that is just closed.
    message.socket.end('no network');
    return true;
  }
  // Some servers answer with a word.
  const isPage = typeof reply.body === 'string' && reply.body.trimStart().startsWith('<');
  response
    .writeHead(reply.status, { 'content-type': isPage ? 'text/html' : 'application/json' })
    .end(isPage ? withBridge(reply.body as string) : JSON.stringify(reply.body));
  return true;
}
