interface SpotInsightsBottomSheetProps {
  /** The spot on the screen; "" without one. */
  activeSpotId: string;
  handleSpotSelection: (spotId: string) => void;
  onClose: () => void;
}

/** The creator's spots, to choose one of. */
export function SpotInsightsBottomSheet(_: SpotInsightsBottomSheetProps) {
  return null;
}
