import { oncePerKey } from '../oncePerKey';
import { SVGCacheService } from './SVGCacheService';

/** The text of the vector drawing at an address, which is downloaded only once. */
export const fetchCached = oncePerKey(async (uri) => {
  const kept = await SVGCacheService.getSvg(uri);
  if (kept) return kept;

  const answer = await fetch(uri);
  // Kept, an error page would take the place of the drawing for good.
  if (!answer.ok) throw new Error(`Status ${answer.status} in place of a drawing`);
  const svg = await answer.text();
  SVGCacheService.setSvg(uri, svg).catch(() => {});
  return svg;
});
