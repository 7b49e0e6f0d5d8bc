/*
 * Checks the text and the medal that placeOn gives for a place on each board, with the borders
 * where a medal ends, a number is shortened or a word takes its stead.
 */
import { ImageUrls } from '../../ui/ImageUrls';
import { type Board, placeOn } from './boards';

test.each<[Board, number | string, ReturnType<typeof placeOn>]>([
  ['gifters', 3, { text: '3', medal: ImageUrls.MEDAL_3 }],
  ['gifters', 0, { text: '0' }],
  ['gifters', 12345, { text: '12345' }],
  ['platform', 1, { text: '1', medal: ImageUrls.MEDAL_GREEDY_1 }],
  ['platform', 4, { text: '4' }],
  ['platform', 9999, { text: '9999' }],
  ['platform', 10_000, { text: '10K+' }],
  ['platform', 12_345, { text: '12.3K+' }],
  ['platform', 2_500_000, { text: '2.5M+' }],
  ['tournament', 2, { text: '2' }],
  ['tournament', 10_000, { text: '10K+' }],
  ['giftingCampaign', 0, { text: 'N/A' }],
  ['giftingCampaign', 2, { text: '2', medal: ImageUrls.MEDAL_2 }],
  ['videoCampaign', 'N/A', { text: 'N/A' }],
  ['campaign', 1, { text: '1' }],
])('on the board %s the place %s is %j', (board, position, expected) => {
  // `toEqual` passes over undefined keys: place 4 on the platform's board returns a `medal` that
  // is undefined, and still equals a text alone.
  expect(placeOn(board, position)).toEqual(expected);
});
