import { oncePerKey } from '../oncePerKey';
import { SVGCacheService } from './SVGCacheService';

/** The login page of a Wi-Fi may hold drawings, too. */
const isDrawing = (text: string) =>
  text.replace(/<!--.*?-->/gs, '').match(/<[a-z][^\s/>]*/i)?.[0] === '<svg';

/** The text of the vector drawing at an address, which is downloaded only once. */
export const fetchCached = oncePerKey(async (uri) => {
  const kept = await SVGCacheService.getSvg(uri);
  if (kept && isDrawing(kept)) return kept;

  const answer = await fetch(uri);
  // Kept, an error page would take the place of the drawing for good.
  if (!answer.ok) throw new Error(`Status ${answer.status} in place of a drawing`);
  const svg = await answer.text();
  if (!isDrawing(svg)) throw new Error('A page in place of a drawing');
  SVGCacheService.setSvg(uri, svg).catch(() => {});
  return svg;
});
