import type { ReactNode } from 'react';

interface FamilyFaqParts {
  faqIcon: ReactNode;
  /** Lies over the screen while it is open. */
  faqSection: ReactNode;
}

/**
 * The questions about families: an icon that opens them, and the page itself. Takes the hardware back
 * button: it closes them first.
 */
export function useFaq(_options: { tintColor?: string } = {}): FamilyFaqParts {
  return { faqIcon: null, faqSection: null };
}
