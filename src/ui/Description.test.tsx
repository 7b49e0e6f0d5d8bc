/*
 * Plays the part of the native text layout, which the test renderer does not perform, and checks
 * what `Description` then clips and shows.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Description } from './Description';

const LINES = ['Sing, dance or cook for a week, ', 'and win a star for each evening ', 'you do.'];
const TEXT = LINES.join('');
const SEE_MORE = '...see\u00A0more';

/**
 * Clipping starts only from this event, so without it a text stays whole, whatever its length.
 */
function layOut(lines: string[]) {
  fireEvent(screen.root, 'textLayout', { nativeEvent: { lines: lines.map((text) => ({ text })) } });
}
const expectText = (text: string) => expect(screen.root).toHaveTextContent(text);
const press = () => fireEvent.press(screen.root);

test('is clipped once laid out, and a press shows the rest', () => {
  render(<Description text={TEXT} />);
  expectText(TEXT);
  layOut(LINES);
  // The first two lines hold 32 characters each. The label takes 8 + 8, so 64 - 16 = 48 characters
  // stay, and the cut falls after the "f" of "for".
  const clipped = `Sing, dance or cook for a week, and win a star f ${SEE_MORE}`;
  expectText(clipped);
  press();
  expectText(`${TEXT} ...less`);
  press();
  expectText(clipped);
});

// By the same sum 13 - 16 is held at 0, so no text is left, and 23 - 16 = 7 would end inside the
// emoji, whose first half is then dropped.
test.each([
  ['a line fewer stays whole', ['Every evening at eight.'], 2, 'Every evening at eight.'],
  ['room for the label only', ['Every ', 'evening'], 2, SEE_MORE],
  ['an emoji is never cut in half', ['Win a 🌟 tonight, folks'], 1, `Win a ${SEE_MORE}`],
])('%s', (_case, lines, noOfLines, text) => {
  render(<Description text={lines.join('')} noOfLines={noOfLines} />);
  layOut(lines);
  expectText(text);
});
