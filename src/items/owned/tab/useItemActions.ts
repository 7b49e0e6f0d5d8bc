/*
 * Gives the cards of a section their three actions: switching an item on or off, asking before a
 * booster starts, and opening the reward popup. Switching goes to the server through
 * useItemRequest and then updates the item in use and the summary. The other two only fill atoms.
 */
import { useSetAtom } from 'jotai';
import { useMemo } from 'react';
import { useLatest } from '../../../app/hooks/useLatest';
import { LivestreamService } from '../../../app/LivestreamService';
import type { UserItemEntry } from '../../types';
import { useItemRequest } from '../../useItemRequest';
import { boosterActivatePopupAtom, selectedRewardAtom } from '../../values';
import { isSameItem } from './itemsInUse';
import { ownedReward } from './ownedReward';

export interface ItemsInSection {
  activeItem?: UserItemEntry;
  setActiveItem: (item?: UserItemEntry) => void;
  reload: () => void;
  refreshSummary: () => void;
}

/** What can be done with an item. The functions stay the same, so that no card is drawn for them. */
export function useItemActions(section: ItemsInSection) {
  // The section's callbacks can be new on each render, as the page's setOwn wrapper is. Reading
  // them through this ref lets the functions below stay the same and still call the current ones.
  const latest = useLatest(section);
  const request = useItemRequest();
  const setBoosterToActivate = useSetAtom(boosterActivatePopupAtom);
  const setSelectedReward = useSetAtom(selectedRewardAtom);

  return useMemo(
    () => ({
      toggleActivate(item: UserItemEntry) {
        const { activeItem, setActiveItem, reload, refreshSummary } = latest.current;
        // Pressing the item in use turns it off, pressing another turns that one on. It is fixed
        // before sending, so the answer is applied to what was asked even if the item in use has
        // changed meanwhile.
        const activate = !isSameItem(item, activeItem);
        request({
          send: () =>
            LivestreamService.toggleItemActiveState(item.storeItem?.trackingId ?? '', activate),
          // A confirmed change is set locally, without loading the tab again: the pressed item
          // becomes the active one, or none does.
          onDone() {
            refreshSummary();
            setActiveItem(activate ? item : undefined);
          },
          // Here the outcome is unknown, so nothing is set locally. The list is loaded again to
          // show what the server holds.
          onLost() {
            refreshSummary();
            reload();
          },
          saysWhy: true,
          report: 'Failed to activate/inactivate active Item',
        });
      },

      askToActivate(item: UserItemEntry) {
        // The two callbacks travel with the item, so whoever reads the atom can bring this tab up
        // to date without knowing it.
        const { reload, refreshSummary } = latest.current;
        setBoosterToActivate({ ...item, reload, refreshSummary });
      },

      toggleRewardPopup({ storeItem }: UserItemEntry) {
        if (storeItem) setSelectedReward(ownedReward(storeItem));
      },
    }),
    [request, setBoosterToActivate, setSelectedReward],
  );
}
