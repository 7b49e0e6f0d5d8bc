import type { PriceBreakup } from '../../types';

interface PriceBreakupSheetProps {
  priceBreakup?: PriceBreakup | null;
  isBlue: boolean;
  togglePriceBreakup: () => void;
  /** Opens the terms. */
  handleLinkClick: () => void;
}

/** What a plan's price is made up of. Lies over the page, and ends where the footer begins. */
export function PriceBreakupSheet(_: PriceBreakupSheetProps) {
  return null;
}
