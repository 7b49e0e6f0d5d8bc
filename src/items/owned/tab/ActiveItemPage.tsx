export interface ActiveItemPageProps {
  tabId: string;
  /** The summary of all items is out of date. */
  refreshSummary: () => void;
  /** The item that the host has opened the screen for, on its own tab. */
  liveSpotTrackingId: string;
}

export function ActiveItemPage(_props: ActiveItemPageProps) {
  return null;
}
