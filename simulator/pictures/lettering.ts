/*
 * Draws pictures whose main content is text: words, level emblems, posters and initials. All of
 * them go through one helper, which embeds the font as base64 that is read from disk once, when
 * the module loads. That read needs Node and a working directory that contains node_modules.
 * Gradients share the id "g", which the text or a shape then uses as its fill.
 */
import { readFileSync } from 'node:fs';
import { type Drawing, gradient, ground, softColors, svg, thingBody } from './svg';

// A picture can't reach the page's fonts, so it carries its own.
const font = readFileSync(
  'node_modules/@fontsource/nunito/files/nunito-latin-800-normal.woff2',
  'base64',
);
/**
 * The content goes into the markup unescaped, so callers must not pass characters such as < or &.
 * Because of the "middle" anchor, x is the centre of the text and not its left end.
 */
const text = (content: string, x: number, y: number, fill: string, size = 40) =>
  `<style>@font-face{font-family:N;src:url(data:font/woff2;base64,${font})}</style><text x="${x}" y="${y}" fill="${fill}" font-family="N, Nunito-Bold, sans-serif" font-weight="800" font-size="${size}" text-anchor="middle">${content}</text>`;

/** Words as a picture. */
export const lettering =
  (words: string, from: string, to: string): Drawing =>
  () => {
    // Allows 24 units a letter and 8 to spare: "GO" gets a width of 56 and is centred at 28.
    const width = words.length * 24 + 8;
    return ground(
      `${gradient(from, to, 'x2="0" y2="1"')}<svg width="100%" height="100%" viewBox="0 0 ${width} 52">${text(words, width / 2, 40, 'url(#g)')}</svg>`,
    );
  };

/** The emblem of a level. Every ten levels it shines in another colour. */
export const emblem: Drawing = (words) => {
  // The first word made of digits alone is the level; without one it is level 1.
  const level = Number(words.find((word) => /^\d+$/.test(word)) ?? 1);
  const metals = [
    ['#8CC6FF', '#5E1DB5'],
    ['#FFD84D', '#C2410C'],
    ['#FF8AD8', '#A51469'],
  ] as const;
  // Levels 1 to 10 give index 0, 11 to 20 give 1, and from 21 on the index stays at 2. Level 0
  // gives -1, which finds nothing and falls back to the first pair.
  const [light, dark] = metals[Math.min(Math.floor((level - 1) / 10), 2)] ?? metals[0];
  return svg(
    '0 0 100 108',
    `${gradient(light, dark, 'x2="0" y2="1"')}<path d="M50 3 93 20V58Q93 88 50 105 7 88 7 58V20Z" fill="url(#g)" stroke="#fff" stroke-width="4" stroke-linejoin="round"/><path d="M50 15 82 28V57Q82 80 50 93 18 80 18 57V28Z" fill="#0003"/>${text(String(level), 50, 68, '#fff', 42)}`,
  );
};

/** An advertisement as tall as a gift's tile: a thing, and what it is about. */
export const poster =
  (from: string, to: string, thing: string, [first, second]: [string, string]): Drawing =>
  () =>
    ground(
      `${gradient(from, to, 'x2="0" y2="1"')}<rect width="100%" height="100%" fill="url(#g)"/><svg width="100%" height="100%" viewBox="0 0 92 104"><svg x="24" y="8" width="44" height="44" viewBox="0 0 32 32">${thingBody(thing)}</svg>${text(first, 46, 68, '#fff', 13)}${text(second, 46, 83, '#fff', 13)}</svg>`,
    );

export const initials: Drawing = (words) => {
  // Words that begin with a digit don't count: "priya-sharma" becomes PS, "avatar-1" just A. With
  // no letters at all the text is empty and only the coloured ground remains.
  const letters = words.filter((word) => /^[a-z]/.test(word)).map((word) => word.charAt(0));
  return svg(
    '0 0 96 96',
    `${gradient(...softColors(words))}<rect width="96" height="96" fill="url(#g)"/>${text(letters.slice(0, 2).join('').toUpperCase(), 48, 62, '#fff')}`,
  );
};
