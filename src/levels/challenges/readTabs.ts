import type { ChallengesAnswer, ChallengeTab } from './types';

/**
 * The tabs as the page shows them. A challenge ends at a fixed time, however often its countdown is
 * drawn anew.
 */
export const readTabs = ({ data }: ChallengesAnswer, now = Date.now()): ChallengeTab[] =>
  data.tabs.map((tab) => ({
    ...tab,
    challenges: (tab.challenges ?? []).map((challenge) => ({
      ...challenge,
      endsAt: challenge.remainingTime === undefined ? undefined : now + challenge.remainingTime,
    })),
  }));

/** The place of the tab that the path names, or of the first one. */
export const findTab = (tabs: readonly { tabKey: string }[], tabId?: string) =>
  Math.max(
    tabs.findLastIndex(({ tabKey }) => tabKey === tabId),
    0,
  );
