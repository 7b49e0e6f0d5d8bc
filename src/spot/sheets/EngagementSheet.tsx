interface EngagementSheetProps {
  /** A key of `ENGAGEMENT_EVENT_ACTION_MAP`. */
  metric: string;
  spotId: string;
  onClose: () => void;
}

/** The users behind a figure. */
export function EngagementSheet(_: EngagementSheetProps) {
  return null;
}
