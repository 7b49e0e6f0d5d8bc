/*
 * Checks how figures are sorted into strips and boxes.
 */
import { tilesOf } from './tiles';

test('strips and boxes keep their order, and types of newer servers are left out', () => {
  // The first word of each title is its type, so "globe 1" stands for an unknown one.
  const metrics = ['box 1', 'strip 1', 'globe 1', 'box 2', 'strip 2'].map((title) => ({
    type: title.split(' ')[0],
    title,
  }));
  const { strips, boxes } = tilesOf(metrics);
  expect([...strips, ...boxes].map(({ title }) => title)).toEqual([
    'strip 1',
    'strip 2',
    'box 1',
    'box 2',
  ]);
  expect(tilesOf()).toEqual({ strips: [], boxes: [] });
});
