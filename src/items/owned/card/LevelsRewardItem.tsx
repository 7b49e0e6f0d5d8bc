import type { UserItemEntry } from '../../types';

export interface LevelsRewardItemProps {
  item: UserItemEntry;
  /** Of the card's section. */
  currentActiveItem?: UserItemEntry | null;
  /** In the summary: what a tap on the card does. */
  rewardRedirection?: () => void;
  /** Activates, removes or collects. */
  toggleActivate?: () => void;
  /** Shows what the entry holds, not what of its kind is in use. */
  isStoreItem?: boolean;
  isPopupEnabled?: boolean;
  canNotDeactivate?: boolean;
  reload?: () => void;
  refreshSummary?: () => void;
  /** On a tab: what a tap on the card does. */
  toggleRewardPopup?: () => void;
}

export function LevelsRewardItem(_props: LevelsRewardItemProps) {
  return null;
}
