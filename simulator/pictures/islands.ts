import { type Drawing, svg, thingBody } from './svg';

// A journey over the sea at night, from one lighthouse to the next.

const byDay = {
  sand: '#F6D78B',
  rock: '#B57B46',
  grass: '#3FBF7F',
  tower: '#FFF6E5',
  stripe: '#F2545B',
  lamp: '#FFE45C',
};
const unlit = { ...byDay, lamp: '#8A7A3A' };
const farAway = {
  sand: '#6E8595',
  rock: '#3F5363',
  grass: '#4B6B78',
  tower: '#A9B8C4',
  stripe: '#7A8D9C',
  lamp: '#2B3B48',
};

const pulse = (from: number, to: number) =>
  `<animate attributeName="opacity" values="${from};${to};${from}" dur="2.4s" repeatCount="indefinite"/>`;
const halo = (circle: string, from: number, to: number) =>
  `<defs><radialGradient id="h"><stop offset="0" stop-color="#FFF3A8"/><stop offset="1" stop-color="#FFE45C" stop-opacity="0"/></radialGradient></defs><circle ${circle} fill="url(#h)">${pulse(from, to)}</circle>`;
const beam = `<defs><linearGradient id="b"><stop offset="0" stop-color="#FFF3A8"/><stop offset="1" stop-color="#FFE45C" stop-opacity="0"/></linearGradient></defs><path d="M36 22 100 2V48Z" fill="url(#b)">${pulse(0.45, 0.8)}</path>`;

/** Its upper right has room for a few words. */
export const island: Drawing = (words) => {
  const has = (word: string) => words.includes(word);
  const colors = has('ahead') ? farAway : has('dim') ? unlit : byDay;
  const { sand, rock, grass, tower, stripe, lamp } = colors;
  let light = '';
  if (has('current')) light = halo('cx="36" cy="22" r="20"', 0.7, 1) + beam;
  if (has('glow')) light = halo('cx="50" cy="50" r="50"', 0.8, 1);
  const thing = thingBody(has('treasure') ? 'wrapped-gift' : 'palm-tree');
  return svg(
    '0 0 100 100',
    [
      light,
      '<ellipse cx="50" cy="80" rx="49" ry="17" fill="#7FE9FF" opacity=".16"/>',
      '<ellipse cx="50" cy="79" rx="44" ry="14" fill="#7FE9FF" opacity=".28"/>',
      `<path d="M10 70c4 14 20 22 40 22s36-8 40-22Z" fill="${rock}"/>`,
      `<ellipse cx="50" cy="70" rx="40" ry="12" fill="${sand}"/>`,
      `<ellipse cx="48" cy="67" rx="31" ry="8" fill="${grass}"/>`,
      `<path d="M29 66 32 30h8l3 36a7 3 0 0 1-14 0Z" fill="${tower}"/>`,
      `<path d="M31.3 39h9.4l.8 9H30.5ZM29.8 57h12.4l.8 9H29Z" fill="${stripe}"/>`,
      `<rect x="31" y="17" width="10" height="10" fill="${lamp}"/>`,
      `<path d="M28 27h16v3H28ZM30 17q6-9 12 0Z" fill="${stripe}"/>`,
      `<g transform="translate(56 45) scale(.8)" opacity="${colors === byDay ? 1 : 0.45}">${thing}</g>`,
    ].join(''),
  );
};

// From an island's left edge to the next one below. Mirrored, it leads the other way.
const way = 'M135 36C108 38 102 58 76 67S34 98 8 102';
const stones = (color: string, more = '') =>
  `<path d="${way}" fill="none" stroke="${color}" stroke-width="8" stroke-linecap="round" stroke-dasharray=".1 15.4" ${more}/>`;

/** Stones to step on, which light up once they were walked. */
export const islandPath: Drawing = (words) => {
  const walked = `${stones('#FFB21A', 'opacity=".35" style="stroke-width:13"')}${stones('#FFE45C')}`;
  const ahead = stones('#5F8497');
  const walking = `<mask id="m"><path d="${way}" fill="none" stroke="#fff" stroke-width="20" stroke-dasharray="170" stroke-dashoffset="-170"><animate attributeName="stroke-dashoffset" from="-170" to="0" dur="1.25s" repeatCount="indefinite"/></path></mask><g mask="url(#m)">${walked}</g>`;
  return svg(
    '0 0 144 128',
    words.includes('ongoing') ? ahead + walking : words.includes('ahead') ? ahead : walked,
  );
};

const wave = (x: number, y: number) =>
  `<path d="M${x} ${y}q9-8 18 0t18 0" transform="rotate(${(x % 7) - 3} ${x} ${y})"/>`;

/** Seen from above, so that it fits islands wherever they lie. */
export const sea: Drawing = () => {
  const waves = Array.from({ length: 44 }, (_, i) => wave((i * 83) % 400, 12 + ((i * 47) % 410)));
  return `<svg xmlns="http://www.w3.org/2000/svg" width="100%" height="100%" viewBox="0 0 390 422" preserveAspectRatio="xMidYMid slice"><defs><linearGradient id="g" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#06182B"/><stop offset=".55" stop-color="#0B4A63"/><stop offset="1" stop-color="#062433"/></linearGradient></defs><rect width="390" height="422" fill="url(#g)"/><g fill="none" stroke="#97FFF9" stroke-width="1.6" stroke-linecap="round" opacity=".16">${waves.join('')}</g></svg>`;
};

// These two become part of a page, where every gradient of a drawing needs a name of its own.

/** Behind the whole track of a streak. */
export const trackSky: Drawing = () => {
  const stars = Array.from(
    { length: 90 },
    (_, i) =>
      `<circle cx="${(i * 197) % 1100}" cy="${8 + ((i * 61) % 130)}" r="${1 + (i % 3) * 0.5}" opacity="${0.3 + (i % 4) * 0.2}"/>`,
  );
  return svg(
    '0 0 1100 198',
    `<defs><linearGradient id="streak-sky" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#1B0B45"/><stop offset="1" stop-color="#5E1DB5"/></linearGradient></defs><rect width="1100" height="198" fill="url(#streak-sky)"/><g fill="#fff">${stars.join('')}</g>`,
  );
};

/** Hangs from the top of a sheet, with room for a title. */
export const ribbon: Drawing = () =>
  svg(
    '0 0 300 45',
    '<defs><linearGradient id="streak-ribbon" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#FF8700"/><stop offset="1" stop-color="#FF0F46"/></linearGradient></defs><path d="M0 0H300L276 36a14 14 0 0 1-12 7H36a14 14 0 0 1-12-7Z" fill="url(#streak-ribbon)"/>',
  );
