/*
 * Draws the agreement page by page, each with its optional headings and then its terms in the
 * order given.
 */
import { memo } from 'react';
import { Text, View } from 'react-native';
import { useTailwind } from '../../../ui/themed/useTailwind';
import type { EsignPage, EsignTerms } from '../types';
import { TermItem } from './TermItem';

/** The whole agreement. It is long, so it stays as drawn while other things on the screen change. */
export const TermsPages = memo(function TermsPages({ contract }: Pick<EsignTerms, 'contract'>) {
  // The memo compares the contract by identity, so a changed agreement has to come as a new array.
  return contract.map((page) => <TermsList key={page.sectionId} page={page} />);
});

function TermsList({ page }: { page: EsignPage }) {
  // A page may come without data, and then draws no terms.
  const { sectionTitle, sectionSubTitle, data: terms = [] } = page;
  const tw = useTailwind();
  const heading = 'body2 text-center';
  return (
    <View>
      {!!sectionTitle && <Text style={tw.style(heading)}>{sectionTitle}</Text>}
      {!!sectionSubTitle && <Text style={tw.style(heading, 'mb-2')}>{sectionSubTitle}</Text>}
      {terms.map((term) => (
        <TermItem key={term.id} term={term} />
      ))}
    </View>
  );
}
