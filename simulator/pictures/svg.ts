import { icons as emoji } from '@iconify-json/fluent-emoji-flat';
import * as lucide from 'lucide-static';

/** Draws a picture for the words in its address. */
export type Drawing = (words: string[]) => string;

export const svg = (size: string, body: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${size}">${body}</svg>`;

/** Without measures of its own a ground fills any box that a screen gives it. */
export const ground = (body: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="100%" height="100%">${body}</svg>`;

const stops = (colors: string[]) =>
  colors.map((color, i) => `<stop offset="${i}" stop-color="${color}"/>`).join('');

/** Fills what has `fill="url(#g)"`. */
export const gradient = (from: string, to: string, end = 'x2="1" y2="1"') =>
  `<defs><linearGradient id="g" x1="0" y1="0" ${end}>${stops([from, to])}</linearGradient></defs>`;
export const radialGradient = (from: string, to: string) =>
  `<defs><radialGradient id="g">${stops([from, to])}</radialGradient></defs>`;

/** People, animals and objects, in colour, on a field of 32 by 32. */
export const isThing = (name: string) => Object.hasOwn(emoji.icons, name);
export function thingBody(name: string): string {
  const icon = emoji.icons[name];
  if (!icon) throw new Error(`The icon set has no "${name}"`);
  return icon.body;
}

/** Signs made of lines, on a field of 24 by 24. */
const signs = { ...lucide };
export type Sign = Exclude<keyof typeof signs, 'default'>;
export const signBody = (name: Sign, stroke: string, fill = 'none', width = 2) =>
  `<g fill="${fill}" stroke="${stroke}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round">${signs[name].replace(/.*<svg.*?>|<\/svg>/gs, '')}</g>`;

export function numberOf(words: string[]): number {
  return [...words.join(' ')].reduce(
    (sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 99_991,
    7,
  );
}

/** Two colours that go together, always the same for the same words. */
export function softColors(words: string[]): [string, string] {
  // From blue over purple to orange, in leaps, so that "avatar-1" and "avatar-2" differ.
  const hue = 190 + ((numberOf(words) * 67) % 190);
  return [`hsl(${hue} 70% 60%)`, `hsl(${hue + 40} 58% 36%)`];
}
