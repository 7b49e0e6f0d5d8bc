/*
 * Checks sizes scaled from 375 × 667 points: 224 at width 320 gives 191.1, so 191.
 */
import { Dimensions, Platform } from 'react-native';

test.each([
  ['ios', 375, 667, 224, 'width', 224],
  ['android', 375, 667, 224, 'width', 222],
  ['ios', 320, 568, 224, 'width', 191],
  ['ios', 750, 1334, 100, 'height', 200],
] as const)('on %s, %d × %d, %d points by %s are %d', (os, width, height, size, based, points) => {
  // The window is read on loading, so each row loads the module anew.
  jest.isolateModules(() => {
    Platform.OS = os;
    jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height, scale: 2, fontScale: 1 });
    expect(require('./normalize').normalize(size, based)).toBe(points);
  });
});
