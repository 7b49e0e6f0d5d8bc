/*
 * Checks which first words are set apart as a rise.
 */
import { infoLine } from './infoLine';

// "4th" is cut to "4t", which is no number, while "7" is cut to "", which counts as 0.
test.each([
  ['25% more views', { rise: '25%', text: 'more views' }],
  ['+1.5K  likes', { rise: '+1.5K', text: ' likes' }],
  ['7 new followers', { rise: '7', text: 'new followers' }],
  ['-12% fewer views', { text: '-12% fewer views' }],
  ['-0.5 points', { text: '-0.5 points' }],
  ['A good start', { text: 'A good start' }],
  ['4th place', { text: '4th place' }],
  ['', { text: '' }],
])('"%s"', (info, expected) => expect(infoLine(info)).toEqual(expected));
