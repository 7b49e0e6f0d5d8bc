import { memo } from 'react';
import { FoldingRow } from './FoldingRow';
import type { TemplateImages } from './markup';
import { TemplateRenderer } from './TemplateRenderer';

interface ChildFAQProps {
  id: string;
  primaryText: string;
  answer: string;
  images: TemplateImages;
  selected: boolean;
  handleFAQClick: (id: string) => void;
}

/** A question, and its answer while it is open. It draws again only when it opens or closes. */
export const ChildFAQ = memo(
  function ChildFAQ({ id, primaryText, answer, images, selected, handleFAQClick }: ChildFAQProps) {
    return (
      <FoldingRow
        title={primaryText}
        isOpen={selected}
        onPress={() => handleFAQClick(id)}
        titleStyle={selected && 'text-secondary'}
        contentStyle="px-4 pb-3"
      >
        <TemplateRenderer text={answer} images={images} />
      </FoldingRow>
    );
  },
  (before, after) => before.selected === after.selected,
);
