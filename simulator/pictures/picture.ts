import { initials } from './lettering';
import { thing } from './signs';
import { table } from './table';
import { findThing } from './things';

const entries = Object.entries(table)
  .map(([key, draw]) => ({ keys: key.split(' '), draw }))
  .sort((one, other) => other.keys.length - one.keys.length);

/** The words of a file name, however they are joined. */
function wordsOf(path: string): string[] {
  const name = path.replace(/.*\/|\.\w+$|%\w\w/g, ' ');
  return (
    name
      .replace(/([a-z])([A-Z])/g, '$1 $2')
      .toLowerCase()
      .match(/[a-z]+|\d+/g) ?? []
  );
}

/** A drawing for any address. Names and unknown words get one that is always the same for them. */
export function drawPicture(path: string) {
  const words = wordsOf(path);
  const entry = entries.find(({ keys }) => keys.every((key) => words.includes(key)));
  const name = findThing(words);
  const draw = entry?.draw ?? (name ? thing(name) : initials);
  return { type: 'image/svg+xml', body: draw(words) };
}
