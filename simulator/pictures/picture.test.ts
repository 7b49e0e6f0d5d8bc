/*
 * Checks drawPicture from the outside, by comparing the SVG text it returns for different
 * addresses. Covered are equal pictures for differently spelled names, complete icon tables,
 * stable pictures for people, and odd input.
 */
import { drawPicture } from './picture';
import { table } from './table';
import { otherNames } from './things';

const draw = (path: string) => drawPicture(path).body;

test.each([
  ['gifts/rose.png', 'gift-rose.webp'],
  ['teddy-bear.png', 'TeddyBear_2.png'],
  ['screens/zubi/common/arrow_back.png', 'arrow-back.svg'],
])('%s and %s show the same', (one, other) => {
  expect(draw(one)).toBe(draw(other));
});

test('the icon sets have everything that the tables name', () => {
  // Keys of several words are split again by drawPicture. A missing icon throws while it is drawn,
  // so drawing each key once is enough.
  for (const words of [...Object.keys(table), ...Object.keys(otherNames)]) {
    expect(() => draw(words)).not.toThrow();
  }
});

test('people differ, and keep their picture', () => {
  const names = ['avatar-1', 'avatar-2', 'priya-sharma', 'arjun'];
  expect(new Set(names.map(draw)).size).toBe(names.length);
  expect(names.map(draw)).toEqual(names.map(draw));
});

// The first two yield no letters to draw, and "constructor" is a name that plain objects inherit,
// so a lookup must not mistake it for an entry.
test.each(['', '50%.png', 'constructor.png', '%3Cscript%3E<i>&.png'])(
  '"%s" is a picture',
  (path) => {
    expect(draw(path)).toMatch(/^<svg .*<(path|rect|text).*<\/svg>$/s);
    expect(draw(path)).not.toContain('undefined');
  },
);
