import { useRef } from 'react';
import { useIsOpen } from '../../app/hooks/useIsOpen';
import { LivestreamService } from '../../app/LivestreamService';
import { UNCLAIMED } from '../../items/owned/screen/summary';
import type { UserItemsTabPage } from '../../items/types';
import { useItemRequest } from '../../items/useItemRequest';
import type { CurrentReward } from '../types';

/** Collects the rewards together, one request at a time. */
export function useCollectAll(rewards: readonly CurrentReward[], onCollected: () => void) {
  const request = useItemRequest();
  const isOpen = useIsOpen();
  const hasTried = useRef(false);

  async function collect() {
    let trackingIds = rewards.flatMap(({ trackingId }) => trackingId || []);
    // Some may be collected by now: the answer got lost, or another phone of the user was faster. They
    // would be refused, and the others with them.
    if (hasTried.current) trackingIds = await stillToCollect(trackingIds);
    hasTried.current = true;
    if (trackingIds.length) {
      await LivestreamService.toggleItemActiveStateBatch(trackingIds, 'COLLECT_USER_ITEM');
    }
  }

  return () =>
    request({
      send: collect,
      // A popup that has been closed leaves the next one alone.
      onDone: () => isOpen.current && onCollected(),
      // The next press looks.
      onLost() {},
      report: 'Failed to Collect Unclaimed Reward Batch on LevelUpPopupV2',
    });
}

async function stillToCollect(trackingIds: string[]): Promise<string[]> {
  const { data } = await LivestreamService.getUserItemsByTabId<{ data?: UserItemsTabPage }>({
    tabId: UNCLAIMED,
  });
  const entries = data?.sections?.flatMap(({ sectionItems }) => sectionItems ?? []) ?? [];
  const waiting = new Set(entries.map(({ storeItem }) => storeItem?.trackingId));
  return trackingIds.filter((id) => waiting.has(id));
}
