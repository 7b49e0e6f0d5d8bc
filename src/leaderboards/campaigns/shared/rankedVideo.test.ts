/*
 * Checks what a ranked video opens on each platform, by changing one field of a complete record at
 * a time.
 */
import { startHost } from '../../../../simulator/host/startHost';
import { rankedVideo } from './rankedVideo';

const record = { post_id: 'post-1', user_handle: 'asha', thumb: 'cat.png', video: 'cat.mp4' };
const inPage = { videoUrl: 'cat.mp4', posterUrl: 'cat.png' };

test.each([
  ['android', {}, { postId: 'post-1' }],
  ['android', { video: undefined }, { postId: 'post-1' }],
  ['android', { user_handle: '' }, null],
  ['android', { post_id: undefined }, null],
  ['ios', {}, inPage],
  ['ios', { video: '' }, null],
  ['ios', { thumb: undefined }, null],
  ['ios', { post_id: '' }, null],
] as const)('on %s with %j', (platform, changes, opened) => {
  // The platform has to be set first, since rankedVideo chooses between post id and urls by it.
  startHost(platform);
  expect(rankedVideo({ ...record, ...changes })).toEqual(opened);
});
