import type { SwitchOption } from '../../ui/forms/Switch';
import type { LeaderboardRecord, LeaderboardTabConfig } from '../types';

/** What the page of every tab is handed. */
export interface TabPageProps {
  /** The tab's place, from 0. */
  i: number;
  leaderboardTab: LeaderboardTabConfig;
  selectUserProfile: (record: LeaderboardRecord) => void;
}

/** As the tabs' container and the page of questions want them. */
export const tabItems = (tabs: LeaderboardTabConfig[]) =>
  tabs.map(({ faqKey, leaderboardLabel }) => ({
    key: faqKey,
    value: faqKey,
    title: leaderboardLabel,
  }));

/** The boards of a tab, by their ids. */
export const subCategoryOptions = ({ subCategories }: LeaderboardTabConfig): SwitchOption[] =>
  subCategories?.map(({ leaderboardId, title }) => ({ key: leaderboardId, name: title })) ?? [];

/** Chosen where a tab has no boards. */
export const NO_SUB_CATEGORY: SwitchOption = { key: '', name: '' };

/** Of all tabs, this one ranks videos in place of users. Gifts in live streams are none of theirs. */
export const isOfVideos = (tab?: LeaderboardTabConfig) => tab?.leaderboardLabel === 'Videos';
