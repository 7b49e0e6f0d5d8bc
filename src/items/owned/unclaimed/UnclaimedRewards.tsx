/*
 * Covers the screen with the rewards still to be collected, singly by card or all in one batch.
 * The first section of the loaded page is kept in state and gives the heading, the cards and the
 * ids for the batch. Both ways of collecting go through the one request function of useCollect, so
 * while one is under way the other cannot start. Afterwards the list and the parent's summary are
 * loaded again, and that reload is what removes collected cards.
 */
import { useState } from 'react';
import { FlatList, View } from 'react-native';
import { useFetchData } from '../../../app/hooks/useFetchData';
import { LivestreamService } from '../../../app/LivestreamService';
import { Button } from '../../../ui/Button';
import { ErrorScreen } from '../../../ui/ErrorScreen';
import { LoadingScreen } from '../../../ui/LoadingScreen';
import { SafeAreaViewWrapper } from '../../../ui/SafeAreaViewWrapper';
import { tw } from '../../../ui/tw';
import type { UserItemEntry, UserItemsSection, UserItemsTabPage } from '../../types';
import { LevelsRewardItem } from '../card/LevelsRewardItem';
import { trackCollectAll } from '../itemEvents';
import { AllCollected } from './AllCollected';
import { UnclaimedHeader } from './UnclaimedHeader';
import { useCollect } from './useCollect';

interface UnclaimedRewardsProps {
  tabId: string;
  /** The summary of all items is out of date. */
  refreshSummary: () => void;
  handleClaimRewardClose: () => void;
}

/** What the user has won and not taken yet. Covers the screen that shows it. */
export function UnclaimedRewards({
  tabId,
  refreshSummary,
  handleClaimRewardClose,
}: UnclaimedRewardsProps) {
  const [showCollectAllNudge, setShowCollectAllNudge] = useState(false);
  // Held in state so that the same object is passed on each render.
  const [params] = useState({ tabId });
  // Stays in view after a failed reload.
  const [section, setSection] = useState<UserItemsSection>();
  const { loading, error, reload } = useFetchData(
    LivestreamService.getUserItemsByTabId<{ data?: UserItemsTabPage }>,
    {
      fetchParams: params,
      // An answer without sections sets undefined and so empties the list. That is how the last
      // reward disappears.
      onSuccessCall: ({ data }) => setSection(data?.sections?.[0]),
    },
  );

  // Both are needed: reload renews this sheet, refreshSummary what the parent shows around it.
  function refresh() {
    reload();
    refreshSummary();
  }
  // request comes from the same hook as collect on purpose. A second useItemRequest here would not
  // know of a card's request still under way.
  const { collect, request } = useCollect({ tabName: 'collect_all', onChange: refresh });

  const rewards = section?.sectionItems ?? [];
  // An empty array adds nothing in flatMap, so entries with a missing or empty id drop out: an
  // entry without a store item followed by new-3 gives just new-3. With nothing left, the button
  // is disabled.
  const trackingIds = rewards.flatMap(({ storeItem }) => storeItem?.trackingId || []);
  const collectAll = () =>
    request({
      send: () => LivestreamService.toggleItemActiveStateBatch(trackingIds, 'COLLECT_USER_ITEM'),
      // The message appears only on a confirmed answer. When the answer is lost, refresh alone
      // runs and the new list shows what was collected.
      onDone() {
        trackCollectAll();
        refresh();
        setShowCollectAllNudge(true);
      },
      onLost: refresh,
      report: 'Failed to Collect Unclaimed Reward Batch',
    });

  // The loading and error screens are the list's header, so after a failed reload the old cards
  // stay below the error. The header then has a fixed height, while without cards it fills the
  // space. Loading shows only as long as no section is held, so a reload does not hide the cards.
  return (
    <View accessibilityViewIsModal style={tw.style('absolute inset-0 bg-black')}>
      <SafeAreaViewWrapper>
        <UnclaimedHeader heading={section?.sectionHeading} onClose={handleClaimRewardClose} />
        <FlatList
          data={rewards}
          numColumns={3}
          keyExtractor={keyOf}
          renderItem={({ item }) => (
            <LevelsRewardItem item={item} isStoreItem toggleActivate={collect} />
          )}
          ListHeaderComponent={
            loading && !section ? (
              <LoadingScreen />
            ) : error ? (
              <ErrorScreen onRefresh={reload} />
            ) : null
          }
          ListHeaderComponentStyle={tw.style(rewards.length ? !!error && 'h-80' : 'flex-1')}
          contentContainerStyle={tw.style('grow px-2 py-4')}
        />
        <Button
          text=" Collect All"
          onClick={collectAll}
          disabled={!trackingIds.length}
          bgColour="banner"
          textColor="white"
          disabledBgColour="surface"
          disabledTextColour="disabled"
          textSize="body2Bold"
          containerStyle="mx-4 my-3 h-12 rounded-full"
        />
      </SafeAreaViewWrapper>
      {showCollectAllNudge && <AllCollected onClose={() => setShowCollectAllNudge(false)} />}
    </View>
  );
}

/**
 * Falls back to the index for a reward without an id, since each row still needs a key. It stands
 * outside the component and so stays the same function across renders.
 */
const keyOf = ({ storeItem }: UserItemEntry, index: number) => storeItem?.trackingId ?? `${index}`;
