/*
 * Runs a table of platforms and variants through the choice of the text under Buy, once with both
 * texts written and once with neither.
 */
import { buySubText } from './buySubText';

const texts = { website: 'On our website', methods: 'UPI and cards' };

test.each<[isAndroid: boolean, redirection: string, buyCta: string, text: string]>([
  [false, 'variant-2', 'control', texts.website],
  [false, 'variant-1', 'variant-3', ''],
  [true, 'variant-2', 'variant-3', texts.website],
  [true, 'variant-1', 'variant-2', texts.methods],
  [true, 'control', 'variant-3', texts.methods],
  [true, 'control', 'variant-1', ''],
  [true, 'control', 'control', ''],
])('on Android %s, redirection %s, buy %s', (isAndroid, redirection, buyCta, text) => {
  expect(buySubText({ isAndroid, redirection, buyCta }, texts)).toBe(text);
  // Missing texts have to end as an empty string, not as undefined.
  expect(buySubText({ isAndroid, redirection, buyCta }, {})).toBe('');
});
