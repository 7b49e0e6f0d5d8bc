/*
 * Draws one subject as a folding row; whether it is open is decided by its owner.
 */
import { memo } from 'react';
import { ChildFAQs, type FaqEntry } from '../../ui/faq/ChildFAQs';
import { FoldingRow } from '../../ui/faq/FoldingRow';

interface FAQProps {
  id: string;
  primaryText: string;
  childData: FaqEntry[];
  selected: boolean;
  /**
   * Takes the id, so that one function can serve all rows. A new function on each render would
   * defeat the memo.
   */
  handleFAQClick: (id: string) => void;
}

/** A subject with the questions about it, which show while it is open. */
export const FAQ = memo(function FAQ({
  id,
  primaryText,
  childData,
  selected,
  handleFAQClick,
}: FAQProps) {
  return (
    <FoldingRow
      title={primaryText}
      isOpen={selected}
      onPress={() => handleFAQClick(id)}
      rowStyle="min-h-14 py-2"
      contentStyle="bg-surface"
    >
      <ChildFAQs data={childData} />
    </FoldingRow>
  );
});
