import {
  type Drawing,
  gradient,
  ground,
  numberOf,
  radialGradient,
  softColors,
  thingBody,
} from './svg';
import { findThing } from './things';

const filled = '<rect width="100%" height="100%" fill="url(#g)"/>';
const bubbles =
  '<g fill="#fff" opacity=".08"><circle cx="88%" cy="10%" r="32%"/><circle cx="70%" cy="110%" r="26%"/><circle cx="6%" cy="96%" r="14%"/></g>';

const placed = (thing: string, place: string) =>
  `<svg ${place} viewBox="0 0 32 32">${thingBody(thing)}</svg>`;

const AT_RIGHT = 'x="66%" y="14%" width="30%" height="72%"';

/** Colours with room for a text, and a thing, if not told otherwise at the right end. */
export const scene =
  (from: string, to: string, thing?: string, place = AT_RIGHT): Drawing =>
  () =>
    ground(`${gradient(from, to)}${filled}${bubbles}${thing ? placed(thing, place) : ''}`);

/** The sky of a page that goes on in black. */
export const dusk =
  (color: string): Drawing =>
  () =>
    ground(`${gradient(color, '#000', 'x2="0" y2="1"')}${filled}${bubbles}`);

export const softScene: Drawing = (words) => scene(...softColors(words), findThing(words))(words);

/** Behind buttons, chips and tiles. */
export const pill =
  (from: string, to: string, radius = 16): Drawing =>
  () =>
    ground(
      `${gradient(from, to, 'x2="0" y2="1"')}<rect width="100%" height="100%" rx="${radius}" fill="url(#g)"/>`,
    );

/** Lets what lies behind it show through. */
export const shade =
  (color: string, end = 'x2="0" y2="1"'): Drawing =>
  () =>
    ground(gradient('transparent', color, end) + filled);

export const glow =
  (color: string, thing?: string): Drawing =>
  () =>
    ground(
      `${radialGradient(color, 'transparent')}${filled}${thing ? placed(thing, 'x="10%" y="10%" width="80%" height="80%"') : ''}`,
    );

const people = ['woman', 'man', 'woman-curly-hair', 'man-beard', 'person', 'man-curly-hair'];
const tones = ['medium', 'medium-dark'];

/** Somebody's picture, for a small circle as well as for a whole card. */
export const portrait: Drawing = (words) => {
  const number = numberOf(words);
  const person = people.find((name) => words.includes(name)) ?? people[number % people.length];
  const head = thingBody(`${person}-${tones[number % tones.length]}`);
  const [light, dark] = softColors(words);
  return ground(
    `${gradient(light, dark)}${filled}<svg y="14%" width="100%" height="86%" viewBox="0 0 40 36" preserveAspectRatio="xMidYMax"><ellipse cx="20" cy="40" rx="17" ry="12" fill="${light}"/><g transform="translate(4 0)">${head}</g></svg>`,
  );
};
