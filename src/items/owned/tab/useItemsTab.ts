import { useSetAtom } from 'jotai';
import { useEffect, useState } from 'react';
import { useFetchData } from '../../../app/hooks/useFetchData';
import { LivestreamService } from '../../../app/LivestreamService';
import type { UserItemEntry, UserItemsTabPage } from '../../types';
import { boosterActivatePopupAtom, runningBoostersAtom } from '../../values';
import { boostersInUse, findLiveSpot, type ItemsInUse, readItemsInUse } from './itemsInUse';

export interface ItemsTab {
  tabId: string;
  /** The summary of all items is out of date. */
  refreshSummary: () => void;
  /** The item that the host has opened the screen for, on its own tab. */
  liveSpotTrackingId: string;
}

/** The items of one tab, and which of them are in use. */
export function useItemsTab({ tabId, liveSpotTrackingId, refreshSummary }: ItemsTab) {
  const [fetchParams] = useState({ tabId, trackingId: liveSpotTrackingId });
  const [inUse, setInUse] = useState<ItemsInUse>({ shared: undefined, own: [] });
  const askToActivate = useSetAtom(boosterActivatePopupAtom);
  const setRunning = useSetAtom(runningBoostersAtom);

  const { data, error, reload } = useFetchData(
    LivestreamService.getUserItemsByTabId<{ data?: UserItemsTabPage }>,
    {
      fetchParams,
      backgroundReload: true,
      onSuccessCall: ({ data: page }) => setInUse((before) => readItemsInUse(page ?? {}, before)),
      // Not after a reload, nor when the user comes back from the recharge: they have been asked.
      onMountCallWithResponse({ data: page }) {
        const liveSpot = findLiveSpot(page ?? {}, liveSpotTrackingId);
        if (liveSpot) askToActivate({ ...liveSpot, reload, refreshSummary });
      },
    },
  );
  const page = data ? (data.data ?? {}) : undefined;

  useEffect(() => {
    const boosters = boostersInUse(data?.data ?? {}, inUse);
    const running = boosters.map((booster) => ({ ...booster, reload, refreshSummary }));
    setRunning((tabs) => ({ ...tabs, [tabId]: running }));
    return () => setRunning(({ [tabId]: _, ...others }) => others);
  }, [tabId, data, inUse, reload, refreshSummary, setRunning]);

  return {
    page,
    error,
    reload,
    inUse,
    setShared: (shared?: UserItemEntry) => setInUse((items) => ({ ...items, shared })),
    setOwn: (section: number, item?: UserItemEntry) =>
      setInUse(({ own, ...items }) => ({
        ...items,
        own: own.map((old, place) => (place === section ? item : old)),
      })),
  };
}
