/*
 * Checks that numeric ids become strings and empty ones go.
 */
import { postIdsOf } from './postIds';

test('videos without an id are left out', () => {
  const videos = [{ postId: 301 }, {}, { postId: '' }, { postId: '302' }];
  expect(postIdsOf(videos)).toEqual(['301', '302']);
});
