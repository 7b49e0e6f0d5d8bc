/*
 * Renders a description in its closed and open states and reads the texts on screen. Three
 * paragraphs, one of each kind, are turned round so that each kind comes first once, because the
 * first one alone shows while closed.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { WalletDescription } from '../types';
import { Description } from './Description';

const paragraphs: NonNullable<WalletDescription['paragraphs']> = [
  { type: 'paragraph', text: 'They never expire.' },
  { type: 'qna', question: 'Why?', answer: 'Because' },
  { type: 'points', points: ['Open', 'Choose', 'Send'] },
];
/**
 * Turns the list so that paragraph `first` leads: with 1 the order is question, points, plain
 * text.
 */
const closed = (first: number) => ({
  heading: 'Coins',
  initiallyCollapsed: true,
  paragraphs: [...paragraphs.slice(first), ...paragraphs.slice(0, first)],
});

test.each([
  [0, 'They never expire... More'],
  [1, 'Because... More'],
  [2, '1. Open.. More'],
])('closed, it shows the begin of paragraph %d, and the rest on demand', (first, begin) => {
  render(<Description data={closed(first)} />);
  expect(screen.getByText(begin)).toBeOnTheScreen();
  // Closed, even the points are cut to their first.
  expect(screen.queryByText('2. Choose')).toBeNull();

  fireEvent.press(screen.getByText('More'));
  // Open, the answer is "Because" again, without dots.
  for (const text of ['They never expire.', 'Why?', 'Because', '1. Open', '3. Send']) {
    expect(screen.getByText(text)).toBeOnTheScreen();
  }
});

test('a heading can stand alone', () => {
  render(<Description data={{ heading: 'Coins' }} />);
  expect(screen.getByText('Coins')).toBeOnTheScreen();
});

test('its owner can keep it open', () => {
  render(<Description data={closed(0)} enforceExpandedView />);
  expect(screen.getByText('They never expire.')).toBeOnTheScreen();
  expect(screen.getByText('3. Send')).toBeOnTheScreen();
});

test('a kind of paragraph that nobody here knows doesn’t hide the rest', () => {
  // The unknown kind comes first, so this fails if the cut to one paragraph is made before unknown
  // kinds are dropped.
  const data = closed(0);
  render(
    <Description data={{ ...data, paragraphs: [{ type: 'table' } as never, ...paragraphs] }} />,
  );
  expect(screen.getByText('They never expire... More')).toBeOnTheScreen();
});
