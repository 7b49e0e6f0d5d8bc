import type { UserItemEntry } from '../../types';

/** Rewards to collect stand under this id in the summary, and on a sheet of their own. */
export const UNCLAIMED = 'unclaimed';

export interface ItemTab {
  tabId: string;
  itemType?: string;
  label?: string;
}

export interface SummarySection {
  sectionName?: string;
  /** The tab that it sums up. */
  tabId?: string;
  totalActionables?: number;
  itemSummary?: UserItemEntry[];
}

export interface ItemsSummary {
  /** The first one shows the summary itself. */
  userItemTabs?: ItemTab[];
  /** Nobody shows it: with something in it, the user owns something. */
  userItemSummary?: UserItemEntry[];
  clubbedItemsSummary?: SummarySection[];
}

/** Where the tab stands that holds all items of a kind; -1 if there is none. */
export const findTab = (tabs: readonly ItemTab[], { tabId, itemType }: UserItemEntry) =>
  tabs.findIndex(
    (tab) => (tabId && tab.tabId === tabId) || (itemType && tab.itemType === itemType),
  );
