interface ExpressPassProps {
  /** For whoever lays the sheet over a page of their own. */
  handleEmptyArea?: () => void;
  storeItemId?: string;
  setShowCheckout?: (isShown: boolean) => void;
  reload?: () => void;
  storeFunnelId?: string;
}

export function ExpressPass(_props: ExpressPassProps) {
  return null;
}
