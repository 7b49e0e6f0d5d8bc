/*
 * Turns FAQ entries into folding rows and remembers the open one as a single id, so opening a
 * question closes the one before.
 */
import { ChildFAQ } from './ChildFAQ';
import type { TemplateImages } from './markup';
import { useOneOpen } from './useOneOpen';

export interface FaqEntry {
  questionId: string;
  question: string;
  answer?: string | null;
  images?: TemplateImages | null;
}

/** Questions to open, one at a time. */
export function ChildFAQs({ data }: { data?: readonly FaqEntry[] | null }) {
  // Rows redraw only when they open or close and may hold an older `toggle`, so it must not depend
  // on the drawing it came from.
  const [openId, toggle] = useOneOpen();
  return data?.map(({ questionId, question, answer, images }) => (
    <ChildFAQ
      key={questionId}
      id={questionId}
      primaryText={question}
      answer={answer ?? ''}
      images={images ?? {}}
      selected={questionId === openId}
      handleFAQClick={toggle}
    />
  ));
}
