/*
 * Renders a small agreement and compares all its visible text, in order, with one expected
 * sentence, which covers numbering, nesting and gaps in the data at once.
 */
import { render, screen } from '@testing-library/react-native';
import type { EsignPage, EsignTerm } from '../types';
import { TermsPages } from './TermsPages';

/**
 * Its type isn't among the declared ones, hence the double cast. It stands between two lists to
 * show that what follows is still drawn.
 */
const table = { id: 'x', type: 'table', data: 'unknown' } as unknown as EsignTerm;

const agreement: EsignPage[] = [
  {
    sectionId: 'payouts',
    sectionTitle: 'Payouts',
    sectionSubTitle: '',
    data: [
      {
        id: 'rules',
        type: 'list',
        title: 'Rules',
        value: [
          { id: '1', type: 'paragraph', data: 'first' },
          {
            id: '2',
            type: 'list',
            header: 'second',
            value: [{ id: 'a', type: 'paragraph', data: 'inner' }],
          },
        ],
        footer: 'end of rules',
      },
      table,
      { id: 'none', type: 'list', footer: 'a list without items' },
    ],
  },
  // The server leaves out what is empty.
  { sectionId: 'empty' } as EsignPage,
];

test('numbers the items of lists in lists, and leaves out what it does not know', () => {
  render(<TermsPages contract={agreement} />);
  // A number and its dot are two children of one text, so they are joined without a space.
  const texts = screen.getAllByText(/./).map(({ children }) => children.join(''));
  expect(texts.join(' ')).toBe(
    'Payouts Rules 1. first 2. second a. inner end of rules a list without items',
  );
});
