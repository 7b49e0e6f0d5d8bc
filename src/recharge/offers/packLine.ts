import { isAndroid } from '../../app/constants';

/** The coins of the pack, and what an iPhone says in smaller type after them. */
export function packLine(description = '', hasMore = !isAndroid) {
  const [, more] = description.split('+');
  return { coins: description.slice(0, 10), more: hasMore && more ? `+${more}` : '' };
}
