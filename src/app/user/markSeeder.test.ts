/*
 * Changes two marks after the seeder took its snapshot, so the page may set only zoya, whose mark
 * stayed the same.
 */
import { markSeeder } from './markSeeder';

test('a page doesn’t undo what was tapped while it was on its way', () => {
  let marks: Record<string, boolean> = { meera: true };
  const seed = markSeeder(
    () => marks,
    (seeded) => {
      marks = { ...marks, ...seeded };
    },
  );
  marks = { meera: false, kabir: true };
  seed([
    ['meera', true],
    ['kabir', false],
    ['zoya', true],
  ]);
  expect(marks).toEqual({ meera: false, kabir: true, zoya: true });
});
