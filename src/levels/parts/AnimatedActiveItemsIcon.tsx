interface AnimatedActiveItemsIconProps {
  openActiveRewards: () => void;
  rightMargin?: string;
  testID?: string;
}

/** Leads to what the user owns, and moves for a moment to be seen. */
export function AnimatedActiveItemsIcon(_: AnimatedActiveItemsIconProps) {
  return null;
}
