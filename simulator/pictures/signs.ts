/*
 * Builds the drawings for things, controls, coins and the parts of games, such as wheels and
 * rings. Some exports are drawings themselves; others take colours or icon names first and return
 * one. Most ignore the words they are called with, but controls and coins read them at drawing
 * time to choose a colour, a stack or a motion. Round shapes are mostly laid out around the
 * origin, with a viewBox that starts at negative values, so they can be turned and scaled about
 * their centre.
 */
import { type Drawing, ground, type Sign, signBody, svg, thingBody } from './svg';

/** One, or several in a row. */
export const thing =
  (...names: string[]): Drawing =>
  () =>
    svg(
      `0 0 ${names.length * 40 - 8} 32`,
      names.map((name, i) => `<g transform="translate(${i * 40})">${thingBody(name)}</g>`).join(''),
    );

/** Screens are dark, so controls are white unless their name says otherwise. */
const inks = { dark: '#1F1F1F', black: '#1F1F1F', gray: '#8A8A8F', yellow: '#FFCD0A' };

/**
 * The given ink is just the default, because a colour in the words wins over it: a name with
 * "dark" is drawn in #1F1F1F even if the ink is white.
 */
export const control =
  (name: Sign, { ink = '#fff', fill = 'none' } = {}): Drawing =>
  (words) => {
    // Without a match the empty array leaves "named" undefined, and its default, the ink, applies.
    // If several colour words occur, the first one in the table counts, so "gray" goes before
    // "yellow".
    const [, named = ink] = Object.entries(inks).find(([word]) => words.includes(word)) ?? [];
    return svg('0 0 24 24', signBody(name, named, fill));
  };

/** A white sign on a coloured disc, or on another shape. */
export const disc =
  (color: string, sign: Sign, shape: Sign = 'Circle'): Drawing =>
  () =>
    svg(
      '0 0 24 24',
      `${signBody(shape, color, color)}<g transform="translate(6 6) scale(.5)">${signBody(sign, '#fff', 'none', 4)}</g>`,
    );

/** Face, rim and edge. */
const metals = {
  gold: ['#FFD84D', '#FFB21A', '#C77700'],
  mint: ['#8DF5CE', '#2CCB9B', '#0B7F5E'],
  blue: ['#8CC6FF', '#2F86F6', '#174FA8'],
  silver: ['#F1F3F8', '#C3C8D4', '#7C8394'],
} as const;

/**
 * With fill set to false the sign stays an outline in the edge colour.
 */
export const coin =
  (metal: keyof typeof metals, sign: Sign, fill = true): Drawing =>
  (words) => {
    const [face, rim, edge] = metals[words.includes('disabled') ? 'silver' : metal];
    // The sign is 24 units wide and scaled by .85 to 20.4, so a shift of -10.2 centres it. The
    // vertical shift of -11.2 puts its middle at -1, where the face has its own centre.
    const one = [
      `<circle r="21" cy="2" fill="${edge}"/><circle r="21" cy="-1" fill="${rim}"/>`,
      `<circle r="16" cy="-1" fill="${face}"/>`,
      `<g transform="translate(-10.2 -11.2) scale(.85)">${signBody(sign, edge, fill ? edge : 'none')}</g>`,
    ].join('');
    // Scaled by .6, the outer radius of 21 becomes 12.6, so three coins fit the 48 by 48 field.
    const at = (x: number, y: number) => `<g transform="translate(${x} ${y}) scale(.6)">${one}</g>`;
    // Squeezes the width to a twentieth and back, which looks like a turning coin. It works about
    // the origin, so the coin must stay centred there.
    const flip =
      '<animateTransform attributeName="transform" type="scale" values="1 1;.05 1;1 1" dur="1.6s" repeatCount="indefinite"/>';
    // "stack" wins over "flip": stacked coins don't turn. The upper coin comes last and so lies
    // over the other two.
    return svg(
      '-24 -24 48 48',
      words.includes('stack')
        ? at(-10, 9) + at(10, 9) + at(0, -8)
        : `<g>${words.includes('flip') ? flip : ''}${one}</g>`,
    );
  };

export const spinner: Drawing = () =>
  svg(
    '0 0 48 48',
    '<g fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round"><circle cx="24" cy="24" r="19" opacity=".2"/><path d="M24 5a19 19 0 0 1 19 19"><animateTransform attributeName="transform" type="rotate" from="0 24 24" to="360 24 24" dur=".9s" repeatCount="indefinite"/></path></g>',
  );

/** Six fields; the first begins at the top. */
export const wheel: Drawing = () => {
  // The count has to stay six, since each field is a fixed slice of 60 degrees.
  const colors = ['#FF5C8A', '#FFC53D', '#8F40E9', '#2FC6F6', '#FF8700', '#28C88E'];
  // The slice runs clockwise from the top at (0, -46) to (39.84, -23), which is 46 times the sine
  // and cosine of 60 degrees. Field 2 is turned by 120 degrees.
  const fields = colors.map(
    (color, i) =>
      `<path d="M0 0V-46A46 46 0 0 1 39.84-23Z" fill="${color}" transform="rotate(${i * 60})"/>`,
  );
  return svg(
    '-50 -50 100 100',
    `<circle r="49" fill="#FFEDA0"/>${fields.join('')}<circle r="8" fill="#fff"/>`,
  );
};

/** The hub of a wheel, which points to its top. */
export const pointer: Drawing = () =>
  svg(
    '0 0 50 66',
    '<path d="M25 0 39 30H11Z" fill="#FF0F46"/><circle cx="25" cy="41" r="23" fill="#FF0F46"/><circle cx="25" cy="41" r="15" fill="#fff"/>',
  );

/** Its face has room for the seconds. */
export const stopwatch: Drawing = () =>
  svg(
    '0 0 86 110',
    '<path d="M36 2h14v14H36zM14 22l8-7 7 8-8 7z" fill="#C77700"/><circle cx="43" cy="55" r="41" fill="#FFB21A"/><circle cx="43" cy="55" r="34" fill="#2A027B"/><circle cx="43" cy="55" r="34" fill="none" stroke="#DF3ED6" stroke-width="3" stroke-dasharray="2 15.8"/>',
  );

/** Around a wheel or a person's picture. */
export const ring: Drawing = () => {
  // 18 lamps at steps of 20 degrees close the full circle.
  const lamps = Array.from(
    { length: 18 },
    (_, i) => `<circle cy="-45" r="1.6" fill="#fff" transform="rotate(${i * 20})"/>`,
  );
  return svg(
    '-50 -50 100 100',
    `<circle r="45" fill="none" stroke="#FFB21A" stroke-width="8"/><circle r="45" fill="none" stroke="#C77700" stroke-width="4"/>${lamps.join('')}`,
  );
};

/** Around the picture of somebody on a podium, with room for a crown. */
export const podiumRing =
  (color: string, hasCrown = false): Drawing =>
  () => {
    // The crown spans y 30 to 62 while the ring's upper edge lies at 56.5, so the two overlap, and
    // the crown is put in after the ring to cover it.
    const crown = `<svg x="34" y="30" width="32" height="32" viewBox="0 0 32 32">${thingBody('crown')}</svg>`;
    // "slice" fills the whole box and cuts what sticks out. YMax holds the lower edge, so a wide
    // box loses the top.
    return ground(
      `<svg width="100%" height="100%" viewBox="0 0 100 126" preserveAspectRatio="xMidYMax slice"><circle cx="50" cy="86" r="27" fill="none" stroke="${color}" stroke-width="5"/>${hasCrown ? crown : ''}</svg>`,
    );
  };
