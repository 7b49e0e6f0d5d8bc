/*
 * Draws a picture for each request whose path starts with one of the two image paths in the
 * settings.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import settings from '../../settings.json';
import { drawPicture } from '../pictures/picture';

const bases = [settings.images.cdnUrl, settings.images.cdnUrlV2].map(
  (url) => new URL(url).pathname,
);

/** Answers every address of a picture with a drawing. */
export async function serve(message: IncomingMessage, response: ServerResponse): Promise<boolean> {
  // The request carries a path without a host, so URL needs some base to parse it.
  const { pathname } = new URL(message.url ?? '/', 'http://simulator');
  const base = bases.find((start) => pathname.startsWith(start));
  if (!base) return false;
  const { type, body } = await drawPicture(pathname.slice(base.length));
  response.writeHead(200, { 'content-type': type, 'cache-control': 'max-age=3600' }).end(body);
  return true;
}
