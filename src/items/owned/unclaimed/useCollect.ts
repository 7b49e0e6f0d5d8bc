import { useCallback } from 'react';
import { useLatest } from '../../../app/hooks/useLatest';
import { LivestreamService } from '../../../app/LivestreamService';
import type { UserItemEntry } from '../../types';
import { useItemRequest } from '../../useItemRequest';
import { trackButton } from '../itemEvents';

interface CollectOptions {
  /** Where the reward stands, for analytics. */
  tabName: string;
  /** Tells the user the server's own words for a refusal. */
  saysWhy?: boolean;
  /** Rewards were collected, or may have been. */
  onChange: () => void;
}

/** Collects one reward. What else its list sends goes through `request`, which does one at a time. */
export function useCollect({ tabName, saysWhy, onChange }: CollectOptions) {
  const request = useItemRequest();
  const latest = useLatest(onChange);
  const collect = useCallback(
    (entry: UserItemEntry) => {
      const { storeItem, cta } = entry;
      const refresh = () => latest.current();
      request({
        send: () =>
          LivestreamService.toggleItemActiveStateBatch(
            [storeItem?.trackingId ?? ''],
            cta?.action ?? 'COLLECT_USER_ITEM',
          ),
        onDone() {
          trackButton(entry, tabName, storeItem);
          refresh();
        },
        onLost: refresh,
        saysWhy,
        report: 'Failed to Collect Unclaimed Reward',
      });
    },
    [request, tabName, saysWhy],
  );
  return { collect, request };
}
