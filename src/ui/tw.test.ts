/*
 * Compares styles with written-out values and, for the scales, with what twrnc itself makes of the
 * same classes. Further tests settle which input wins and whether a new window size is noticed.
 * Those on scales and windows build instances with small themes of their own; the others use the
 * shared tw.
 */
import { renderHook } from '@testing-library/react-native';
import { Dimensions, Platform } from 'react-native';
import { create } from 'twrnc/create';
import { scales } from './scales';
import { createTw, tw, useWindowOf } from './tw';

const bold = 'Nunito-Bold';
const semiBold = 'Nunito-SemiBold';
const regular = 'Nunito-Regular';
const primary = '#D7D7D8';

// The classes are also the title of each case. A step is 4 points, so w-7.5 gives 30 and min-w-14
// gives 56.
test.each([
  ['text-base', { fontSize: 15 }],
  ['text-pink', { color: '#00ff00' }],
  ['bg-white/50', { backgroundColor: 'rgba(255, 255, 255, 0.5)' }],
  ['font', { color: primary }],
  ['titleBold', { color: primary, fontSize: 16, fontFamily: bold }],
  ['captionRegular', { color: primary, fontSize: 13, fontFamily: regular }],
  ['body2', { color: primary, fontSize: 15, fontFamily: semiBold }],
  ['caption2', { color: primary, fontSize: 12, fontFamily: semiBold }],
  [
    'lsOverlineBold',
    { color: primary, fontSize: 10, fontFamily: bold, letterSpacing: 0.7, lineHeight: 13.64 },
  ],
  ['lsEightSemiBold', { fontSize: 8, fontFamily: bold, letterSpacing: 0.56 }],
  ['between-h', { justifyContent: 'space-between', alignItems: 'center', flexDirection: 'row' }],
  ['resize-repeat', { resizeMode: 'repeat' }],
  ['w-screen', { width: Dimensions.get('screen').width }],
  ['w-7.5 h-1/2 min-w-14', { width: 30, height: '50%', minWidth: 56 }],
])('%s', (classes, style) => {
  expect(tw.style(classes)).toEqual(style);
});

// The second column is the scale whose steps are tried behind the prefix. The row for leading
// brings a font size along, since a relative line height is a multiple of it.
test.each([
  ['w', 'width'],
  ['h', 'height'],
  ['min-w', 'minWidth'],
  ['min-h', 'minHeight'],
  ['max-w', 'maxWidth'],
  ['max-h', 'maxHeight'],
  ['-left', 'inset'],
  ['-translate-x', 'translate'],
  ['p', 'padding'],
  ['mx', 'margin'],
  ['flex', 'flex'],
  ['basis', 'flexBasis'],
  ['grow', 'flexGrow'],
  ['shrink', 'flexShrink'],
  ['border-t', 'borderWidth'],
  ['rounded-t', 'borderRadius'],
  ['text-[10px] leading', 'lineHeight'],
  ['tracking', 'letterSpacing'],
] as const)('each step of %s means what it means in tailwind', (prefix, scale) => {
  // With an empty theme no colour, font or class of the app can cause a difference.
  const own = createTw({ colors: {}, fontFamily: {}, fontSize: {}, classes: {} });
  const tailwind = create({}, Platform.OS, Platform.constants.reactNativeVersion) as typeof own;
  // Both instances pass through the same hook, which needs a rendering around it, before any class
  // is resolved.
  renderHook(() => [own, tailwind].map(useWindowOf));
  for (const step of Object.keys(scales[scale])) {
    // A DEFAULT step is written without a suffix: grow, not grow-DEFAULT.
    const name = step === 'DEFAULT' ? prefix : `${prefix}-${step}`;
    // The name stands on both sides so that a failure tells which step differs.
    expect([name, own.style(name)]).toEqual([name, tailwind.style(name)]);
  }
});

test('later inputs win, whatever their form', () => {
  // The width goes from 8 to 3 to 16, while the height of the first input stays because nothing
  // later sets it.
  expect(tw.style('w-2 h-1', { width: 3 }, 'w-4')).toEqual({ width: 16, height: 4 });
  // Nested lists count in reading order, and undefined, false and an empty text add nothing.
  expect(tw.style('w-2', [undefined, ['w-4', [{ width: 5 }]], false, ''])).toEqual({ width: 5 });
  // Here the keys are classes and the values switch them, so w-6 is left out.
  expect(tw.style('w-2', { 'w-4': true, 'w-6': false })).toEqual({ width: 16 });
});

test('a colour class beats the colour of a text class on either side of it', () => {
  // In the first and third rows the text class comes last, so by order alone its own colour would
  // win.
  for (const inputs of [
    ['text-white body2Bold'],
    ['body2Bold text-white'],
    ['text-white', { 'mt-1': undefined }, 'body2Bold'],
  ]) {
    expect(tw.style(...inputs)).toMatchObject({ color: '#fff', fontSize: 15 });
  }
});

test('classes hold in each window, and follow its size', () => {
  const other = createTw({
    colors: { ink: '#123456' },
    fontFamily: {},
    fontSize: { sm: '13px' },
    classes: { label: { fontSize: 13 } },
  });
  // The same instance resolves the same classes twice; a style remembered from the first round
  // would still have a height of 800 in the second.
  for (const height of [800, 400]) {
    other.updateDeviceContext({ width: 400, height, scale: 2, fontScale: 1 }, 1, 2, 'dark');
    expect(other.style('label text-ink h-screen')).toEqual({
      color: '#123456',
      fontSize: 13,
      height,
    });
  }
});
