/*
 * Draws the summary as wrapped rows of cards, one block for each section that has entries. Cards
 * of the unclaimed section collect their reward in place through `useCollect`, while cards of
 * other sections call back to the parent, which scrolls to the matching tab. The list keeps no
 * state of its own: the summary comes in as props, and `refreshSummary` is passed on as the
 * callback for a change.
 */
import { useCallback } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { aboveHomeBar } from '../../../ui/aboveHomeBar';
import { tw } from '../../../ui/tw';
import type { UserItemEntry } from '../../types';
import { LevelsRewardEmptyScreen } from '../card/LevelsRewardEmptyScreen';
import { LevelsRewardItem } from '../card/LevelsRewardItem';
import { trackButton, trackViewAll } from '../itemEvents';
import { useCollect } from '../unclaimed/useCollect';
import { type ItemsSummary, UNCLAIMED } from './summary';
import { ViewAll } from './ViewAll';

interface ActiveItemsListProps extends Omit<ItemsSummary, 'userItemTabs'> {
  /** Shows the tab that holds all items of a kind. */
  rewardRedirection: (entry: UserItemEntry) => void;
  refreshSummary: () => void;
  setShowAllUnclaimed: (isShown: boolean) => void;
}

/** The first tab: rewards to collect, and of each kind of item what is in use. */
export function ActiveItemsList({
  userItemSummary,
  clubbedItemsSummary,
  rewardRedirection,
  refreshSummary,
  setShowAllUnclaimed,
}: ActiveItemsListProps) {
  const { collect } = useCollect({ tabName: 'Active', saysWhy: true, onChange: refreshSummary });
  const openTab = useCallback(
    (entry: UserItemEntry) => {
      rewardRedirection(entry);
      // Names `activeItem` and not `storeItem`, because a summary card outside the unclaimed
      // section shows the item in use.
      trackButton(entry, entry.itemType, entry.activeItem);
    },
    [rewardRedirection],
  );
  function viewAll() {
    // The sheet is drawn by the parent, over the tabs, so opening it takes no more than this flag.
    setShowAllUnclaimed(true);
    trackViewAll();
  }

  // A section without entries would leave a heading over nothing, so it drops out; a missing list
  // counts as no sections.
  const sections = clubbedItemsSummary?.filter(({ itemSummary }) => itemSummary?.length) ?? [];
  // Both lists must be empty or missing for the empty screen. One entry in `userItemSummary` is
  // enough to keep it away, even when no section is left to draw.
  if (!userItemSummary?.length && !sections.length) return <LevelsRewardEmptyScreen />;
  return (
    <ScrollView
      {...aboveHomeBar}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={tw.style('pb-6')}
    >
      {sections.map(({ sectionName, tabId, totalActionables, itemSummary }, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: nothing else tells two sections apart
        <View key={place} style={tw.style('mt-5')}>
          <View style={tw.style('between-h px-4 mb-3')}>
            <Text accessibilityRole="header" style={tw.style('body1 text-white shrink')}>
              {sectionName}
            </Text>
            {tabId === UNCLAIMED && <ViewAll count={totalActionables} onPress={viewAll} />}
          </View>
          {/* Room to spare at the right: three thirds may add up to more than a whole. */}
          <View style={tw.style('flex-row flex-wrap px-2')}>
            {itemSummary?.map((entry, i) => (
              <LevelsRewardItem
                key={entry.storeItem?.trackingId ?? i}
                item={entry}
                {...(tabId === UNCLAIMED
                  ? { isStoreItem: true, toggleActivate: collect }
                  : { rewardRedirection: openTab })}
              />
            ))}
          </View>
        </View>
      ))}
    </ScrollView>
  );
}
