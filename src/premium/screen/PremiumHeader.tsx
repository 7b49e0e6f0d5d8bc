interface PremiumHeaderProps {
  /** Opens the question whether the user really wants to leave. Without it back leaves at once. */
  setWarningFlag?: (isOpen: boolean) => void;
  isBlue?: boolean;
  showTitle?: boolean;
  showIcon?: boolean;
  mints?: number;
  showMintsCount?: boolean;
  /** The menu icon stands there without it, too. */
  onMenuClick?: (menu: { show: boolean }) => void;
}

/** The top row of the premium screen's own pages. Takes the hardware back button. */
export function PremiumHeader(_: PremiumHeaderProps) {
  return null;
}
