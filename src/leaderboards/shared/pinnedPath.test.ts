/*
 * Feeds pinnedPath to a real Animated interpolation and checks where the pinned row lies at each
 * scroll offset, not the ranges themselves. The second test ties the two height constants to the
 * styles of the gifters board, which would otherwise drift apart unnoticed.
 */
import { Animated } from 'react-native';
import { tw } from '../../ui/tw';
import { BOARDS } from '../shared/boards';
import { OWN_ROW_HEIGHT, pinnedPath, ROW_HEIGHT } from './pinnedPath';

/** Of the list's area; the pinned row lies 256 points higher at its upper edge. */
const HEIGHT = 320;

test.each<[string, number, number, [scrolled: number, place: number][]]>([
  [
    'rests below while the row is not there',
    -1,
    HEIGHT,
    [
      [0, 0],
      [5000, 0],
    ],
  ],
  [
    'lies on the first row',
    0,
    HEIGHT,
    [
      [0, -256],
      [300, -256],
      [-20, -236],
    ],
  ],
  [
    'lies on a row in view, and stays above',
    2,
    HEIGHT,
    [
      [0, -120],
      [100, -220],
      [900, -256],
    ],
  ],
  [
    'waits below for a row, and takes it up',
    9,
    HEIGHT,
    [
      [0, 0],
      [356, 0],
      [400, -44],
      [900, -256],
    ],
  ],
  [
    'has no room to move in a low area',
    2,
    40,
    [
      [0, 0],
      [900, 0],
    ],
  ],
])('the pinned row %s', (_, index, height, path) => {
  const scrolled = new Animated.Value(0);
  // For index 9 the row's top is 9 * 68 = 612 and the room is 320 - 64 = 256, so the move starts
  // at 356. Scrolled to 400, the pinned row stands 44 points up.
  const place = scrolled.interpolate(pinnedPath(index, height));
  const places = path.map(([y]) => {
    scrolled.setValue(y);
    return [y, JSON.parse(JSON.stringify(place)) + 0];
  });
  expect(places).toEqual(path);
});

test('rows are as high as the pinned one takes them to be', () => {
  const { row: usual, ownRow } = BOARDS.gifters;
  const heightOf = (style: object) => {
    const { height, marginTop, marginBottom } = style as Record<string, number>;
    return Number(height) + Number(marginTop) + Number(marginBottom);
  };
  expect(heightOf(tw.style(usual))).toBe(ROW_HEIGHT);
  // The own style is laid over the usual one, as in a row, so its `my-0` has to win over `my-1`.
  expect(heightOf(tw.style(usual, ownRow))).toBe(OWN_ROW_HEIGHT);
});
